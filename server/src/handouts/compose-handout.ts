import {
  buildVocabularyTopicExercises,
  inLanguage,
  type JlptLevel,
  type PrimaryLanguageCode,
  type RubySegment,
  type StoredJapaneseToken,
  sliceStoredTokens,
  type TopicBand,
  toRubySegments,
  toRubySegmentsForTokens,
  type VocabularyTopicExercises,
  type VocabularyTopicSource,
} from '@wendle/common';
import type { WordPictures } from '../media/word-pictures';
import { chooseWords } from '../topics/choose-words';
import type { Topic } from '../topics/topics';
import { HANDOUT_LABELS, type HandoutLabels } from './handout-labels';

export interface HandoutOptions {
  /** Of the explanations; the second one stands beside the first. */
  languages: readonly PrimaryLanguageCode[];
  band: TopicBand | 'all';
  /** Wins over the band. */
  words: readonly string[];
  /** Students get no readings and no translations. */
  version: 'bilingual' | 'student';
  pictures: boolean;
  exercises: boolean;
  answerKey: boolean;
  paper: 'a4' | 'letter';
}

/** Everything that stands on the sheet, ready to be laid out. */
export interface Handout {
  paper: 'a4' | 'letter';
  isForStudents: boolean;
  /** Of the labels. */
  language: PrimaryLanguageCode;
  labels: HandoutLabels;
  title: RubySegment[];
  names: Told[];
  groups: { title: string; names: Told[]; words: HandoutWord[] }[];
  patterns: { pattern: string; meanings: Told[]; examples: HandoutSentence[] }[];
  dialogue: { level: string; lines: (HandoutSentence & { speaker: string })[] } | null;
  exercises: HandoutExercises | null;
  hasAnswers: boolean;
}

/** A text of an explanation, and its language: each has its own letters. */
export interface Told {
  language: PrimaryLanguageCode;
  text: string;
}

export interface HandoutWord {
  text: RubySegment[];
  level: JlptLevel | null;
  meanings: Told[];
  /** As SVG. */
  drawing: string | null;
}

export interface HandoutSentence {
  text: RubySegment[];
  translations: Told[];
}

export interface HandoutExercises extends Omit<VocabularyTopicExercises, 'matching' | 'fillBlanks'> {
  matching: { words: RubySegment[][]; meanings: Told[][]; answers: number[] };
  fillBlanks: {
    items: { before: RubySegment[]; after: RubySegment[]; answer: string; translations: Told[] }[];
    bank: string[];
  };
}

type Telling = (read: (language: PrimaryLanguageCode) => string | undefined) => Told[];

/** Null when the topic has none of the words asked for. */
export function composeHandout(
  topic: Topic,
  options: HandoutOptions,
  pictures: WordPictures,
): Handout | null {
  const { source } = topic;
  const { languages, version, paper } = options;
  const [language = 'en'] = languages;
  const chosen = new Set(chooseWords(topic, options).map(({ text }) => text));
  if (chosen.size === 0) return null;
  const isForStudents = version === 'student';
  const ruby = isForStudents ? withoutReading : toRubySegments;
  const explain: Telling = (read) =>
    languages.flatMap((told) => {
      const text = read(told);
      return text ? [{ language: told, text }] : [];
    });
  const tell: Telling = isForStudents ? () => [] : explain;
  const sentence = (ja: string, tokens: StoredJapaneseToken[] | null, translate: Parameters<Telling>[0]) => ({
    text: isForStudents || !tokens ? [{ text: ja }] : toRubySegmentsForTokens(tokens),
    translations: tell(translate),
  });
  const page = (told: PrimaryLanguageCode) => source.translations[told];

  const groups = source.subtopics.map(({ key, labelJa }) => ({
    title: labelJa,
    names: tell((told) => page(told)?.subtopicLabels[key]),
    words: source.words.flatMap((word, index): HandoutWord[] => {
      const entry = topic.words[index];
      if (!entry || word.subtopic !== key || !chosen.has(word.text)) return [];
      const picture = options.pictures ? pictures.findFor(entry.entry, word.reading) : undefined;
      return [
        {
          text: ruby(word.text, word.reading),
          level: entry.level,
          meanings: tell((told) => word.gloss[told]),
          drawing: picture?.drawing ?? null,
        },
      ];
    }),
  }));
  const main = page(language) ?? page('en');
  return {
    paper,
    isForStudents,
    language,
    labels: inLanguage(HANDOUT_LABELS, language),
    title: ruby(source.nameJa, source.nameReading),
    names: tell((told) => page(told)?.name),
    groups: groups.filter(({ words }) => words.length > 0),
    patterns: (main?.patterns ?? []).map(({ pattern, examples }, index) => ({
      pattern,
      meanings: tell((told) => page(told)?.patterns[index]?.meaning),
      examples: examples.map(({ ja, tokens }, place) =>
        sentence(ja, tokens, (told) => page(told)?.patterns[index]?.examples[place]?.translation),
      ),
    })),
    dialogue: main?.dialogue
      ? {
          level: main.dialogue.level,
          lines: main.dialogue.lines.map(({ speaker, ja, tokens }, index) => ({
            speaker,
            ...sentence(ja, tokens, (told) => page(told)?.dialogue?.lines[index]?.translation),
          })),
        }
      : null,
    exercises: options.exercises
      ? composeExercises(
          source,
          source.words.filter(({ text }) => chosen.has(text)),
          { language, isForStudents, explain, tell },
        )
      : null,
    hasAnswers: options.exercises && options.answerKey,
  };
}

const withoutReading = (text: string): RubySegment[] => [{ text }];

interface ExerciseTexts {
  language: PrimaryLanguageCode;
  isForStudents: boolean;
  /** Meanings to match belong to the exercise: students need them too. */
  explain: Telling;
  tell: Telling;
}

function composeExercises(
  { slug, practice }: VocabularyTopicSource,
  words: VocabularyTopicSource['words'],
  { language, isForStudents, explain, tell }: ExerciseTexts,
): HandoutExercises {
  const byText = new Map(words.map((word) => [word.text, word]));
  // The meaning stands for its word, so that both languages follow the same order.
  const { matching, fillBlanks, ...rest } = buildVocabularyTopicExercises(
    words.map(({ gloss, ...word }) => ({ ...word, meaning: gloss[language] ?? gloss.en ?? '' })),
    { seed: slug, writing: practice.worksheet },
  );
  const wordAt = matching.meanings.map((_, place) => matching.words[matching.answers.indexOf(place)]);
  return {
    ...rest,
    matching: {
      words: matching.words.map(({ text, reading }) =>
        isForStudents ? withoutReading(text) : toRubySegments(text, reading),
      ),
      meanings: wordAt.map((word) => explain((told) => byText.get(word?.text ?? '')?.gloss[told])),
      answers: matching.answers,
    },
    fillBlanks: {
      bank: fillBlanks.bank,
      items: fillBlanks.items.map(({ before, after, answer }) => {
        const example = byText.get(answer)?.example;
        const part = (text: string, start: number) => {
          const tokens = isForStudents
            ? null
            : sliceStoredTokens(example?.tokens ?? [], start, start + text.length);
          return tokens ? toRubySegmentsForTokens(tokens) : withoutReading(text);
        };
        return {
          before: part(before, 0),
          after: part(after, before.length + answer.length),
          answer,
          translations: tell((told) => example?.translation[told]),
        };
      }),
    },
  };
}
