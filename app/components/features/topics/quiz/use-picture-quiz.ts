import type { TopicWord } from '@wendle/common/contract';
import { useState } from 'react';
import { buildTopicPictureQuiz, type TopicPictureQuestion, type TopicQuizAnswer } from './picture-quiz';

export interface PictureQuiz {
  questions: readonly TopicPictureQuestion[];
  /** One for each question that has been answered. */
  answers: readonly TopicQuizAnswer[];
  index: number;
  /** Undefined once all have been asked. */
  question: TopicPictureQuestion | undefined;
  answer: TopicQuizAnswer | undefined;
  /** Stays as it is set from round to round. */
  withReadings: boolean;
  setWithReadings: (on: boolean) => void;
  pick: (option: TopicWord) => void;
  next: () => void;
  again: () => void;
}

export function usePictureQuiz(words: readonly TopicWord[]): PictureQuiz {
  const [questions, setQuestions] = useState(() => buildTopicPictureQuiz(words));
  const [answers, setAnswers] = useState<readonly TopicQuizAnswer[]>([]);
  const [index, setIndex] = useState(0);
  const [withReadings, setWithReadings] = useState(true);
  const question = questions[index];
  const answer = answers[index];
  return {
    questions,
    answers,
    index,
    question,
    answer,
    withReadings,
    setWithReadings,
    pick({ text }) {
      if (question && !answer)
        setAnswers([...answers, { picked: text, correct: text === question.word.text }]);
    },
    next: () => setIndex(index + 1),
    again() {
      setQuestions(buildTopicPictureQuiz(words));
      setAnswers([]);
      setIndex(0);
    },
  };
}
