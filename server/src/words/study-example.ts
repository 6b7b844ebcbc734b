import { type PrimaryLanguageCode, readingOfStoredTokens } from '@wendle/common';
import type { TypingExample } from '@wendle/common/typing-practice';
import { findExamples, type Library } from '../dictionary/word-examples';
import type { StudyWord } from './study-word';

/** A sentence to listen to, to type or to put in order: neither a mere call nor one that fills the screen. */
export function findStudyExample(
  library: Library,
  { text, reading }: StudyWord,
  language: PrimaryLanguageCode,
): TypingExample | null {
  const examples = findExamples(library, text, language, reading);
  const example = examples.find(({ textJa }) => textJa.length >= 8 && textJa.length <= 30) ?? examples[0];
  if (!example?.tokens) return null;
  const { id, textJa, tokens, translationEn } = example;
  return {
    id,
    textJa,
    reading: readingOfStoredTokens(tokens),
    tokens,
    translation: translationEn,
    audioRevision: 0,
  };
}
