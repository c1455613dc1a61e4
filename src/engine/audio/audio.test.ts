/*
 * Runs the Audio object on a built page with a clock that the tests move by hand, and compares
 * what can be heard as text such as "thunderbird 40". Each audio element gets a playback state
 * from equip, kept in players, where a test can also change it, for instance to let a sound end.
 * The volume is read from the element itself, since that is where MyAudio writes its fades. The
 * waiting times follow from the fade times in audio.ts and the pause of 200 ms in MyAudio.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { Music } from '../../data/music';
import { buildPage } from '../../screens/page';
import { Clock } from '../testing/clock';
import { byId } from '../utils/utils';
import { Audio } from './audio';

const { THUNDERBIRD, ARCADIA } = Music;

/** An audio element of the page whose file is there at once and lasts until it is said to have ended. */
function equip(id: string) {
  // A readyState of 4 is above HAVE_CURRENT_DATA, so MyAudio.isPlaying depends on the other fields
  // alone.
  const state = { src: '', paused: true, ended: false, readyState: 4 };
  const play = async () => void Object.assign(state, { paused: false, ended: false });
  const pause = () => void (state.paused = true);
  // These properties can't be defined twice on one element, so each test needs a newly built page
  // before it equips the players.
  Object.defineProperties(byId(id), {
    ...Object.fromEntries(
      Object.keys(state).map((key) => [
        key,
        { get: () => state[key as 'src'], set: (value: string) => Object.assign(state, { [key]: value }) },
      ]),
    ),
    play: { value: play },
    pause: { value: pause },
  });
  return state;
}

let players: Record<string, ReturnType<typeof equip>>;

beforeEach(() => {
  buildPage();
  players = Object.fromEntries(['music', 'voice', 'effectSound', 'uiSound'].map((id) => [id, equip(id)]));
  Clock.start();
  // Audio outlives the single test. With the track of the last one still noted here, playMusic
  // would ignore a request for the same track.
  Audio.currentMusic = undefined;
  Audio.adjustMusicVolume('80');
  Audio.adjustVoiceVolume(100);
  Audio.adjustEffectVolume(50);
  Audio.setVoicePath('chapters/c2/');
  Audio.init();
});

afterEach(Clock.stop);

/** What is heard, channel by channel. */
function heard(): string {
  return Object.entries(players)
    .map(([id, { src, paused, ended }]) => {
      const volume = Math.round(byId<HTMLAudioElement>(id).volume * 100);
      // The pattern also finds the name where goOn has put a query behind ".ogg".
      return paused || ended || !volume ? '' : `${/(\w+)\.ogg/.exec(src)![1]} ${volume}`;
    })
    .filter(Boolean)
    .join(', ');
}

test('music goes on until a line names another track, which follows after a fade', () => {
  Audio.playMusic(THUNDERBIRD);
  expect(heard()).toBe('thunderbird 80');
  Audio.playMusic(undefined);
  Audio.playMusic(ARCADIA);
  // Half of the 1000 ms fade: ease(0.5) is 0.5, so 80 has sunk to 40. The next track starts at
  // 1000 + 200 = 1200 ms.
  Clock.pass(500);
  expect(heard()).toBe('thunderbird 40');
  Clock.pass(690);
  expect(heard()).toBe('');
  Clock.pass(10);
  expect(heard()).toBe('arcadia 80');

  Audio.playMusic(null);
  Clock.pass(220);
  expect(heard()).toBe('');
  Audio.playMusic(ARCADIA);
  expect(heard(), 'nothing to fade').toBe('arcadia 80');
});

test('music whose line breaks goes on where it stood; what never played stays silent', () => {
  const element = byId<HTMLAudioElement>('music');
  const breaks = (played: object[]) => {
    // MyAudio.goOn gives up when nothing was played, so one entry stands for a sound that had
    // begun and an empty list for one that never did.
    Object.defineProperty(element, 'played', { value: played, configurable: true });
    players.music!.paused = true;
    element.dispatchEvent(new Event('error'));
    return heard();
  };
  Audio.playMusic(ARCADIA);
  element.currentTime = 30;
  expect([breaks([{}]), element.currentTime, breaks([])]).toEqual(['arcadia 80', 30, '']);
});

test('voices follow each other while an effect sounds on, each at its own volume', () => {
  Audio.playVoice('voice/first.ogg');
  Audio.playVoice('effect/alarm.ogg');
  expect(heard()).toBe('first 100, alarm 50');
  expect(players.voice!.src).toBe('chapters/c2/ogg/voice/first.ogg');
  Audio.playVoice('voice/second.ogg');
  Audio.playVoice(undefined);
  // The second voice is due after 300 ms of fading and 200 ms of pause; the call without a name in
  // between must not cancel it.
  Clock.pass(490);
  expect(heard()).toBe('alarm 50');
  Clock.pass(10);
  expect(heard()).toBe('second 100, alarm 50');

  Audio.playUISound('resources/sound/journal.ogg');
  Audio.adjustEffectVolume('20');
  expect(heard()).toBe('second 100, alarm 20, journal 20');
});

test('the way back to the menu ends every sound, also one that was about to start', () => {
  Audio.playMusic(THUNDERBIRD);
  Audio.playVoice('voice/first.ogg');
  Clock.pass(100);
  Audio.playMusic(ARCADIA);
  Clock.pass(300);
  // Arcadia was due at 100 + 1200 = 1300 ms, and stopAll at 400 ms must clear that timer. It also
  // forgets the current track, or the later request for Arcadia would be ignored.
  Audio.stopAll();
  Clock.pass(3000);
  expect(heard()).toBe('');
  Audio.playMusic(ARCADIA);
  expect(heard()).toBe('arcadia 80');
});

test('in the background the game is silent; then music and an unfinished line go on', () => {
  Audio.playMusic(THUNDERBIRD);
  Audio.playVoice('voice/first.ogg');
  Audio.playVoice('effect/alarm.ogg');
  players.effectSound!.ended = true;
  Clock.pass(100);
  Audio.onBlur();
  Clock.pass(220);
  expect([players.music!.paused, players.voice!.paused]).toEqual([true, true]);
  // The channel is asleep, so the new track is only loaded; onFocus plays it.
  Audio.playMusic(ARCADIA);
  Clock.pass(5000);
  expect(heard(), 'a line that came up meanwhile').toBe('');

  Audio.onFocus();
  Clock.pass(220);
  expect(heard()).toBe('arcadia 80, first 100');

  Audio.onBlur();
  Clock.pass(50);
  // The fade-in replaces the unfinished fade-out, and with it the pause that would have come at
  // its end.
  Audio.onFocus();
  Clock.pass(1000);
  expect(heard(), 'after a short glance elsewhere').toBe('arcadia 80, first 100');
});

test('a loaded save starts its music after the old one has faded', () => {
  Audio.playMusic(ARCADIA);
  const saved = Audio.getSavegameData();
  Audio.stopAll();
  Audio.setLoadgameData(saved);
  // Loading waits 2 * 200 = 400 ms, longer than the 200 ms in which stopAll fades the old music.
  Clock.pass(390);
  expect(heard()).toBe('');
  Clock.pass(10);
  expect(heard()).toBe('arcadia 80');
  Audio.stopAll();
  Audio.setLoadgameData(null);
  Clock.pass(1000);
  expect([heard(), Audio.getSavegameData()]).toEqual(['', null]);
});
