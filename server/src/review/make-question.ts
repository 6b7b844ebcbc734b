import { randomUUID } from 'node:crypto';
import { type PrimaryLanguageCode, seededShuffle } from '@wendle/common';
import type { ReviewQuestion } from '@wendle/common/contract';
import type { Library } from '../dictionary/word-examples';
import type { Topic } from '../topics/topics';
import { findStudyExample } from '../words/study-example';
import type { StudyWord } from '../words/study-word';
import { drawOtherMeanings } from './other-meanings';

export interface MadeQuestion {
  question: ReviewQuestion;
  correctOptionId: string;
}

const WRONG_OPTIONS = 2;

export function makeQuestion(
  library: Library & { topics: readonly Topic[] },
  word: StudyWord,
  position: number,
  language: PrimaryLanguageCode,
): MadeQuestion {
  const id = randomUUID();
  const meanings = [word.meaning, ...drawOtherMeanings(library, word, WRONG_OPTIONS, id)];
  const options = seededShuffle(meanings, id).map((definition, index) => ({
    id: String(index + 1),
    definition,
  }));
  const example = findStudyExample(library, word, language);
  return {
    question: {
      id,
      position,
      wordText: word.text,
      reading: word.reading,
      definition: word.meaning,
      audioUrl: null,
      ...(word.entry && { vocabularyId: word.entry.id }),
      options,
      ...(example && { example }),
    },
    correctOptionId: options.find(({ definition }) => definition === word.meaning)?.id ?? '',
  };
}
