import { act, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { analysed, MORPHEMES } from '@/components/shared/ruby/testing/analysed';
import { ReaderText } from './reader-text';
import { tokenizeSegment } from './reader-tokens';
import type { SpokenWords } from './spoken-words';

const drawn = vi.hoisted(() => vi.fn());
vi.mock('./word-glyphs', async (load) => {
  const { WordGlyphs } = await load<typeof import('./word-glyphs')>();
  return {
    WordGlyphs(props: Parameters<typeof WordGlyphs>[0]) {
      drawn(props.token.text);
      return <WordGlyphs {...props} />;
    },
  };
});

// It draws with vectors, which this environment lacks.
vi.mock('./token-rule', () => ({ TokenRule: () => null }));

const { eat, masu, past, stop, tokyo, topic } = MORPHEMES;

test('only the words that the narration reaches or leaves are drawn again', () => {
  let spokenIndex = 0;
  const listeners = new Set<() => void>();
  const spoken: SpokenWords = {
    subscribe(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    has: (index) => index === spokenIndex,
    inSentence: () => false,
  };
  const marks = { keyWords: new Set<string>(), terms: [], savedWords: new Set<string>() };
  const tokens = tokenizeSegment('東京は食べました。', analysed(tokyo, topic, eat, masu, past, stop), marks);
  const onSelectToken = vi.fn();
  render(
    <ReaderText
      tokens={tokens}
      furigana={{ mode: 'all', level: 'N5', kanjiLevels: {} }}
      showRomaji={false}
      typography={{
        fontFamily: 'sans',
        fontSize: 22,
        lineSpacing: 'relaxed',
        highlightSaved: true,
        theme: 'light',
      }}
      spoken={spoken}
      onSelectToken={onSelectToken}
      onLongPress={() => {}}
    />,
  );
  expect(drawn.mock.calls.flat()).toEqual(['東京', 'は', '食べました', '。']);

  drawn.mockClear();
  spokenIndex = 2;
  act(() => {
    for (const listener of listeners) listener();
  });
  expect(drawn.mock.calls.flat()).toEqual(['東京', '食べました']);

  screen.getByRole('button', { name: 'Look up 食べました' }).click();
  expect(onSelectToken).toHaveBeenCalledExactlyOnceWith(tokens[2]);
});
