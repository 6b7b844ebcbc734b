import { type RubySegment, toHiragana, toKatakana } from '@wendle/common';
import { type FuriganaSettings, visibleRuby } from '@/components/shared/ruby/furigana-mode';
import type { ReaderWordInfo } from '@/components/shared/ruby/reader-words';

export const FURIGANA_VIEWS = ['furigana', 'hiragana', 'katakana', 'romaji'] as const;
export type FuriganaView = (typeof FURIGANA_VIEWS)[number];

type Words = readonly ReaderWordInfo[];

export const countKanji = (text: string): number => text.match(/[\p{Script=Han}々〆ヵヶ]/gu)?.length ?? 0;

export const hasJapaneseText = (text: string): boolean =>
  /[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}々〆ー]/u.test(text);

export const toHiraganaText = (words: Words): string => words.map(wordHiragana).join('');

export const toKatakanaText = (words: Words): string => toKatakana(toHiraganaText(words));

/** Words are set apart by spaces, which punctuation takes only where English would. */
export function toRomajiText(words: Words): string {
  let text = '';
  let atBreak = true;
  const space = () => (atBreak ? '' : ' ');
  for (const { kind, romaji, surface } of words) {
    const item = kind !== 'symbol' && romaji ? romaji : FOREIGN_WORD.test(surface) ? surface : '';
    if (item) {
      text += space() + item;
      atBreak = false;
      continue;
    }
    for (const character of surface) {
      const written = ROMAJI_PUNCTUATION.get(character) ?? character;
      const opens = ROMAJI_OPENING_BRACKETS.includes(character);
      text += opens ? space() + written : written;
      atBreak = opens || written.trim() === '';
    }
  }
  return text.replace(/[ \t]+(?=\n)/g, '').replace(/ {2,}/g, ' ');
}

export function toRubyHtml(words: Words, settings: FuriganaSettings): string {
  return writeRuby(
    words,
    settings,
    escapeHtml,
    (text, reading) => `<ruby>${text}<rp>（</rp><rt>${reading}</rt><rp>）</rp></ruby>`,
  ).replace(/\r?\n/g, '<br>\n');
}

export function toBracketText(words: Words, settings: FuriganaSettings): string {
  return writeRuby(
    words,
    settings,
    (text) => text,
    (text, reading) => `${text}（${reading}）`,
  );
}

const ROMAJI_PUNCTUATION: ReadonlyMap<string, string> = new Map([
  ...pairs('。．', '.'),
  ...pairs('、，', ','),
  ...pairs('！', '!'),
  ...pairs('？', '?'),
  ...pairs('：', ':'),
  ...pairs('；', ';'),
  ...pairs('・\u3000', ' '),
  ...pairs('「」『』', '"'),
  ...pairs('（', '('),
  ...pairs('）', ')'),
  ...pairs('\u301c\uff5e', '~'),
  ...pairs('…', '...'),
]);

const ROMAJI_OPENING_BRACKETS = '「『（([〈《【';

/** A word or a number that isn't Japanese. */
const FOREIGN_WORD = /^(?![\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}])[\p{L}\p{N}]/u;

function pairs(characters: string, written: string): [string, string][] {
  return [...characters].map((character) => [character, written]);
}

function wordHiragana({ kind, surface, tokens }: ReaderWordInfo): string {
  if (kind === 'symbol' || tokens.length === 0) return surface;
  return tokens.map((token) => toHiragana(token.reading || token.surface)).join('');
}

function writeRuby(
  words: Words,
  settings: FuriganaSettings,
  escaped: (text: string) => string,
  annotate: (text: string, reading: string) => string,
): string {
  const write = (segment: RubySegment) =>
    segment.reading && visibleRuby(segment, settings)
      ? annotate(escaped(segment.text), escaped(segment.reading))
      : escaped(segment.text);
  return words.flatMap(({ ruby }) => ruby.map(write)).join('');
}

const escapeHtml = (text: string): string =>
  text.replace(/&/g, '&amp;').replace(/</g, '&lt;').replace(/>/g, '&gt;').replace(/"/g, '&quot;');
