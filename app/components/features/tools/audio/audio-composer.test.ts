/*
 * Pins down when a text may be read aloud, what the quota lines say and when a result counts as
 * outdated. Each case changes one or two fields of a valid base input, so a refusal can be traced
 * to that change.
 */
import { AUDIO_VOICES, DEFAULT_AUDIO_VOICE_ID } from '@wendle/common';
import type { AudioGeneratorAccess, AudioJob } from '@wendle/common/contract';
import { expect, test } from 'vitest';
import { audioComposer, audioHistoryItem } from './audio-composer';

/**
 * A limit of 5 keeps the edge cases short enough to count by eye.
 */
const access: AudioGeneratorAccess = {
  enabled: true,
  activeId: null,
  dailyLimit: 10,
  quota: { remainingCount: 7 },
  resetsAt: '2027-01-02T00:00:00.000Z',
  maxCharacters: 5,
};
const voice = AUDIO_VOICES.map((offered) => ({ ...offered, sampleUrl: null }))[0];
const made: AudioJob = {
  id: 'one',
  status: 'succeeded',
  createdAt: '2027-01-01T00:00:00.000Z',
  input: { text: '雨です', voiceId: DEFAULT_AUDIO_VOICE_ID },
};
const compose = (change: Partial<Parameters<typeof audioComposer>[0]>) =>
  audioComposer({
    access,
    text: '雨です',
    busy: false,
    voice,
    voiceId: DEFAULT_AUDIO_VOICE_ID,
    result: null,
    ...change,
  });

// The second text is five characters although its first one takes two UTF-16 units, and the blanks
// and line break around it don't count. 雨が降った fills the limit exactly; its full stop makes six.
// Punctuation alone fits but holds no letter or number.
test.each([
  [{}, true],
  [{ text: ' 𠮟られた。\r\n' }, true],
  [{ text: '雨が降った' }, true],
  [{ text: '雨が降った。' }, false],
  [{ text: '。、！' }, false],
  [{ busy: true }, false],
  [{ voice: undefined }, false],
  [{ access: undefined }, false],
  [{ access: { ...access, enabled: false } }, false],
  [{ access: { ...access, quota: { remainingCount: 0 } } }, false],
])('%j can be read aloud: %s', (change, expected) => {
  expect(compose(change).canGenerate).toBe(expected);
});

// Six characters against a limit of five give the note its 1.
test('tells what is left, and when the next runs come', () => {
  expect(compose({}).quotaSummary).toBe('7 of 10 left today · up to 5 characters each');
  const out = compose({ access: { ...access, quota: { remainingCount: 0 } } });
  expect(out.label).toBe('No runs left today');
  expect(out.quotaSummary).toMatch(/^0 of 10 left today .*\nRefills ./);
  expect(compose({ text: '雨が降った。' }).tooLongNote).toBe('1 character over the limit.');
});

// Outer blanks don't make a text new, an empty one asks for nothing, and a failed result has
// nothing to be compared with.
test.each([
  [{ text: ' 雨です ' }, false],
  [{ text: '雪です' }, true],
  [{ text: ' ' }, false],
  [{ voiceId: 'another' }, true],
  [{ text: '雪です', result: { ...made, status: 'failed' as const } }, false],
])('after a result, %j asks to generate again: %s', (change, expected) => {
  expect(compose({ result: made, ...change }).changed).toBe(expected);
});

// 65,000 ms are 65 seconds, shown as 1:05, while a length of 0 is dropped.
test('a record without a length or a text leaves them out', () => {
  const entry = { id: 'one', text: '', voiceName: 'Mio', createdAt: 'unknown' };
  expect(audioHistoryItem({ ...entry, durationMs: 0 })).toMatchObject({ title: '(no text)', meta: 'Mio' });
  expect(audioHistoryItem({ ...entry, durationMs: 65_000 }).meta).toBe('Mio · 1:05');
});
