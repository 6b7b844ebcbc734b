/*
 * Runs the stage and its reports together in one small hook and checks when a run goes on and when
 * it begins anew. Both callbacks write into a single mock, so the order of the reports can be read
 * from its calls.
 */
import { act, renderHook } from '@testing-library/react';
import type { TypingDeckItem } from '@wendle/common/typing-practice';
import { expect, test, vi } from 'vitest';
import { useStage } from './use-stage';
import { useStageReports } from './use-stage-reports';

const word = (text: string): TypingDeckItem => ({
  key: text,
  vocabularyId: null,
  text,
  reading: text,
  tokens: [{ surface: text, reading: text, pos: '名詞', start: 0 }],
  definition: '',
  jlptLevel: null,
  audioUrl: null,
  example: null,
});

const deckOf = (...texts: string[]) => texts.map(word);

/** A screen that hands over new functions each time it is drawn. */
function useScreen({ items, told }: { items: TypingDeckItem[]; told: (text: string) => void }) {
  const [stage, dispatch] = useStage(items, 'kana');
  useStageReports(stage, {
    onItemDone: ({ item }) => told(item.text),
    onFinish: ({ items: typed }) => told(`end of ${typed.length}`),
  });
  // Wrapped in `act`, so the state and its effects have settled before the next line of a test
  // looks at them.
  return { stage, complete: () => act(() => dispatch({ type: 'completeItem', at: 1, chars: 2 })) };
}

test('redraws and an equal deck leave a run alone, and tell nothing twice', () => {
  const told = vi.fn();
  const { result, rerender } = renderHook(useScreen, {
    initialProps: { items: deckOf('ねこ', 'いぬ'), told },
  });
  result.current.complete();
  // `deckOf` builds new objects, so this deck is equal in content but not in identity.
  rerender({ items: deckOf('ねこ', 'いぬ'), told });
  expect(result.current.stage.session).toMatchObject({ index: 1, status: 'running' });
  result.current.complete();
  rerender({ items: deckOf('ねこ', 'いぬ'), told });
  expect(told.mock.calls.flat()).toEqual(['ねこ', 'いぬ', 'end of 2']);

  // The same words in another order count as another deck, and the run goes back to index 0.
  rerender({ items: deckOf('いぬ', 'ねこ'), told });
  expect(result.current.stage.session).toMatchObject({ index: 0, status: 'ready' });
  result.current.complete();
  expect(told).toHaveBeenLastCalledWith('いぬ');
});
