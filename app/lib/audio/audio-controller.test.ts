import { AppState, type AppStateStatus } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { reportError } from '@/lib/error-reporting';
import { AudioController } from './audio-controller';
import { setBackgroundPlayback } from './audio-modes';
import { handDrivenPlayer as player } from './testing/hand-driven-player';

vi.mock('@/platform/audio-player', () => import('./testing/hand-driven-player'));
vi.mock('@/lib/error-reporting', () => ({ reportError: vi.fn() }));

const story = { title: '桃太郎', artist: 'N5 · Wendle' };
let appState: AppStateStatus;
let changeAppState: (state: AppStateStatus) => void;

beforeEach(() => {
  vi.useFakeTimers();
  appState = 'active';
  vi.spyOn(AppState, 'currentState', 'get').mockImplementation(() => appState);
  vi.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    changeAppState = (state) => {
      appState = state;
      listener(state);
    };
    return { remove: () => {} };
  });
  setBackgroundPlayback(false);
  player.takeCommands();
  vi.mocked(reportError).mockClear();
});

afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

/** A controller on which an owner plays a file of a minute. */
function playing(owner = 'speech:a', source = 'a.mp3', options = {}): AudioController {
  const controller = new AudioController();
  controller.load(owner, source, { clipId: source, ...options });
  player.sayLoaded(60);
  player.takeCommands();
  return controller;
}

test('a new owner takes the player from the one before it, who hears of it first', () => {
  const controller = playing();
  const heard: (string | null)[] = [];
  controller.register('speech:a', { onPreempt: () => heard.push(`leaves ${controller.getState().owner}`) });
  controller.subscribe(() => heard.push(controller.getState().owner));
  controller.load('remote:b', 'b.mp3', { clipId: 'b' });
  expect(heard).toEqual(['leaves speech:a', 'remote:b']);
  expect(player.takeCommands()).toEqual(['pause', 'replace b.mp3', 'rate 1', 'play']);
  expect(controller.getState()).toMatchObject({
    clipId: 'b',
    loaded: false,
    durationMs: 0,
    currentTimeMs: 0,
  });

  for (const act of ['play', 'stop', 'pause'] as const) controller[act]('speech:a');
  controller.seek('speech:a', 5000);
  controller.setRate('speech:a', 2);
  expect(player.takeCommands()).toEqual([]);
});

test('the file before a replacement says nothing about the new one', () => {
  const controller = playing();
  player.say({ currentTime: 53 });
  const owner = { onStatus: vi.fn(), onEnd: vi.fn() };
  controller.register('speech:b', owner);
  controller.load('speech:b', 'b.mp3', { clipId: 'b' });
  player.say({ playing: false, currentTime: 60, didJustFinish: true });
  expect(controller.getState()).toMatchObject({ currentTimeMs: 0, durationMs: 0, loaded: false });
  expect([owner.onStatus, owner.onEnd].map((heard) => heard.mock.calls.length)).toEqual([0, 0]);

  player.sayLoaded(8);
  expect(controller.getState()).toMatchObject({ playing: true, loaded: true, durationMs: 8000 });
  expect(owner.onStatus).toHaveBeenCalledTimes(2);
});

test.each([
  ['a loaded file is played again from the start', {}, {}, ['seek 0', 'play']],
  ['and from any other place', {}, { startMs: 9000 }, ['seek 9', 'play']],
  ['without sound it only moves', {}, { startMs: 9000, autoplay: false }, ['seek 9']],
  ['a file that has run dry is held until it can go back', { isLoaded: false, currentTime: 40 }, {}, []],
])('%s', (_, change, options, commands) => {
  const controller = playing();
  player.say(change);
  controller.stop('speech:a');
  player.takeCommands();
  controller.load('remote:b', 'a.mp3', { clipId: 'b', ...options });
  expect(player.takeCommands()).toEqual(['pause', 'rate 1', ...commands]);
});

test('a status from before a jump is not taken for the new place', () => {
  const controller = playing();
  const owner = { onStatus: vi.fn(), onEnd: vi.fn() };
  controller.register('article:b', owner);
  controller.load('article:b', 'a.mp3', { clipId: 'b', startMs: 5000 });
  player.say({ currentTime: 60, didJustFinish: true });
  expect([owner.onStatus, owner.onEnd].map((heard) => heard.mock.calls.length)).toEqual([0, 0]);
  player.say({ currentTime: 5.1 });
  expect(owner.onStatus).toHaveBeenCalledTimes(1);
  vi.advanceTimersByTime(400);
  player.say({ currentTime: 60, didJustFinish: true });
  expect(owner.onEnd).toHaveBeenCalledTimes(1);
});

