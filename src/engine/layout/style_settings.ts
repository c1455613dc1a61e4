import { PcDisplay } from '../convo/pc_display';
import { GameMode } from '../utils/game_mode';
import { allOfClass, byId, Utils } from '../utils/utils';

const PICTURE_RATIO = 16 / 9;

/** Fits the frame to a screen of any proportion. The styles take the sizes from the variables set here. */
export const StyleSettings = {
  MAX_WIDESCREEN_RATIO: 2.34,
  MIN_NARROWSCREEN_RATIO: 1.33,

  frameW: 0,
  frameH: 0,
  /** How far the 4:3 boxes in the middle stand from the frame's left edge. */
  narrowLeft: 0,

  init() {
    window.addEventListener('resize', StyleSettings.resizeAll);
    StyleSettings.resizeAll();
  },

  resizeAll() {
    const { clientWidth: width, clientHeight: height } = document.body;
    sizeFrame(width, height);
    sizeBoxes(width / height);
    if (GameMode.isGameInProgress()) PcDisplay.setPcCss();
    StyleSettings.hideCutOffExplorationObjects();
  },

  /** On a narrow frame, magnifying glasses near the sides are cut off, and then taken away. */
  hideCutOffExplorationObjects() {
    const { frameW, frameH } = StyleSettings;
    const isCut = frameW / frameH < PICTURE_RATIO - 0.01;
    const pictureW = frameH * PICTURE_RATIO;
    const cutOnEachSide = (pictureW - frameW) / 2;
    for (const object of allOfClass('exploration-object')) {
      const left = (parseFloat(object.style.left) / 100) * pictureW - cutOnEachSide;
      const hiddenPart = Math.max(-left, left + object.offsetWidth - frameW) / object.offsetWidth;
      object.classList.toggle('hidden', isCut && hiddenPart > 0.15);
    }
  },
};

function sizeFrame(windowW: number, windowH: number) {
  const { MAX_WIDESCREEN_RATIO, MIN_NARROWSCREEN_RATIO } = StyleSettings;
  const ratio = windowW / windowH;
  const isTooWide = ratio > MAX_WIDESCREEN_RATIO;
  const isTooNarrow = ratio < MIN_NARROWSCREEN_RATIO;
  StyleSettings.frameW = isTooWide ? Math.round(windowH * MAX_WIDESCREEN_RATIO) : windowW;
  StyleSettings.frameH = isTooWide
    ? windowH
    : makeEven(isTooNarrow ? Math.round(windowW / MIN_NARROWSCREEN_RATIO) : windowH);
}

/** So that what is centred in the frame stands on whole pixels. */
function makeEven(height: number) {
  return height - (height % 2);
}

function sizeBoxes(windowRatio: number) {
  const { frameW, frameH } = StyleSettings;
  const narrowW = Math.round((frameH / 3) * 4);
  StyleSettings.narrowLeft = Math.round((frameW - narrowW) / 2);
  const isWide = windowRatio > PICTURE_RATIO;
  setVariables({
    'frame-width': `${frameW}px`,
    'frame-height': `${frameH}px`,
    'narrow-width': `${narrowW}px`,
    'narrow-left': `${StyleSettings.narrowLeft}px`,
    'picture-width': `${isWide ? frameW : Math.round(frameH * PICTURE_RATIO)}px`,
    'picture-height': `${isWide ? Math.round(frameW / PICTURE_RATIO) : frameH}px`,
    'convo-font': `${Utils.mirrorInterval(1.33, 2.34, frameW / frameH, 88, 115)}%`,
  });
}

function setVariables(variables: Record<string, string>) {
  const { style } = byId('frame');
  for (const [name, value] of Object.entries(variables)) style.setProperty(`--${name}`, value);
}
