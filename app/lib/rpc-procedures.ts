/** Groups of public content that change together. */
type ResourceTag =
  'article-list' | 'vocabulary-top-characters' | 'vocabulary-public' | 'blog' | 'vocabulary-topics';

interface PublicProcedure {
  tag?: ResourceTag;
}

export const APP_GET_PROCEDURES: ReadonlySet<string> = new Set([
  'app/vocabulary/search',
  'app/vocabulary/searchMeaning',
  'app/article/detail',
  'app/today/get',
  'app/today/nextArticles',
  'app/today/goal',
  'app/vocabulary/recentLookups',
  'app/vocabulary/topics/savedWords',
  'app/learning/history',
  'app/learning/weekly',
  'app/learning/review/getSettings',
  'app/learning/review/questions',
  'app/learning/vocabulary/overview',
  'app/bookmark/listArticles',
  'app/achievements/list',
  'app/user/getSessions',
  'app/user/getLinkedAccounts',
  'app/jlptTest/status',
  'app/article/segmentComparison',
]);

export const PUBLIC_CACHED_PROCEDURES: ReadonlyMap<string, PublicProcedure> = new Map([
  ...tagged('article-list', [
    'app/article/list',
    'app/article/publishedLevels',
    'app/article/publishedCounts',
    'app/article/story',
    'app/article/resolveSlug',
    'app/seo/articleListingCoverage',
    'app/vocabulary/listingWords',
  ]),
  ...tagged('vocabulary-top-characters', ['app/vocabulary/topCharacters']),
  ...tagged('vocabulary-public', [
    'app/vocabulary/levelList',
    'app/vocabulary/levelWords',
    'app/vocabulary/levelKanji',
    'app/vocabulary/levelCounts',
    'app/kana/detail',
  ]),
  ...tagged('blog', [
    'app/blog/list',
    'app/blog/page',
    'app/blog/home',
    'app/blog/related',
    'app/blog/bySlugs',
  ]),
  ...tagged('vocabulary-topics', [
    'app/vocabulary/topics/list',
    'app/vocabulary/topics/detail',
    'app/vocabulary/topics/forWord',
    'app/vocabulary/images/forWords',
  ]),
]);

export const PUBLIC_READ_ONLY_PROCEDURES: ReadonlyMap<string, PublicProcedure> = new Map([
  ...PUBLIC_CACHED_PROCEDURES,
  ...tagged(undefined, [
    'app/typing/deck',
    'app/audioGenerator/voices',
    'app/vocabulary/detailExtras',
    'app/vocabulary/random',
    'app/article/audioWaveform',
    'app/search/overview',
    'app/search/section',
    'app/blog/search',
    'app/blog/forArticle',
    'app/article/related',
    'app/mobile/config',
    'app/release/android',
    'app/mobile/vocabularyArticles',
  ]),
]);

/** Sent by POST, and yet these only read. */
const READING_POST_PROCEDURES: ReadonlySet<string> = new Set([
  'app/article/lookup',
  'app/audioGenerator/access',
  'app/audioGenerator/detail',
  'app/audioGenerator/history',
  'app/audioGenerator/status',
  'app/bookmark/listVocabulary',
  'app/learning/sidebar',
  'app/sentenceBuilder/access',
  'app/sentenceBuilder/detail',
  'app/sentenceBuilder/history',
  'app/speech/status',
  'app/translationComparison/access',
  'app/translationComparison/detail',
  'app/translationComparison/history',
  'app/typing/recent',
  'app/user/getProfile',
  'app/vocabulary/daily',
  'app/vocabulary/detail',
  'app/vocabulary/examples',
  'app/vocabulary/lemmas',
  'app/vocabulary/lookup',
  'app/vocabulary/relations',
]);

/** What a guest's anonymous account may call. */
export const GUEST_PROCEDURES: ReadonlySet<string> = new Set([
  'app/article/lookup',
  'app/speech/ensure',
  'app/article/detail',
  'app/article/ensureAudio',
  'app/article/audioWaveform',
  'app/article/submitQuiz',
  'app/article/segmentComparison',
  'app/article/generateSegmentComparison',
  'app/furigana/translate',
  'app/mobile/topicHandout/render',
  'app/sentenceBuilder/access',
  'app/sentenceBuilder/generate',
  'app/sentenceBuilder/detail',
  'app/sentenceBuilder/history',
  'app/sentenceBuilder/delete',
  'app/sentenceBuilder/speech',
  'app/audioGenerator/access',
  'app/audioGenerator/generate',
  'app/audioGenerator/status',
  'app/audioGenerator/detail',
  'app/audioGenerator/history',
  'app/audioGenerator/delete',
  'app/translationComparison/access',
  'app/translationComparison/generate',
  'app/translationComparison/detail',
  'app/translationComparison/history',
  'app/translationComparison/delete',
]);

export const rpcMethodFor = (procedure: string): 'GET' | 'POST' =>
  APP_GET_PROCEDURES.has(procedure) || PUBLIC_READ_ONLY_PROCEDURES.has(procedure) ? 'GET' : 'POST';

/** Whether a call neither makes nor changes anything, so that it can be given up and sent again. */
export const isReadOnlyProcedure = (procedure: string): boolean =>
  rpcMethodFor(procedure) === 'GET' || READING_POST_PROCEDURES.has(procedure);

export const getPublicReadOnlyProcedure = (procedure: string): PublicProcedure | undefined =>
  PUBLIC_READ_ONLY_PROCEDURES.get(procedure);

export const getPublicCachedProcedure = (procedure: string): PublicProcedure | undefined =>
  PUBLIC_CACHED_PROCEDURES.get(procedure);

export const guestAccessFor = (procedure: string): boolean => GUEST_PROCEDURES.has(procedure);

function tagged(tag: ResourceTag | undefined, procedures: string[]): [string, PublicProcedure][] {
  return procedures.map((procedure) => [procedure, tag ? { tag } : {}]);
}