test('a start within a new file waits until the file is there, also when the player says nothing', () => {
  const controller = new AudioController();
  controller.load('article:a', 'a.mp3', { clipId: 'a', startMs: 12_000, rate: 1.25 });
  expect(player.takeCommands()).toEqual(['pause', 'replace a.mp3', 'rate 1.25']);
  expect(controller.getState()).toMatchObject({ currentTimeMs: 12_000, durationMs: 0, rate: 1.25 });

  player.sayLoaded(60, false);
  expect(player.takeCommands()).toEqual(['seek 12']);
  expect(controller.getState()).toMatchObject({ currentTimeMs: 12_000, durationMs: 60_000 });
  vi.advanceTimersByTime(250);
  expect(player.takeCommands()).toEqual(['seek 12']);
  player.say({ currentTime: 11.8 });
  expect(player.takeCommands()).toEqual(['play']);
  vi.advanceTimersByTime(20_000);
  expect(player.takeCommands()).toEqual([]);
});

test('a pause while a start is awaited keeps the sound from starting', () => {
  const controller = new AudioController();
  controller.load('article:a', 'a.mp3', { clipId: 'a', startMs: 12_000 });
  controller.pause();
  player.sayLoaded(60, false);
  player.takeCommands();
  player.say({ currentTime: 12 });
  expect(player.takeCommands()).toEqual([]);
});

test.each([
  [59.9, ['seek 0', 'play']],
  [59.8, ['play']],
])('to play on at %s of 60 seconds', (currentTime, commands) => {
  const controller = playing();
  player.say({ playing: false, currentTime });
  controller.play('speech:a');
  expect(player.takeCommands()).toEqual(commands);
});

test('an end is told once, and again after the file has played on', () => {
  const controller = playing();
  const onEnd = vi.fn();
  controller.register('speech:a', { onEnd });
  player.say({ didJustFinish: true });
  player.say({ didJustFinish: true });
  expect(onEnd).toHaveBeenCalledTimes(1);
  player.say({ currentTime: 3 });
  player.say({ didJustFinish: true });
  expect(onEnd).toHaveBeenCalledTimes(2);
});

test('a failure is reported once, without the name of the file, and the file is loaded anew', () => {
  const controller = playing('speech:a', 'https://media.example/words/neko.mp3?key=1');
  player.say({ error: 'no network', isLoaded: false, playing: false });
  player.say({ currentTime: 1 });
  expect(vi.mocked(reportError).mock.calls.map(([error]) => String(error))).toEqual([
    'AudioPlaybackError: audio.playback owner=speech source=media.example/words/…: no network',
  ]);
  expect(controller.getState().error).toBe(true);
  controller.load('speech:a', 'https://media.example/words/neko.mp3?key=1', { clipId: 'neko' });
  expect(player.takeCommands()).toContain('replace https://media.example/words/neko.mp3?key=1');
  expect(controller.getState().error).toBe(false);
});

test('speech ends with the app in the background, and what changed there is told once on return', () => {
  const controller = playing();
  const listener = vi.fn();
  controller.subscribe(listener);
  changeAppState('background');
  expect(player.takeCommands()).toEqual(['pause']);
  player.say({ playing: false });
  player.say({ currentTime: 2 });
  controller.play('speech:a');
  controller.load('speech:a', 'b.mp3', { clipId: 'b' });
  expect(player.takeCommands()).not.toContain('play');
  expect(listener).not.toHaveBeenCalled();
  changeAppState('active');
  expect(listener).toHaveBeenCalledTimes(1);
});

test('narration goes on in the background and stands on the lock screen until it stops', () => {
  const controller = new AudioController();
  controller.register('article:a', {});
  controller.load('article:a', 'a.mp3', { clipId: '1', nowPlaying: story });
  expect(player.takeCommands()).toEqual([
    'pause',
    'mode app in background',
    'replace a.mp3',
    'rate 1',
    'lock screen 桃太郎',
    'play',
  ]);
  changeAppState('background');
  controller.pause('article:a');
  controller.play('article:a');
  expect(player.takeCommands()).toEqual(['pause', 'play']);
  controller.load('article:a', 'a.mp3', { clipId: '2', nowPlaying: { ...story } });
  expect(player.takeCommands().join()).not.toContain('lock screen');
  controller.unregister('article:a');
  expect(player.takeCommands()).toEqual(['pause', 'mode app', 'lock screen off']);
  expect(controller.getState()).toMatchObject({ owner: null, clipId: null });
});

test('where the system wants its sound back, it gets it after three quiet seconds without a video', () => {
  const controller = new AudioController(true);
  controller.load('speech:a', 'a.mp3', { clipId: 'a' });
  player.sayLoaded(60);
  const release = controller.holdForExternalMedia();
  player.say({ playing: false });
  vi.advanceTimersByTime(10_000);
  release();
  release();
  player.takeCommands();
  vi.advanceTimersByTime(2000);
  controller.deferSessionRelease();
  vi.advanceTimersByTime(2999);
  expect(player.takeCommands()).toEqual([]);
  vi.advanceTimersByTime(1);
  expect(player.takeCommands()).toEqual(['session off']);
});
