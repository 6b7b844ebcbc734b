import { randomUUID } from 'node:crypto';
import { ORPCError } from '@orpc/server';
import type { PrimaryLanguageCode } from '@wendle/common';
import type { SavedWord } from '@wendle/common/contract';
import type { Selectable } from 'kysely';
import { coverUrl, originalTitle } from '../articles/article-list';
import { versionOf } from '../articles/find-version';
import type { WordTable } from '../database/tables';
import type { Dictionary } from '../dictionary/dictionary';
import { meaningOf } from '../dictionary/entry';
import { forUsers } from './implement';

export const bookmark = {
  toggleArticle: forUsers.app.bookmark.toggleArticle.handler(
    async ({ input, context: { database, content, caller } }) => {
      const storyId = input.articleId;
      if (!content.stories.some(({ id }) => id === storyId)) throw new ORPCError('NOT_FOUND');
      return database.transaction().execute(async (transaction) => {
        const { numDeletedRows } = await transaction
          .deleteFrom('savedArticle')
          .where('userId', '=', caller.id)
          .where('storyId', '=', storyId)
          .executeTakeFirst();
        if (numDeletedRows > 0n) return { bookmarked: false };
        const savedAt = new Date().toISOString();
        await transaction
          .insertInto('savedArticle')
          .values({ id: randomUUID(), userId: caller.id, storyId, savedAt })
          .execute();
        return { bookmarked: true };
      });
    },
  ),

  /** A word that is saved no longer keeps what the learner has learned of it. */
  toggleVocabulary: forUsers.app.bookmark.toggleVocabulary.handler(
    async ({ input, context: { database, content, caller } }) => {
      const { text, reading, readingSource = null, definitionEn, contextDefinitionEn } = input;
      const saved = {
        reading,
        readingSource,
        definition: definitionEn,
        contextDefinition: contextDefinitionEn,
        audioUrl: input.audioUrl ?? null,
        vocabularyId: input.sourceVocabularyId ?? null,
        articleVersionId: versionOf(content, input.articleVersionId ?? '')?.version.slug ?? null,
        savedAt: new Date().toISOString(),
      };
      return database.transaction().execute(async (transaction) => {
        const word = await transaction
          .selectFrom('word')
          .select(['id', 'savedAt', 'learnedAt'])
          .where('userId', '=', caller.id)
          .where('text', '=', text)
          .executeTakeFirst();
        if (!word) {
          const id = randomUUID();
          await transaction
            .insertInto('word')
            .values({ id, userId: caller.id, text, ...saved, learnedAt: null, dueAt: saved.savedAt })
            .execute();
        } else if (!word.savedAt) {
          await transaction.updateTable('word').set(saved).where('id', '=', word.id).execute();
        } else if (word.learnedAt) {
          await transaction.updateTable('word').set({ savedAt: null }).where('id', '=', word.id).execute();
        } else {
          await transaction.deleteFrom('word').where('id', '=', word.id).execute();
        }
        return { bookmarked: !word?.savedAt };
      });
    },
  ),

  listArticles: forUsers.app.bookmark.listArticles.handler(
    async ({ input, context: { database, content, caller, origin } }) => {
      const { language = 'en', limit, page } = input;
      const saved = database.selectFrom('savedArticle').where('userId', '=', caller.id);
      const { total } = await saved
        .select(({ fn }) => fn.countAll<number>().as('total'))
        .executeTakeFirstOrThrow();
      const rows = await saved
        .selectAll()
        .orderBy('savedAt', 'desc')
        .orderBy('id')
        .limit(limit)
        .offset((page - 1) * limit)
        .execute();
      const { articleReadingLevel } = await database
        .selectFrom('user')
        .select('articleReadingLevel')
        .where('id', '=', caller.id)
        .executeTakeFirstOrThrow();
      const items = rows.map(({ id, storyId, savedAt }) => {
        const story = content.stories.find((candidate) => candidate.id === storyId);
        const version =
          story?.versions.find(({ jlptLevel }) => jlptLevel === articleReadingLevel) ?? story?.versions[0];
        const common = { id, articleId: storyId, createdAt: savedAt };
        // A story may leave the library; its place in the list shows that it did.
        if (!story || !version) return { ...common, titleJa: storyId, originalTitle: storyId };
        return {
          ...common,
          versionSlug: version.slug,
          titleJa: version.titleJa,
          originalTitle: originalTitle(story),
          titlePrimary: version.title[language],
          jlptLevel: version.jlptLevel,
          coverImageUrl: coverUrl(origin, story),
        };
      });
      return { items, totalPages: Math.ceil(total / limit) };
    },
  ),

  listVocabulary: forUsers.app.bookmark.listVocabulary.handler(
    async ({ input: { limit, page, language = 'en' }, context: { database, dictionary, caller } }) => {
      const saved = database
        .selectFrom('word')
        .where('userId', '=', caller.id)
        .where('savedAt', 'is not', null);
      const { total } = await saved
        .select(({ fn }) => fn.countAll<number>().as('total'))
        .executeTakeFirstOrThrow();
      const words = await saved
        .selectAll()
        .orderBy('savedAt', 'desc')
        .orderBy('id')
        .limit(limit)
        .offset((page - 1) * limit)
        .execute();
      return {
        items: words.map((word) => toSavedWord(word, dictionary, language)),
        page,
        totalPages: Math.ceil(total / limit),
        total,
      };
    },
  ),
};

function toSavedWord(
  word: Selectable<WordTable>,
  dictionary: Dictionary,
  language: PrimaryLanguageCode,
): SavedWord {
  const entry = dictionary.find(word.text);
  const meaning =
    entry && meaningOf(dictionary.readingOf(entry, word.reading) ?? entry.readings[0], language);
  // What was saved may be in a language that the learner no longer reads in, but it beats the English fallback.
  const isInLanguage = meaning?.language === language;
  return {
    id: word.id,
    text: word.text,
    reading: word.reading,
    definitionEn: (isInLanguage ? meaning.text : word.definition) || meaning?.text || '',
    contextDefinitionEn: word.contextDefinition,
    reviewStatus: !word.learnedAt ? 'new' : word.memory === 5 ? 'mastered' : 'learning',
    memoryLevel: word.memory,
    ...(word.articleVersionId && { articleSlug: word.articleVersionId }),
    ...(word.audioUrl && { audioUrl: word.audioUrl }),
  };
}
