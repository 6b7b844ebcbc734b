/*
 * Tests which words of a comparison light up, and which taps are handed on, by rendering
 * `ComparisonDocumentView` with a player under the tests' control. The mocked audio hook returns
 * the shared `player` object, whose `activeUrl` tells whose sound is on, while icons, curves and
 * the spinner draw nothing. Buttons are found by their spoken names and lit ones by their pressed
 * state.
 */
import { cleanup, fireEvent, render, screen } from '@testing-library/react';
import type { ComparisonDocument } from '@wendle/common';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ComparisonDocumentView } from './comparison-document-view';

/**
 * `vi.mock` calls move above the imports, so the object they use is hoisted with them.
 */
const player = vi.hoisted(() => ({ activeUrl: '', currentTime: 0, duration: 2, toggle: vi.fn() }));
vi.mock('../sound/use-remote-audio', () => ({ useRemoteAudio: () => player }));
vi.mock('../status/loading-indicator', () => ({ LoadingIndicator: () => null }));
vi.mock('../icon/app-icon', () => ({ AppIcon: () => null }));
vi.mock('react-native-svg', () => ({ Svg: () => null, Path: () => null }));

/** 雨です Ltd, of which 雨 is said in the first second. */
const document: ComparisonDocument = {
  version: 'translation-comparison-v6',
  sourceText: '雨ですLtd',
  targetLanguage: 'en',
  translation: 'It rains Ltd',
  readings: [
    { start: 0, end: 1, text: '雨', reading: 'あめ' },
    { start: 1, end: 3, text: 'です', reading: '' },
    { start: 3, end: 6, text: 'Ltd', reading: '' },
  ],
  cues: [{ startTimeMs: 0, endTimeMs: 1000, text: '雨', start: 0, end: 1 }],
  blocks: [
    {
      translation: 'It rains Ltd',
      target: ['It ', 'rains ', 'Ltd'],
      source: [
        { text: '雨', start: 0, end: 1 },
        { text: 'です', start: 1, end: 3 },
        { text: 'Ltd', start: 3, end: 6 },
      ],
      links: [
        { kind: 'meaning', source: [0], target: [1], note: '' },
        { kind: 'grammar', source: [1], target: [0], note: '' },
        { kind: 'meaning', source: [2], target: [2], note: '' },
      ],
    },
  ],
};

const lit = () =>
  screen.getAllByRole('button', { pressed: true }).map((element) => element.getAttribute('aria-label'));
/**
 * Takes the first match: "Ltd" names both a source part and a target word, and the source row
 * comes first.
 */
const press = (name: string) => fireEvent.click(screen.getAllByRole('button', { name })[0] as Element);

afterEach(cleanup);
// `player` is shared, so a changed `activeUrl` or a recorded `toggle` call would otherwise carry
// over into the next test.
beforeEach(() => {
  player.activeUrl = '/own.mp3';
  player.toggle.mockClear();
});

test('follows its own sound alone, until something is picked', () => {
  render(
    <ComparisonDocumentView document={document} audioUrl="/own.mp3" spokenRanges={[{ start: 1, end: 3 }]} />,
  );
  // Time 0 falls in the cue from 0 to 1000 ms, so 雨 is lit with its linked word and row. The
  // `spokenRanges` for です give way to the view's own sound.
  expect(lit()).toEqual(['雨 あめ', 'rains', '雨 matches rains, meaning']);
  press('です');
  expect(lit()).toEqual(['です', 'It', 'です matches It, grammar']);
  // A second press on the same word drops the pick, and the sound leads again.
  press('です');
  expect(lit()).toContain('雨 あめ');
  press('Play Comparison audio');
  expect(player.toggle).toHaveBeenCalledWith('/own.mp3', { authorized: true });
});

test('lights nothing up for the sound of another', () => {
  player.activeUrl = '/other.mp3';
  render(<ComparisonDocumentView document={document} audioUrl="/own.mp3" />);
  // `queryAllByRole` gives an empty list here, where the `getAllByRole` in `lit` would throw.
  expect(screen.queryAllByRole('button', { pressed: true })).toEqual([]);
});

test('hands on a tapped word that a dictionary can have', () => {
  const onSelectToken = vi.fn();
  render(<ComparisonDocumentView document={document} onSelectToken={onSelectToken} />);
  // Leaves no call behind: "Ltd" is a source part but isn't handed on, so the list below holds 雨
  // alone.
  press('Ltd');
  press('雨 あめ');
  expect(onSelectToken.mock.calls).toEqual([[{ text: '雨', start: 0, reading: 'あめ' }]]);
});
