import { ORPCError } from '@orpc/server';
import {
  isPrimaryLanguageCode,
  JLPT_LEVELS,
  localizedPartOfSpeechLabel,
  localizeVocabularyImage,
  type PrimaryLanguageCode,
  readingOfStoredTokens,
  VOCABULARY_TOPIC_LIMITS,
  type VocabularyTopicTranslation,
} from '@wendle/common';
import type { TopicDetail, TopicSummary, TopicWord, WordImage } from '@wendle/common/contract';
import { meaningOf } from '../dictionary/entry';
import { keepAchievements } from '../learning/achievements';
import { readClock } from '../learning/learner-clock';
import { readLanguage } from '../learning/learner-language';
import { toWordImage } from '../media/word-pictures';
import type { CallContext } from '../rpc/call-context';
import { chooseWords } from '../topics/choose-words';
import type { Topic, TopicEntry } from '../topics/topics';
import { readSavedTexts, saveWords, unsaveWords } from '../words/learner-words';
import { forAnyone, forUsers } from './implement';

export const topics = {
  list: forAnyone.app.vocabulary.topics.list.handler(({ input: { language }, context }) =>
    context.topics.map((topic): TopicSummary => {
      const { slug, group, nameJa } = topic.source;
      return {
        slug,
        group,
        nameJa,
        name: textsOf(topic, language).name,
        wordCount: topic.words.length,
        jlptLevels: JLPT_LEVELS.filter((level) => topic.words.some((word) => word.level === level)),
        previewImages: previewImages(topic, context),
        sampleWords: coreFirst(topic)
          .slice(0, SAMPLE_WORDS)
          .map(({ text }) => text),
      };
    }),
  ),

  /** Names and prose in the interface's language, meanings and translations in that of the learner. */
  detail: forAnyone.app.vocabulary.topics.detail.handler(({ input, context }): TopicDetail => {
    const topic = findTopic(context, input.slug);
    const { slug, group, nameJa, nameReading, subtopics, practice } = topic.source;
    const prose = textsOf(topic, input.language);
    const learningLanguage = toLanguage(input.learningLanguage ?? input.language);
    const told = textsOf(topic, learningLanguage);
    const cutImage = (image: WordImage) =>
      input.imageText === 'locale' ? localizeVocabularyImage(image, input.imageLocale ?? 'en') : image;
    return {
      ...{ slug, group, nameJa, nameReading, practice },
      name: prose.name,
      directAnswer: prose.directAnswer,
      intro: prose.intro,
      howToLearn: prose.howToLearn,
      patterns: prose.patterns.map(({ pattern, note }, index) => ({
        pattern,
        note,
        meaning: told.patterns[index]?.meaning ?? '',
        examples: (told.patterns[index]?.examples ?? []).map(toSentence),
      })),
      dialogue: prose.dialogue && {
        level: prose.dialogue.level,
        scene: prose.dialogue.scene,
        lines: (told.dialogue?.lines ?? []).map((line) => ({ speaker: line.speaker, ...toSentence(line) })),
      },
      confusables: prose.confusables,
      classroom: prose.classroom,
      subtopics: subtopics.map(({ key, labelJa }) => ({
        key,
        labelJa,
        label: prose.subtopicLabels[key] ?? labelJa,
      })),
      words: topic.words.map((word) => toTopicWord(word, learningLanguage, context, cutImage)),
      relatedArticles: relatedArticles(topic, context, learningLanguage),
      relatedTopics: topic.source.relatedTopics.flatMap((related) => {
        const other = context.topics.find(({ source }) => source.slug === related);
        return other
          ? { slug: related, nameJa: other.source.nameJa, name: textsOf(other, input.language).name }
          : [];
      }),
    };
  }),

  forWord: forAnyone.app.vocabulary.topics.forWord.handler(({ input: { text, language }, context }) => {
    const written = context.dictionary.find(text)?.written ?? text;
    return context.topics
      .flatMap((topic) => {
        const word = topic.words.find((candidate) => candidate.text === written);
        const { slug, nameJa } = topic.source;
        return word ? { slug, nameJa, name: textsOf(topic, language).name, core: word.core } : [];
      })
      .slice(0, VOCABULARY_TOPIC_LIMITS.maxTopicsPerWord);
  }),

  savedWords: forUsers.app.vocabulary.topics.savedWords.handler(async ({ input: { slug }, context }) => {
    const texts = findTopic(context, slug).words.map(({ text }) => text);
    return { saved: [...(await readSavedTexts(context.database, context.caller.id, texts))] };
  }),

  /** Without any words named, the whole topic or its band. */
  bookmarkAll: forUsers.app.vocabulary.topics.bookmarkAll.handler(
    async ({ input: { slug, band, words }, context: { database, caller, ...context } }) => {
      const chosen = chooseWords(findTopic(context, slug), { band, words });
      if (chosen.length === 0) return { added: [] };
      await keepAchievements({ ...context, database }, caller.id);
      return database.transaction().execute(async (transaction) => {
        const language = await readLanguage(transaction, caller.id);
        const clock = await readClock(transaction, caller.id);
        const told = chosen.map(({ text, entry, reading }) => ({
          text,
          reading: reading.reading,
          readingSource: 'dictionary' as const,
          definition: meaningOf(reading, language).text,
          language,
          vocabularyId: entry.id,
        }));
        return { added: await saveWords(transaction, caller.id, told, clock) };
      });
    },
  ),

  unbookmarkWords: forUsers.app.vocabulary.topics.unbookmarkWords.handler(
    async ({ input: { slug, words }, context: { database, caller, ...context } }) => {
      const own = findTopic(context, slug).words.filter(({ text }) => words.includes(text));
      if (own.length === 0) return { removed: [] };
      await keepAchievements({ ...context, database }, caller.id);
      const texts = own.map(({ text }) => text);
      return { removed: await unsaveWords(database, caller.id, texts) };
    },
  ),
};

