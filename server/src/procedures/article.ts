import { ORPCError } from '@orpc/server';
import type { JlptLevel } from '@wendle/common';
import type { QuizAttempt } from '@wendle/common/contract';
import { compareSegment } from '../ai-tools/comparison/compare-segment';
import { readArticleDetail, toVerdict } from '../articles/article-detail';
import { filterStories, listedVersions, toArticleEntry } from '../articles/article-list';
import { findBySlug, findVersion } from '../articles/find-version';
import type { Database } from '../database/open-database';
import { lookUp } from '../dictionary/lookup';
import { wordAt } from '../dictionary/word-in-text';
import { markArticle, readMarks } from '../learning/article-marks';
import { readClock } from '../learning/learner-clock';
import { narrate } from '../speech/narration';
import { forAnyone, forMembers } from './implement';

export const article = {
  list: forAnyone.app.article.list.handler(
    async ({ input, context: { database, content, caller, origin } }) => {
      const language = input.language ?? 'en';
      const marks = await readMarks(database, caller?.id);
      const readingLevel = await readReadingLevel(database, caller?.id);
      const filter = { ...input, language, readingLevel };
      const found = filterStories(content.stories, filter, marks);
      const limit = Math.floor(input.limit);
      const start = ((input.page ?? 1) - 1) * limit;
      const readCounts = await countReaders(database);
      return {
        items: found.slice(start, start + limit).map((found) => {
          const readCount = readCounts.get(found.story.id) ?? 0;
          return toArticleEntry(found.story, listedVersions(found, filter), {
            origin,
            language,
            marks,
            readCount,
          });
        }),
        hasMore: start + limit < found.length,
      };
    },
  ),

  detail: forAnyone.app.article.detail.handler(async ({ input, context }) => {
    const { database, content, caller } = context;
    const found = findBySlug(content, input.slug, await readReadingLevel(database, caller?.id));
    return readArticleDetail(context, found, input.language ?? 'en', caller?.id);
  }),

  ensureAudio: forAnyone.app.article.ensureAudio.handler(async ({ input, context }) => {
    const { story, version } = findVersion(context.content, input.articleVersionId);
    const sounds = version.segments.map((segment) => narrate(context, story, segment, input.speakerId));
    return {
      fullAudioUrl: null,
      segments: (await Promise.all(sounds)).map((sound, index) => ({ index, ...sound })),
    };
  }),

  lookup: forAnyone.app.article.lookup.handler(async ({ input, context }) => {
    const { text, segmentId, start = 0, reading, language = 'en' } = input;
    const { story, version } = findBySlug(context.content, input.slug, null);
    const segment = version.segments.find(({ id }) => id === segmentId);
    const tokens = segment?.tokens ?? (segmentId === 'title' ? version.titleTokens : []);
    const keyWords = version.keyWords.filter((word) => word.text === text);
    const keyWord = keyWords.find((word) => word.segmentId === segmentId) ?? keyWords[0];
    const answer = await lookUp(context, {
      text,
      reading,
      context: wordAt(tokens, start, text),
      contextMeaning: keyWord?.meaning[language],
      language,
    });
    return { ...answer, articleId: story.id, articleVersionId: version.slug };
  }),

  /** Every comparison is there from the start: our stories come with their links. */
  segmentComparison: forMembers.app.article.segmentComparison.handler(({ input, context }) =>
    compareSegment(context, input),
  ),
  generateSegmentComparison: forMembers.app.article.generateSegmentComparison.handler(({ input, context }) =>
    compareSegment(context, input),
  ),

  /** An exercise keeps its first answer, so that sending a quiz twice gives the same verdicts. */
  submitQuiz: forMembers.app.article.submitQuiz.handler(
    async ({ input, context: { database, content, caller } }) => {
      const { today: day } = await readClock(database, caller.id, input);
      const found = findVersion(content, input.articleVersionId);
      const { version } = found;
      const answers = input.answers.map(({ exerciseId, selectedOptionId }) => {
        const exercise = version.exercises.find(({ id }) => id === exerciseId);
        if (!exercise?.options.some(({ id }) => id === selectedOptionId)) {
          throw new ORPCError('BAD_REQUEST', {
            message: 'This quiz has changed. Please open the article again.',
          });
        }
        const isCorrect = selectedOptionId === exercise.correctOptionId;
        return { userId: caller.id, exerciseId, versionId: version.slug, selectedOptionId, isCorrect, day };
      });
      return database.transaction().execute(async (transaction) => {
        await transaction
          .insertInto('quizAttempt')
          .values(answers)
          .onConflict((conflict) => conflict.doNothing())
          .execute();
        const kept = await transaction
          .selectFrom('quizAttempt')
          .selectAll()
          .where('userId', '=', caller.id)
          .where('versionId', '=', version.slug)
          .execute();
        const isDone = version.exercises.every(({ id }) => kept.some(({ exerciseId }) => exerciseId === id));
        await markArticle(transaction, caller.id, found, day, isDone ? 'quiz' : undefined);
        const attempts: QuizAttempt[] = answers.flatMap(({ exerciseId }) =>
          kept
            .filter((attempt) => attempt.exerciseId === exerciseId)
            .map((attempt) => ({ exerciseId, ...toVerdict(version, attempt) })),
        );
        return { attempts };
      });
    },
  ),
};

/** What a learner chose; null for everybody else. */
async function readReadingLevel(database: Database, userId: string | undefined): Promise<JlptLevel | null> {
  const user = userId && database.selectFrom('user').select('articleReadingLevel').where('id', '=', userId);
  return user ? ((await user.executeTakeFirst())?.articleReadingLevel ?? null) : null;
}

/** How many learners have read each story. */
async function countReaders(database: Database): Promise<Map<string, number>> {
  const counts = await database
    .selectFrom('articleMark')
    .select(({ fn }) => ['storyId', fn.count<number>('userId').distinct().as('readers')])
    .where('readOn', 'is not', null)
    .groupBy('storyId')
    .execute();
  return new Map(counts.map(({ storyId, readers }) => [storyId, readers]));
}
