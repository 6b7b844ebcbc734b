import { isJlptLevel, type JlptLevel } from '@wendle/common';
import type { UserProfile } from '@wendle/common/contract';
import type { FuriganaSettings } from '@/components/shared/ruby/furigana-mode';
import type { ReaderWordInfo } from '@/components/shared/ruby/reader-words';
import { type LookupTarget, lookupRequestFor, sentenceAt } from '../../dictionary/lookup-target';
import {
  type FuriganaView,
  toBracketText,
  toHiraganaText,
  toKatakanaText,
  toRomajiText,
  toRubyHtml,
} from './furigana-text';

export const FURIGANA_EXAMPLES = {
  greeting: 'はじめまして。私は田中です。東京の大学で日本語を勉強しています。',
  haiku: '古池や蛙飛び込む水の音',
  news: '政府は来年度から再生可能エネルギーの導入を大幅に拡大する方針を発表した。',
};

export const FURIGANA_EXAMPLE_KEYS = ['greeting', 'haiku', 'news'] as const;

/** What is sent of a typed text. */
export const converterSource = (text: string, maxLength: number): string =>
  text.trim().slice(0, maxLength).trim();

export function plainViewText(view: FuriganaView, words: readonly ReaderWordInfo[]): string {
  if (view === 'hiragana') return toHiraganaText(words);
  return view === 'katakana' ? toKatakanaText(words) : toRomajiText(words);
}

/** Markup goes into a page of its own, and so without the translation. */
export function furiganaShareText(
  view: FuriganaView,
  words: readonly ReaderWordInfo[],
  settings: FuriganaSettings,
  { format = 'text', translation = '' }: { format?: 'text' | 'html'; translation?: string } = {},
): string {
  if (view === 'furigana' && format === 'html') return toRubyHtml(words, settings).trim();
  const body = view === 'furigana' ? toBracketText(words, settings) : plainViewText(view, words);
  return [body.trim(), translation.trim()].filter(Boolean).join('\n\n');
}

/** The word at an offset of the text, unless it is punctuation. */
export function wordAt(words: readonly ReaderWordInfo[], offset: number): ReaderWordInfo | null {
  const word = words.find(({ start, end }) => start <= offset && offset < end);
  return word && word.kind !== 'symbol' ? word : null;
}

/** What the text tells of a word in it, besides the word itself. */
export function lookupContextOf(word: ReaderWordInfo, text: string): Omit<LookupTarget, 'text'> {
  const { text: _, ...request } = lookupRequestFor(word);
  return { ...request, ...sentenceAt(text, word.start) };
}

export const lookupTerm = ({ lemma, surface }: ReaderWordInfo): string => (lemma || surface).trim();

export function initialFuriganaLevel(profile: UserProfile | null): JlptLevel {
  return [profile?.articleReadingLevel, profile?.assessedJlptLevel].find(isJlptLevel) ?? 'N5';
}
