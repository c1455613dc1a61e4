import { Audio } from '../audio/audio';
import { Files } from '../utils/files';
import { Language } from '../utils/language';
import { byId } from '../utils/utils';

interface Prefs {
  /** Volumes from 0 to 100. */
  musicVolume: number;
  voiceVolume: number;
  effectVolume: number;
  language: number;
}

const channels = ['music', 'voice', 'effect'] as const;
type Channel = (typeof channels)[number];

/** From these the player's own changes are told, and only they are written over what the file holds by then. */
let known: Partial<Prefs> = {};

/** The player's language and volumes. They are in force at once and written when he lets go of a control. */
export const UserPrefs = {
  DIR_NAME: 'files/',
  FILE_NAME: 'user_prefs.json',
  DEFAULT: { musicVolume: 50, voiceVolume: 75, effectVolume: 75, language: Language.DEFAULT },

  musicVolume: 0,
  voiceVolume: 0,
  effectVolume: 0,
  /** Preferences are in force, from the file or by default; the main menu waits for this. */
  bSet: false,
  lastSavedAsString: '',

  init() {
    for (const channel of channels) {
      const slider = inputOf(channel);
      slider.addEventListener('input', () => setVolume(channel, slider.valueAsNumber));
    }
    // He may leave the game without closing the screen, and leaving ends all writing.
    byId('settings-contents').addEventListener('change', UserPrefs.save);
  },

  load() {
    void Files.readRecord(UserPrefs.DIR_NAME, UserPrefs.FILE_NAME, (record) => {
      const prefs = isPrefs(record) ? record : UserPrefs.DEFAULT;
      known = prefs;
      UserPrefs.set(prefs);
      if (prefs !== record) UserPrefs.save();
      UserPrefs.bSet = true;
    });
  },

  set(prefs: Prefs) {
    UserPrefs.setLanguage(prefs.language);
    for (const channel of channels) setVolume(channel, prefs[`${channel}Volume`]);
  },

  setLanguage(code: number) {
    void Language.set(code);
  },

  save() {
    const { musicVolume, voiceVolume, effectVolume } = UserPrefs;
    const prefs = { musicVolume, voiceVolume, effectVolume, language: Language.wanted };
    const text = JSON.stringify(prefs);
    if (text === UserPrefs.lastSavedAsString) return;
    const changed = Object.entries(prefs).filter(([key, value]) => value !== known[key as keyof Prefs]);
    const revise = (record: unknown) => ({ ...prefs, ...(isPrefs(record) && record), ...Object.fromEntries(changed) });
    void Files.reviseRecord(UserPrefs.DIR_NAME, UserPrefs.FILE_NAME, revise, false, () => {
      UserPrefs.lastSavedAsString = text;
      known = prefs;
    });
  },
};

const inputOf = (channel: Channel) => byId<HTMLInputElement>(`${channel}-volume-input`);

function setVolume(channel: Channel, wanted: number) {
  const volume = Math.max(0, Math.min(100, wanted));
  UserPrefs[`${channel}Volume`] = volume;
  byId(`${channel}-volume-label`).textContent = `${volume}%`;
  inputOf(channel).value = String(volume);
  inputOf(channel).style.setProperty('--value', `${volume}%`);
  if (channel === 'music') Audio.adjustMusicVolume(volume);
  else if (channel === 'voice') Audio.adjustVoiceVolume(volume);
  else Audio.adjustEffectVolume(volume);
}

/** All four values or none: half a file is no file. */
function isPrefs(record: unknown): record is Prefs {
  const prefs = record as Prefs | null | undefined;
  return Object.keys(UserPrefs.DEFAULT).every((key) => Number.isFinite(prefs?.[key as keyof Prefs]));
}
