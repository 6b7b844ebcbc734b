/*
 * Checks the speech player together with the real audioController, while the platform's player and
 * the speech service are replaced. Taps go through toggle, ensure answers for the service, and say
 * and sayLoaded bring the player's reports; the outcome is read from the view, the state and the
 * noted commands. The controller outlasts a test and every speaker has the same owner, so the
 * owner is unregistered and the mocks are set anew before each test.
 */
import { speechRequestForText } from '@wendle/common/speech-client';
import { beforeEach, expect, test, vi } from 'vitest';
import { reportError } from '@/lib/error-reporting';
import { audioController } from './audio-controller';
import { createSpeechPlayer, speechView } from './speech-player';
import { handDrivenPlayer as player } from './testing/hand-driven-player';

/**
 * vi.mock is moved above the imports, so an ordinary constant would not be set yet when the
 * factory needs it.
 */
const ensure = vi.hoisted(() => vi.fn());
vi.mock('@/platform/audio-player', () => import('./testing/hand-driven-player'));
vi.mock('@/lib/error-reporting', () => ({ reportError: vi.fn() }));
vi.mock('@/lib/mobile-rpc', () => ({ mobileRpc: { app: { speech: { ensure } } } }));

const OWNER = 'speech:test';
const beforePlay = vi.fn();
const tellFailure = vi.fn();
const ready = (text: string) => ({ status: 'ready', assetId: text, audioUrl: `${text}.mp3` });

function speaker() {
  const speech = createSpeechPlayer(OWNER, { beforePlay, tellFailure });
  audioController.register(OWNER, speech);
  return {
    ...speech,
    tap: (text: string, audioUrl?: string) => speech.toggle(text, speechRequestForText(text), audioUrl),
    // A getter, so each read combines the two states as they are at that moment.
    get view() {
      return speechView(speech.getState(), audioController.getState(), OWNER);
    },
  };
}

/**
 * Leaves out commands for mode and rate, and takes the list, so each call shows what came since
 * the last one.
 */
const loads = () => player.takeCommands().filter((command) => /^(replace|play|pause)/.test(command));

beforeEach(() => {
  audioController.unregister(OWNER);
  for (const mock of [ensure, beforePlay, tellFailure, vi.mocked(reportError)]) mock.mockReset();
  // mockReset has removed the earlier answer too, so the usual one is given again.
  ensure.mockImplementation(async ({ text }) => ready(text));
  player.takeCommands();
});

test('a clip is asked for, plays, pauses, goes on, ends and plays anew', async () => {
  const speech = speaker();
  const asked = speech.tap('猫');
  expect(speech.view).toEqual({ activeId: '猫', loading: true, playing: false });
  await asked;
  // The address is found and resolvingId is null again; it still counts as loading because sound
  // is wanted and the player has not loaded.
  expect(speech.view.loading).toBe(true);
  player.sayLoaded(1);
  expect(speech.view).toEqual({ activeId: '猫', loading: false, playing: true });

  await speech.tap('猫');
  player.say({ playing: false, currentTime: 0.4 });
  expect(speech.view).toEqual({ activeId: '猫', loading: false, playing: false });
  await speech.tap('猫');
  player.say({ playing: true });
  // Once for the start and once for going on; the tap that paused does not call it.
  expect(beforePlay).toHaveBeenCalledTimes(2);

  player.say({ playing: false, currentTime: 1, didJustFinish: true });
  // The playlist has one address, so onEnd finds no next one and stops, which frees the clip.
  expect(speech.view).toEqual({ activeId: null, loading: false, playing: false });
  player.takeCommands();
  await speech.tap('猫');
  expect(loads()).toEqual(['pause', 'play']);
});

test('another clip takes over from one that is still asked for, and a second tap cancels', async () => {
  const speech = speaker();
  // The second tap aborts the first search before it has an answer, so the first start returns at
  // its next check of the signal and loads nothing.
  await Promise.all([speech.tap('犬'), speech.tap('鳥')]);
  expect(loads()).toEqual(['pause', 'replace 鳥.mp3', 'play']);
  const asked = speech.tap('魚');
  // While the address is sought, activeId is the resolvingId, so the same text again counts as
  // loading and is stopped.
  await Promise.all([speech.tap('魚'), asked]);
  expect([speech.view.activeId, loads()]).toEqual([null, ['pause']]);
  expect(tellFailure).not.toHaveBeenCalled();
});

test('a known address is played without asking', async () => {
  await speaker().tap('虫', 'insect.mp3');
  expect([ensure.mock.calls.length, loads()]).toEqual([0, ['pause', 'replace insect.mp3', 'play']]);
});

// The last value is the number of reports: NOT_FOUND is told to the learner, but gives a null
// diagnostic and so no report.
test.each([
  ['notFound', Object.assign(new Error('none'), { code: 'NOT_FOUND', status: 404 }), 0],
  ['failed', Object.assign(new Error('busy'), { code: 'RATE_LIMITED', status: 429 }), 1],
] as const)('the learner hears that speech is %s', async (reason, error, reports) => {
  ensure.mockRejectedValue(error);
  const speech = speaker();
  await speech.tap('狐');
  expect(tellFailure.mock.calls).toEqual([[reason]]);
  expect(speech.getState().failedId).toBe('狐');
  expect(vi.mocked(reportError).mock.calls.map(([report]) => String(report))).toEqual(
    reports ? ['Error: speech.resolve kind=character [RATE_LIMITED 429]: busy'] : [],
  );
  ensure.mockResolvedValue(ready('熊'));
  await speech.tap('熊');
  // toggle clears the failure at once, before the new clip is looked for.
  expect(speech.getState().failedId).toBeNull();
});

test('a player that was not allowed to start, or was interrupted, is not taken for loading', async () => {
  const speech = speaker();
  await speech.tap('猿');
  // Loaded but not playing: sound is still wanted, yet there is nothing to wait for, so the next
  // tap plays instead of cancelling.
  player.sayLoaded(1, false);
  expect(speech.view).toEqual({ activeId: '猿', loading: false, playing: false });
  player.takeCommands();
  await speech.tap('猿');
  expect(loads()).toEqual(['play']);
});
