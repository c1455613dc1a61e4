/** How one background gives way to another: style classes for the outgoing and the incoming picture. */
export interface BgTranRecord {
  oldBgClass?: string;
  newBgClass?: string;
  /** How long the text waits, in ms, where the animations run longer than that. */
  durationInfoOverride?: number;
}

const FADE = { oldBgClass: 'bg-tran-fade-out' } satisfies BgTranRecord;

export const BgTranData = {
  INSTANT: { oldBgClass: 'bg-tran-fade-out-fast', newBgClass: 'bg-tran-fade-in-fast' },
  FADE,
  FADE_FROM_BLACK: { newBgClass: 'bg-tran-fade-in' },
  FADE_FROM_BLACK_DELAYED: { newBgClass: 'bg-tran-fade-in-delayed' },
  FADE_TOP_DELAYED: { oldBgClass: 'bg-tran-fade-out-delayed', newBgClass: 'bg-tran-top-fade-in-delayed' },
  SWIRL: { oldBgClass: 'bg-tran-fade-out-swirl', newBgClass: 'bg-tran-fade-in-swirl' },
  ZOOM_TRAVELING: { oldBgClass: 'bg-tran-zoomin-fade', newBgClass: 'bg-tran-zoomout' },
  ZOOM_DIZZY: { oldBgClass: 'bg-tran-fade-out', newBgClass: 'bg-tran-zoomout-slow', durationInfoOverride: 2000 },
  SLIDE_RIGHT: { oldBgClass: 'bg-tran-slide-right', newBgClass: 'bg-tran-slide-right-base' },
  FLASH: { oldBgClass: 'bg-tran-flash-out', newBgClass: 'bg-tran-flash-in', durationInfoOverride: 300 },
  FLASH_RED: { oldBgClass: 'bg-tran-flash-out-red', newBgClass: 'bg-tran-flash-in', durationInfoOverride: 300 },
  WORGS_JUMP: { oldBgClass: 'bg-tran-fade-out-fast', newBgClass: 'bg-tran-top-jump' },
  SLOW_FADE: { oldBgClass: 'bg-tran-fade-out-slow' },
  DEFAULT: FADE,
} satisfies Record<string, BgTranRecord>;
