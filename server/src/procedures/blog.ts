import { ORPCError } from '@orpc/server';
import {
  BLOG_SOURCE_LOCALE,
  type BlogLocale,
  getBlogVocabularyTerms,
  isContentLanguage,
  normalizeBlogSearchText,
} from '@wendle/common';
import type { BlogPage, BlogPostSummary } from '@wendle/common/contract';
import type { Content } from '../content/load-content';
import type { Post, PostText } from '../content/post';
import type { Database } from '../database/open-database';
import { serverDay } from '../learning/local-day';
import { pictureUrl } from '../media/pictures';
import { VIDEO_PATH } from '../media/videos';
import { forAnyone } from './implement';

const PAGE_SIZE = 12;
const RELATED_POSTS = 3;

export const blog = {
  list: forAnyone.app.blog.list.handler(async ({ input, context: { database, content, origin } }) => {
    const { locale, page, category } = input;
    const query = normalizeBlogSearchText(input.query);
    const found = postsIn(content, locale).filter(
      ({ post, text }) =>
        text.searchText.includes(query) && (!category || post.categories.includes(category)),
    );
    const summarize = await createSummary(database, origin);
    const start = (page - 1) * PAGE_SIZE;
    const entries = found.slice(start, start + PAGE_SIZE).map(summarize);
    return { entries, page, pageSize: PAGE_SIZE, total: found.length };
  }),

  page: forAnyone.app.blog.page.handler(async ({ input, context }): Promise<BlogPage | null> => {
    const { database, content, origin } = context;
    const posts = postsIn(content, input.locale);
    const place = posts.findIndex(({ post }) => post.slug === input.slug);
    const found = posts[place];
    if (!found) return null;

    const summarize = await createSummary(database, origin);
    const { post, text } = found;
    const others = posts.filter((other) => other !== found);
    const collection = others.filter((other) => other.post.categories[0] === post.categories[0]);
    const related = others.filter((other) => !collection.includes(other)).slice(0, RELATED_POSTS);
    const [newer, older] = [posts[place - 1], posts[place + 1]];
    return {
      post: {
        ...summarize(found),
        body: withAddresses(text.body, origin),
        relatedVocabulary: post.words,
        questions: text.questions,
      },
      navigation: {
        previous: older ? summarize(older) : null,
        next: newer ? summarize(newer) : null,
        related: related.map(summarize),
      },
      collection: collection.map(summarize),
    };
  }),

  recordRead: forAnyone.app.blog.recordRead.handler(
    async ({ input, context: { database, content, caller } }) => {
      if (!content.posts.some(({ slug }) => slug === input.slug)) throw new ORPCError('NOT_FOUND');
      const userId = caller && !caller.isGuest ? caller.id : null;
      const { numInsertedOrUpdatedRows } = await database
        .insertInto('blogRead')
        .values({ slug: input.slug, userId, day: serverDay() })
        .onConflict((conflict) => conflict.doNothing())
        .executeTakeFirst();
      const readCount = (await countReads(database)).get(input.slug) ?? 0;
      return { recorded: numInsertedOrUpdatedRows === 1n, readCount };
    },
  ),

  /** Posts that teach a word. */
  related: forAnyone.app.blog.related.handler(({ input, context: { content } }) =>
    postsIn(content, input.locale)
      .filter(({ post, text }) =>
        [...post.words, ...getBlogVocabularyTerms(text.body)].includes(input.vocabulary),
      )
      .map(({ post, text }) => ({ slug: post.slug, title: text.title })),
  ),
};

interface LocalPost {
  post: Post;
  text: PostText;
  /** Of the text. */
  locale: BlogLocale;
}

/** For a language that is still being written, English stands in. */
function postsIn({ posts }: Content, locale: BlogLocale): LocalPost[] {
  return posts.flatMap((post) => {
    const written = post.texts[locale] || isContentLanguage(locale) ? locale : BLOG_SOURCE_LOCALE;
    const text = post.texts[written];
    return text ? [{ post, text, locale: written }] : [];
  });
}

async function createSummary(database: Database, origin: string) {
  const readCounts = await countReads(database);
  return ({ post, text, locale }: LocalPost): BlogPostSummary => ({
    slug: post.slug,
    title: text.title,
    description: text.description,
    draft: false,
    categories: post.categories,
    locale,
    publishedAt: post.publishedOn,
    readCount: readCounts.get(post.slug) ?? 0,
    readingTimeMinutes: text.readingTimeMinutes,
    coverImage: pictureUrl(origin, 'pictures', post.cover),
  });
}

async function countReads(database: Database): Promise<Map<string, number>> {
  const counts = await database
    .selectFrom('blogRead')
    .select(({ fn }) => ['slug', fn.countAll<number>().as('reads')])
    .groupBy('slug')
    .execute();
  return new Map(counts.map(({ slug, reads }) => [slug, reads]));
}

/** Posts name their pictures and videos by object path, and the caller needs whole addresses. */
function withAddresses(body: PostText['body'], origin: string): PostText['body'] {
  const addressOf = (object: string) => {
    if (object === '' || URL.canParse(object)) return object;
    return object.endsWith('.mp4')
      ? `${origin}${VIDEO_PATH}/${object}`
      : pictureUrl(origin, 'pictures', object);
  };
  return JSON.parse(JSON.stringify(body), (key, value) =>
    key === 'src' || key === 'poster' ? addressOf(value) : value,
  );
}
