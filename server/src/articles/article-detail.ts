import type { JapaneseWord, PrimaryLanguageCode } from '@wendle/common';
import type { ArticleDetail, ArticleExercise } from '@wendle/common/contract';
import { readingAmong, wordsOf } from '../content/key-words';
import type { Content } from '../content/load-content';
import type { Story, StoryExercise, StorySegment, StoryVersion } from '../content/story';
import type { Database } from '../database/open-database';
import { keyWordMeaning } from '../dictionary/key-word-meaning';
import { progressOf, readMarks } from '../learning/article-marks';
import { articleVideoUrl } from '../media/videos';
import { type Narrator, narrate } from '../speech/narration';
import { readSavedTexts } from '../words/learner-words';
import { coverUrl, originalTitle } from './article-list';
import type { FoundVersion } from './find-version';

/** All that the reader shows of a version, with the caller's own marks. */
export async function readArticleDetail(
  context: { database: Database; content: Content } & Narrator,
  { story, version }: FoundVersion,
  language: PrimaryLanguageCode,
  userId: string | undefined,
): Promise<ArticleDetail> {
  const { database, content, origin } = context;
  const marks = await readMarks(database, userId);
  const savedWords = await readSavedTexts(database, userId);
  const attempts = userId ? await readAttempts(database, userId, version) : new Map();
  return {
    article: { id: story.id, originalTitle: originalTitle(story), coverImageUrl: coverUrl(origin, story) },
    version: {
      id: version.slug,
      slug: version.slug,
      jlptLevel: version.jlptLevel,
      titleJa: version.titleJa,
      titleEn: version.title[language],
      titleTokens: version.titleTokens,
      description: version.description[language],
      estimatedMinutes: version.estimatedMinutes,
      wordCount: version.wordCount,
      fullAudioUrl: null,
    },
    versions: story.versions.map(({ slug, jlptLevel }) => ({
      id: slug,
      slug,
      jlptLevel,
      readCompleted: Boolean(marks.get(slug)?.readOn),
    })),
    segments: await Promise.all(
      version.segments.map(async (segment) => ({
        id: segment.id,
        textJa: segment.textJa,
        tokens: segment.tokens,
        translationEn: segment.translation[language],
        speakerKey: segment.speakerKey,
        ...(await narrate(context, story, segment)),
      })),
    ),
    keyVocabulary: version.keyWords.map((word) => {
      const { id, text, reading, meaning, segmentId } = word;
      const told = keyWordMeaning(word, context.dictionary, language);
      return {
        id,
        displayText: text,
        reading,
        definitionEn: told.text,
        ...(told.language !== language && { definitionLanguage: told.language }),
        contextDefinitionEn: meaning[language],
        contextDefinition: meaning,
        audioUrl: null,
        isBookmarked: savedWords.has(text),
        segmentId,
      };
    }),
    exercises: version.exercises.map((exercise) => toExercise(exercise, language, attempts.get(exercise.id))),
    dialogue: story.speakers && { speakers: story.speakers.map(({ key, nameJa }) => ({ key, nameJa })) },
    kanjiLevels: version.kanjiLevels,
    progress: userId ? progressOf(version, marks.get(version.slug)) : null,
    navigation: { next: findNext(content, story, version, (slug) => Boolean(marks.get(slug)?.readOn)) },
    isBookmarked: userId !== undefined && (await isSavedArticle(database, userId, story)),
    bookmarkedVocabulary: [...savedWords].filter((text) => occursIn(version, text)),
    articleVideoUrl: articleVideoUrl(origin, version.slug),
  };
}

function toExercise(
  { id, promptJa, prompt, options, explanation }: StoryExercise,
  language: PrimaryLanguageCode,
  latestAttempt: ArticleExercise['latestAttempt'] = null,
): ArticleExercise {
  return {
    id,
    promptJa,
    promptEn: prompt[language],
    options: options.map(({ id, label, textJa, text }) => ({ id, label, textJa, textEn: text[language] })),
    answerExplanationEn: explanation[language],
    latestAttempt,
  };
}

/** The next older story at the level, an unread one first; after the oldest it goes on with the newest. */
function findNext(
  { stories }: Content,
  story: Story,
  { jlptLevel }: StoryVersion,
  isRead: (slug: string) => boolean,
): ArticleDetail['navigation']['next'] {
  const place = stories.indexOf(story);
  const following = [...stories.slice(place + 1), ...stories.slice(0, place)].flatMap(({ versions }) =>
    versions.filter((version) => version.jlptLevel === jlptLevel),
  );
  const next = following.find(({ slug }) => !isRead(slug)) ?? following[0];
  return next ? { slug: next.slug, titleJa: next.titleJa } : null;
}

const words = new WeakMap<StorySegment, JapaneseWord[]>();

/** Whether a word stands in a text, in any of its forms; 生 doesn't in 先生. */
export function occursIn({ segments }: StoryVersion, word: string): boolean {
  return segments.some((segment) => {
    const known = words.get(segment) ?? wordsOf(segment.tokens);
    words.set(segment, known);
    return readingAmong(known, word) !== null;
  });
}

async function readAttempts(database: Database, userId: string, version: StoryVersion) {
  const attempts = await database
    .selectFrom('quizAttempt')
    .selectAll()
    .where('userId', '=', userId)
    .where('versionId', '=', version.slug)
    .execute();
  return new Map(attempts.map((attempt) => [attempt.exerciseId, toVerdict(version, attempt)]));
}

/** What the learner is told of an answer; the right option leaves the server only here. */
export function toVerdict(
  version: StoryVersion,
  attempt: { exerciseId: string; selectedOptionId: string; isCorrect: number },
) {
  const exercise = version.exercises.find(({ id }) => id === attempt.exerciseId);
  return {
    selectedOptionId: attempt.selectedOptionId,
    correctOptionId: exercise?.correctOptionId ?? '',
    isCorrect: attempt.isCorrect === 1,
  };
}

async function isSavedArticle(database: Database, userId: string, story: Story): Promise<boolean> {
  const saved = await database
    .selectFrom('savedArticle')
    .select('id')
    .where('userId', '=', userId)
    .where('storyId', '=', story.id)
    .executeTakeFirst();
  return saved !== undefined;
}
