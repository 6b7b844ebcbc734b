import { appHandoffRoute, handoffTargets, SENTENCE_BUILDER_WORD } from '@wendle/common';
import type { SavedWord } from '@wendle/common/contract';
import { router } from 'expo-router';
import { wordParams } from '../dictionary/word-params';

export const openWordDetail = ({ text, reading }: SavedWord): void =>
  router.push({ pathname: '/vocabulary/[text]', params: wordParams(text, reading) });

export const openSourceArticle = (slug: string): void =>
  router.push({ pathname: '/article/[id]', params: { id: slug } });

export const canBuildSentence = ({ text }: SavedWord): boolean =>
  SENTENCE_BUILDER_WORD.test(text) &&
  handoffTargets('word-book', { kind: 'words', words: [text] }).includes('sentence-builder');

export function openSentenceBuilder({ text }: SavedWord): void {
  const route = appHandoffRoute('sentence-builder', { kind: 'words', words: [text] }, 'word-book');
  if (route) router.push(route);
}
