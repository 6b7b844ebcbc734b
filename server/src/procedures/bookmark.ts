import { randomUUID } from 'node:crypto';
import { ORPCError } from '@orpc/server';
import type { PrimaryLanguageCode } from '@wendle/common';
import type { SavedWord } from '@wendle/common/contract';
import { coverUrl, originalTitle } from '../articles/article-list';
import { versionOf } from '../articles/find-version';
import type { Dictionary } from '../dictionary/dictionary';
import { meaningOf } from '../dictionary/entry';
import { keepAchievements } from '../learning/achievements';
import { readClock } from '../learning/learner-clock';
import { readLanguage } from '../learning/learner-language';
import { readSavedPage, saveWords, unsaveWords } from '../words/learner-words';
import { findSaved, findSavedReading } from '../words/saved-word';
import { isMastered, type Word } from '../words/word';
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

  toggleVocabulary: forUsers.app.bookmark.toggleVocabulary.handler(
    async ({ input, context: { database, content, dictionary, caller } }) => {
      const word = {
        text: input.text,
        reading: input.reading,
        readingSource: input.readingSource,
        definition: input.definitionEn,
        contextDefinition: input.contextDefinitionEn,
        audioUrl: input.audioUrl,
        vocabularyId: input.sourceVocabularyId,
        articleVersionId: versionOf(content, input.articleVersionId ?? '')?.version.slug,
      };
      await keepAchievements({ database, content, dictionary }, caller.id);
      return database.transaction().execute(async (transaction) => {
        const removed = await unsaveWords(transaction, caller.id, [word.text]);
        if (removed.length > 0) return { bookmarked: false };
        // The app explains words in the learner's language.
        const language = await readLanguage(transaction, caller.id);
        const clock = await readClock(transaction, caller.id);
        await saveWords(transaction, caller.id, [{ ...word, language }], clock);
        return { bookmarked: true };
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
      const { words, total } = await readSavedPage({ database, dictionary }, caller.id, { limit, page });
      return {
        items: words.map((word) => toSavedWord(word, dictionary, language)),
        page,
        totalPages: Math.ceil(total / limit),
        total,
      };
    },
  ),
};

function toSavedWord(word: Word, dictionary: Dictionary, language: PrimaryLanguageCode): SavedWord {
  const entry = findSaved(dictionary, word);
  const known = entry && findSavedReading(entry, word);
  const meaning = known && meaningOf(known, language);
  // What was saved may be in a language that the learner no longer reads in, but it beats the English fallback.
  const isInLanguage = meaning?.language === language;
  return {
    id: word.id,
    text: word.text,
    reading: word.reading || known?.reading || '',
    definitionEn: (isInLanguage ? meaning.text : word.definition) || meaning?.text || '',
    contextDefinitionEn: word.contextDefinition,
    reviewStatus: !word.learnedAt ? 'new' : isMastered(word) ? 'mastered' : 'learning',
    memoryLevel: word.memory,
    ...(word.articleVersionId && { articleSlug: word.articleVersionId }),
    ...(word.audioUrl && { audioUrl: word.audioUrl }),
  };
}
