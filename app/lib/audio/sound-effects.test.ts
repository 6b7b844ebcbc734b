/*
 * Checks how effects share the device with narration and speech, by the commands that the
 * hand-driven player has noted. The settings, the audio mode and the controller belong to modules
 * and outlast a test, so sound is switched on again and old commands are dropped before each one.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { feedbackSettings } from '@/state/feedback-settings';
import { audioController } from './audio-controller';
import { playSoundEffect } from './sound-effects';
import { handDrivenPlayer as player } from './testing/hand-driven-player';

// The test imports this same module, so it drives the very player that the controller and the
// effects use.
vi.mock('@/platform/audio-player', () => import('./testing/hand-driven-player'));
vi.mock('@/lib/error-reporting', () => ({ reportError: () => {} }));

beforeEach(() => {
  feedbackSettings.set({ sound: true });
  player.takeCommands();
});

test('effects in a row change the mode once, and the next narration changes it back', async () => {
  // The first effect sets the effects mode, and the second finds it set and sends no command for
  // it.
  await playSoundEffect('correct');
  await playSoundEffect('combo');
  audioController.load('speech:a', 'a.mp3', { clipId: 'a', autoplay: false });
  expect(player.takeCommands()).toEqual([
    'mode effects',
    'effect',
    'effect',
    'mode app',
    'pause',
    'replace a.mp3',
    'rate 1',
  ]);
});

test('an effect is not heard over speech, nor by those who want none', async () => {
  audioController.load('speech:a', 'a.mp3', { clipId: 'a' });
  player.sayLoaded(5);
  player.takeCommands();
  await playSoundEffect('wrong');
  // With nothing playing any more, only the setting can hold back the second effect.
  player.say({ playing: false });
  feedbackSettings.set({ sound: false });
  await playSoundEffect('wrong');
  expect(player.takeCommands()).toEqual([]);
});
