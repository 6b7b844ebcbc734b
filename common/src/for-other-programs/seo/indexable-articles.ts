/*
 * Decides in which locales an article is complete enough to be indexed, and reports what is
 * missing in the others. One function works out the missing pieces for an article and a locale;
 * the indexable locales are those with no missing piece, and the gaps are those with at least one,
 * so the two answers follow the same rules. The gap report first derives the body locales from the
 * segments, whereas the indexable check expects them to be worked out already. A looser check
 * looks at title and description alone.
 */
import { PRIMARY_LANGUAGE_CODES, type PrimaryLanguageCode, SOURCE_LANGUAGE } from '../../languages';
import { isAdvancedExerciseType } from '../articles/exercise-types';
import { hasText, isPresent, type LocaleTexts } from './locale-texts';

export interface ArticleSeoRecord {
  readonly title?: LocaleTexts | null;
  readonly description?: LocaleTexts | null;
  /** The locales into which the whole body is translated. */
  readonly bodyLocales: readonly string[];
  readonly exercises: readonly {
    readonly type: string;
    readonly prompt?: LocaleTexts | null;
    readonly options: readonly { readonly text?: LocaleTexts | null }[];
  }[];
}

/**
 * A segment without text in a locale keeps the whole body from counting as translated into it.
 */
type ArticleSegments = readonly { readonly text?: LocaleTexts | null }[];

/** What an article lacks before it can be indexed in a locale. */
export interface ArticleSeoLocaleGap {
  readonly locale: PrimaryLanguageCode;
  readonly missing: readonly ArticleSeoPiece[];
}

type ArticleSeoPiece = 'title' | 'description' | 'body' | 'quiz';

/** The locales in which article pages may be indexed. */
export const ARTICLE_SEO_LOCALES = PRIMARY_LANGUAGE_CODES;

/**
 * Keeps the order of the given locales. A locale outside ARTICLE_SEO_LOCALES is left out even when
 * the article is complete in it.
 */
export function getIndexableArticleLocales<Locale extends string>(
  article: ArticleSeoRecord,
  locales: readonly Locale[],
): Locale[] {
  return locales.filter(
    (locale) =>
      (ARTICLE_SEO_LOCALES as readonly string[]).includes(locale) &&
      missingPieces(article, locale).length === 0,
  );
}

/** With `titlesPending` a missing title counts as coming: the Japanese one stands in for it. */
export function getArticleSeoLocaleGaps(
  { segments, ...article }: Omit<ArticleSeoRecord, 'bodyLocales'> & { readonly segments: ArticleSegments },
  { titlesPending = false }: { readonly titlesPending?: boolean } = {},
): ArticleSeoLocaleGap[] {
  // The filled titles live in this record alone; the caller's article is not changed. The body
  // locales are computed for the same locales that are mapped below, so no locale is judged
  // without them.
  const record: ArticleSeoRecord = {
    ...article,
    title: titlesPending ? fillTitles(article.title ?? {}) : article.title,
    bodyLocales: getArticleBodyTranslationLocales(segments, ARTICLE_SEO_LOCALES),
  };
  // Complete locales are dropped, so an empty result means that nothing is missing in any of the
  // locales.
  return ARTICLE_SEO_LOCALES.map((locale) => ({ locale, missing: missingPieces(record, locale) })).filter(
    ({ missing }) => missing.length > 0,
  );
}

/**
 * Asks less than getIndexableArticleLocales: body, quiz and ARTICLE_SEO_LOCALES play no part, so a
 * locale can be listed here and still have gaps.
 */
export function getLocalizedArticleLocales<Locale extends string>(
  article: Pick<ArticleSeoRecord, 'title' | 'description'>,
  locales: readonly Locale[],
): Locale[] {
  return locales.filter((locale) => hasText(article.title, locale) && !lacksDescription(article, locale));
}

export function getArticleBodyTranslationLocales<Locale extends string>(
  segments: ArticleSegments,
  locales: readonly Locale[],
): Locale[] {
  // Without this check an article with no segments would count as translated everywhere, because
  // every() is true for an empty list.
  if (segments.length === 0) return [];
  return locales.filter((locale) => segments.every(({ text }) => hasText(text, locale)));
}

/**
 * English is a special case twice over: its body is never reported as missing, and neither is its
 * description, since that is asked for only where an English one exists. In English just the title
 * and the quiz can be missing.
 */
function missingPieces(article: ArticleSeoRecord, locale: string): ArticleSeoPiece[] {
  // The Record type makes the compiler demand an entry for each kind of piece.
  const missing: Record<ArticleSeoPiece, boolean> = {
    title: !hasText(article.title, locale),
    description: lacksDescription(article, locale),
    body: locale !== 'en' && !article.bodyLocales.includes(locale),
    quiz: !isQuizTranslated(article, locale),
  };
  return PIECES.filter((piece) => missing[piece]);
}

/**
 * Sets the order in which missing pieces are reported. A new kind of piece must be added here too:
 * the compiler does not ask for it, and the filter above would never report it.
 */
const PIECES = ['title', 'description', 'body', 'quiz'] as const;

/** An article without an English description needs none. */
function lacksDescription({ description }: Pick<ArticleSeoRecord, 'description'>, locale: string): boolean {
  return hasText(description, 'en') && !hasText(description, locale);
}

/** Advanced questions never hold an article back. */
function isQuizTranslated({ exercises }: ArticleSeoRecord, locale: string): boolean {
  // An article with no exercises, or with advanced ones only, passes, because every() is true for
  // an empty list. A question without options needs just its prompt.
  return exercises
    .filter(({ type }) => !isAdvancedExerciseType(type))
    .every(
      ({ prompt, options }) => hasText(prompt, locale) && options.every(({ text }) => hasText(text, locale)),
    );
}

/**
 * Gives each locale its own title if it has one and the fallback otherwise. With titles in the
 * source language and English, a third locale gets the source title; with English alone it gets
 * the English one; with neither the fallback is undefined.
 */
function fillTitles(titles: LocaleTexts): LocaleTexts {
  const fallback = [titles[SOURCE_LANGUAGE], titles.en].find(isPresent);
  return Object.fromEntries(
    ARTICLE_SEO_LOCALES.map((locale) => [locale, hasText(titles, locale) ? titles[locale] : fallback]),
  );
}
