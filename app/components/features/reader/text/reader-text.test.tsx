import { act, cleanup, render, screen } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { analysed, MORPHEMES } from '@/components/shared/ruby/testing/analysed';
import { type SpokenWords, staticSpokenWords } from '../word/spoken-words';
import { ReaderText } from './reader-text';
import { type ReaderMarks, reuseTokens, tokenizeSegment } from './reader-tokens';

const drawn = vi.hoisted(() => vi.fn());
vi.mock('../word/drawn-word', async (load) => {
  const { DrawnWord } = await load<typeof import('../word/drawn-word')>();
  return {
    DrawnWord(props: Parameters<typeof DrawnWord>[0]) {
      drawn(props.token.text);
      return <DrawnWord {...props} />;
    },
  };
});

// It draws with vectors, which this environment lacks.
vi.mock('./token-rule', () => ({ TokenRule: () => null }));

const { eat, masu, past, stop, tokyo, topic } = MORPHEMES;

const unmarked = { keyWords: new Set<string>(), terms: [], savedWords: new Set<string>() };
const tokenize = (marks: Partial<ReaderMarks> = {}) =>
  tokenizeSegment('東京は食べました。', analysed(tokyo, topic, eat, masu, past, stop), {
    ...unmarked,
    ...marks,
  });

const settings = {
  furigana: { mode: 'all', level: 'N5', kanjiLevels: {} },
  showRomaji: false,
  typography: {
    fontFamily: 'sans',
    fontSize: 22,
    lineSpacing: 'relaxed',
    highlightSaved: true,
    theme: 'light',
  },
  onSelectToken: vi.fn(),
  onLongPress: () => {},
} as const;

afterEach(cleanup);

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
  render(<ReaderText {...settings} tokens={tokenize()} spoken={spoken} />);
  expect(takeDrawn()).toEqual(['東京', 'は', '食べました', '。']);
  spokenIndex = 2;
  act(() => {
    for (const listener of listeners) listener();
  });
  expect(takeDrawn()).toEqual(['東京', '食べました']);
});

test('only a word that was saved or tapped is drawn again', () => {
  const tokens = tokenize();
  const spoken = staticSpokenWords();
  const { rerender } = render(<ReaderText {...settings} tokens={tokens} spoken={spoken} />);
  takeDrawn();
  const saved = reuseTokens(tokens, tokenize({ savedWords: new Set(['食べる']) }));
  rerender(<ReaderText {...settings} tokens={saved} spoken={spoken} />);
  expect(takeDrawn()).toEqual(['食べました']);

  screen.getByRole('button', { name: 'Look up 東京' }).click();
  expect(settings.onSelectToken).toHaveBeenCalledExactlyOnceWith(tokens[0]);
  rerender(<ReaderText {...settings} tokens={saved} spoken={spoken} selectedStart={0} />);
  expect(takeDrawn()).toEqual(['東京']);
});

function takeDrawn(): string[] {
  const texts = drawn.mock.calls.flat();
  drawn.mockClear();
  return texts;
}
