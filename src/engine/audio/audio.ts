import { Music } from '../../data/music';
import type { MusicRecord } from '../../data/records';
import { ResourceFinder } from '../utils/resource_finder';
import { byId } from '../utils/utils';
import { MyAudio } from './my_audio';

const STOP_TIME = 200;
const SLEEP_TIME = 200;
const MUSIC_CHANGE_TIME = 1000;
const VOICE_CHANGE_TIME = 300;

const channels = {} as Partial<Record<'music' | 'voice' | 'effectSound' | 'uiSound', MyAudio>>;

/** All that is heard: music, voices, the story's effects and the sounds of the interface. */
export const Audio = {
  /** The track last asked for; null for silence that was asked for. */
  currentMusic: undefined as MusicRecord | null | undefined,

  // Fractions, 0 to 1.
  musicVolume: 1,
  voiceVolume: 1,
  effectVolume: 1,

  /** The folder of the current chapter's voices and effects. */
  voicePath: '',

  init() {
    for (const id of ['music', 'voice', 'effectSound', 'uiSound'] as const) channels[id] = new MyAudio(byId(id));
    applyVolumes();
  },

  setVoicePath(chapterFolder: string) {
    Audio.voicePath = `${chapterFolder}ogg/`;
  },

  /** A line that names no music leaves it playing. */
  playMusic(music: MusicRecord | null | undefined) {
    if (music === undefined || music === Audio.currentMusic) return;
    Audio.currentMusic = music;
    if (music) channels.music?.setAndPlay(music.filePath, MUSIC_CHANGE_TIME);
    else channels.music?.fadeOutStop(STOP_TIME);
  },

  playVoice(name: string | null | undefined) {
    if (!name) return;
    const channel = name.startsWith('effect/') ? channels.effectSound : channels.voice;
    channel?.setAndPlay(Audio.voicePath + name, VOICE_CHANGE_TIME);
  },

  playUISound(path: string) {
    channels.uiSound?.setAndPlay(path, 0);
  },

  // The preferences hold percentages, as numbers or as text.
  adjustMusicVolume(percent: number | string) {
    Audio.musicVolume = Number(percent) / 100;
    applyVolumes();
  },

  adjustVoiceVolume(percent: number | string) {
    Audio.voiceVolume = Number(percent) / 100;
    applyVolumes();
  },

  adjustEffectVolume(percent: number | string) {
    Audio.effectVolume = Number(percent) / 100;
    applyVolumes();
  },

  stopAll() {
    Audio.currentMusic = undefined;
    for (const channel of storyChannels()) channel.fadeOutStop(STOP_TIME);
  },

  /** The game goes to the background. */
  onBlur() {
    for (const channel of storyChannels()) channel.fadeOutPause(SLEEP_TIME);
  },

  onFocus() {
    for (const channel of storyChannels()) channel.fadeInPlay(SLEEP_TIME);
  },

  getSavegameData: (): string | null => Audio.currentMusic?.ID ?? null,

  /** The music starts once that from before the loading has faded. */
  setLoadgameData(ID: string | null) {
    const music = ResourceFinder.getResourceByID<MusicRecord>(Music, ID);
    setTimeout(() => Audio.playMusic(music), 2 * STOP_TIME);
  },
};

function applyVolumes() {
  channels.music?.setVolume(Audio.musicVolume);
  channels.voice?.setVolume(Audio.voiceVolume);
  channels.effectSound?.setVolume(Audio.effectVolume);
  channels.uiSound?.setVolume(Audio.effectVolume);
}

function storyChannels(): MyAudio[] {
  return [channels.music, channels.voice, channels.effectSound].filter((channel) => channel !== undefined);
}
