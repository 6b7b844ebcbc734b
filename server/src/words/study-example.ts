import { type PrimaryLanguageCode, readingOfStoredTokens } from '@wendle/common';
import type { TypingExample } from '@wendle/common/typing-practice';
import { type FoundSentence, type Library, sentencesWith } from '../dictionary/word-examples';
import type { StudyWord } from './study-word';

/** A sentence with the word to listen to, to type or to put in order, as easy as there is one. */
export function findStudyExample(
  library: Library,
  word: StudyWord,
  language: PrimaryLanguageCode,
): TypingExample | null {
  const found = findSentence(library, word);
  if (!found) return null;
  const { sentence, tokens } = found;
  return {
    id: sentence.id,
    textJa: sentence.textJa,
    reading: readingOfStoredTokens(tokens),
    tokens,
    translation: sentence.translation[language],
    audioRevision: 0,
  };
}

/** Of the easiest ones, the first that is neither a mere call nor fills the screen. */
function findSentence(library: Library, { text, reading, entry, known }: StudyWord): FoundSentence | null {
  let first: FoundSentence | null = null;
  for (const found of sentencesWith(library, text, reading, entry, known)) {
    first ??= found;
    const { jlptLevel, textJa } = found.sentence;
    if (jlptLevel !== first.sentence.jlptLevel) break;
    if (textJa.length >= 8 && textJa.length <= 30) return found;
  }
  return first;
}