const SAMPLE_WORDS = 4;

type TopicContext = Pick<CallContext, 'topics' | 'dictionary' | 'wordPictures' | 'content' | 'origin'>;

export function findTopic({ topics: all }: Pick<CallContext, 'topics'>, slug: string): Topic {
  const topic = all.find(({ source }) => source.slug === slug || source.aliases.includes(slug));
  if (!topic) throw new ORPCError('NOT_FOUND');
  return topic;
}

export const toLanguage = (text: string | undefined): PrimaryLanguageCode =>
  text !== undefined && isPrimaryLanguageCode(text) ? text : 'en';

function textsOf({ source }: Topic, language: string | undefined): VocabularyTopicTranslation {
  const texts = source.translations[toLanguage(language)] ?? source.translations.en;
  if (!texts) throw new Error(`The topic ${source.slug} isn't written in English`);
  return texts;
}

const coreFirst = ({ words }: Topic): TopicEntry[] => [
  ...words.filter(({ core }) => core),
  ...words.filter(({ core }) => !core),
];

function previewImages(topic: Topic, { wordPictures, dictionary, origin }: TopicContext) {
  return coreFirst(topic)
    .flatMap(({ text, entry, reading }) => {
      const picture = wordPictures.findFor(entry, reading.reading);
      return picture ? { word: text, thumbUrl: toWordImage(picture, dictionary, origin).thumbUrl } : [];
    })
    .slice(0, VOCABULARY_TOPIC_LIMITS.previewImages);
}

const toSentence = ({
  ja,
  reading,
  translation,
  tokens,
}: Omit<VocabularyTopicTranslation['patterns'][number]['examples'][number], 'source'>) => ({
  ...{ ja, reading, translation, tokens },
});

function toTopicWord(
  { text, core, entry, reading, level, example }: TopicEntry,
  language: PrimaryLanguageCode,
  { wordPictures, dictionary, origin }: TopicContext,
  cutImage: (image: WordImage) => WordImage,
): TopicWord {
  const picture = wordPictures.findFor(entry, reading.reading);
  return {
    text,
    reading: reading.reading,
    meaning: meaningOf(reading, language).text,
    jlptLevel: level,
    core,
    ...(entry.partOfSpeech && {
      partOfSpeechLabel: localizedPartOfSpeechLabel(entry.partOfSpeech, language),
    }),
    ...(picture && { image: cutImage(toWordImage(picture, dictionary, origin)) }),
    // The server says any word when it is asked to.
    hasAudio: true,
    vocabularyId: entry.id,
    ...(example && {
      example: {
        ja: example.sentence.textJa,
        reading: readingOfStoredTokens(example.tokens),
        translation: example.sentence.translation[language],
        tokens: example.tokens,
      },
    }),
  };
}

/** The easiest version of each story. */
function relatedArticles({ source }: Topic, { content }: TopicContext, language: PrimaryLanguageCode) {
  return source.relatedArticles.flatMap((id) => {
    const version = content.stories.find((story) => story.id === id)?.versions[0];
    if (!version) return [];
    const { slug, titleJa, title, jlptLevel } = version;
    return { slug, titleJa, titlePrimary: title[language], jlptLevel };
  });
}
