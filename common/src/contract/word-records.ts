import type { Token } from './article-records';
import type { Language, Level, LocalizedTexts } from './primitives';

export interface VocabularyDetail {
  /** Empty when there is no stored entry. */
  id: string;
  written: string;
  reading: string;
  definitionEn: string;
  language: Language;
  entryType: 'kanji' | 'word' | 'expression';
  /** Only "jlpt_library" makes the level certain. */
  source: 'jlpt_library' | 'dictionary' | 'article' | 'lookup' | 'manual';
  jlptLevel: Level | null;
  partOfSpeech: string | null;
  frequencyRank: number | null;
  radical: string | null;
  strokeCount: number | null;
  grade: number | null;
  kanjiInfo: KanjiInfo | null;
  pronunciations: VocabularyPronunciation[];
  audioUrl: string | null;
  characterParts: CharacterPart[];
  related: Related;
  relatedArticles: VocabularyArticleMatch[];
  examples: VocabularyExample[];
  expressionOrigin: string | null;
  requiresAuth: boolean;
  isBookmarked: boolean;
}

export interface VocabularyPronunciation {
  reading: string;
  definitionEn: string;
  definitions: Partial<Record<Language, string[]>>;
  isDefault: boolean;
  /** Null without data, 0 for a flat accent. */
  pitchAccents: number[] | null;
  image: WordImage | null;
}

/** A kanji of a word. */
export interface CharacterPart {
  character: string;
  /** In this word. */
  reading: string;
  definitionEn: string;
  jlptLevel: Level | null;
  jlptLevelEstimated: boolean;
  /** False when it has no page of its own. */
  hasEntry: boolean;
  radical: string | null;
  strokeCount: number | null;
}

export interface KanjiInfo {
  meanings?: string[];
  meaningsZh?: string[];
  meaningsZhHant?: string[];
  meaningsKo?: string[];
  meaningsFr?: string[];
  meaningsEs?: string[];
  onReadings: string[];
  /** "-" where other kana attach, "." before okurigana. */
  kunReadings: string[];
  nanori: string[];
  radicalNumber: number | null;
}

export interface RelatedWord {
  written: string;
  reading: string;
  definitionEn: string;
  jlptLevel: Level | null;
  jlptLevelEstimated: boolean;
  variantReading?: string;
}

export interface Related {
  containingWords: RelatedWord[];
  sameJlptLevel: RelatedWord[];
  homophones: RelatedWord[];
  wordsByCharacter: { character: string; words: RelatedWord[] }[];
}

export interface VocabularyDetailExtras {
  related: Related;
  relatedArticles: VocabularyArticleMatch[];
}

export interface VocabularyArticleMatch {
  id: string;
  slug: string;
  titleJa: string;
  titlePrimary: string;
  coverImageUrl: string | null;
  jlptLevel: Level;
}

export interface VocabularyExample {
  id: string;
  textJa: string;
  tokens?: Token[];
  translationEn: string;
  /** The word's reading as used here. */
  reading?: string;
}

export interface WordImage {
  id: string;
  url: string;
  thumbUrl: string;
  alt: LocalizedTexts;
  depictionWord: string;
  depictionReading: string | null;
  depictionNote: LocalizedTexts | null;
  senseGloss: LocalizedTexts;
}

export interface SearchVocabularyHit {
  id: string | number;
  written: string;
  reading: string;
  variantReading?: string;
  definitionEn: string;
  jlptLevel?: Level;
  /** Not in the dictionary yet: its page prepares an entry. */
  candidate: boolean;
}

export interface Lookup {
  /** The text as asked for. */
  text: string;
  reading: string;
  readingSource: 'legacy' | 'generated' | 'context' | 'dictionary';
  definitionEn: string;
  contextDefinitionEn: string;
  audioUrl: string | null;
  sourceVocabularyId: string | null;
  isBookmarked: boolean;
  /** There is no definition yet, and one is written only for a user. */
  requiresAuth: boolean;
}

export interface SavedWord {
  /** Of the saving, not of the dictionary entry. */
  id: string;
  text: string;
  reading: string;
  definitionEn: string;
  contextDefinitionEn: string;
  reviewStatus?: 'new' | 'learning' | 'mastered';
  memoryLevel?: number;
  articleSlug?: string;
  audioUrl?: string;
}

export interface SavedWordPage {
  items: SavedWord[];
  page: number;
  totalPages: number;
  /** All saved words, whatever the page. */
  total: number;
}

export interface LemmaMatch {
  written: string;
  reading: string;
  definitionEn: string;
  /** Absent means the asked language. */
  definitionLanguage?: Language;
}

export interface DailyWord {
  id?: string;
  written?: string;
  text?: string;
  reading?: string;
  definitionEn?: string;
  definition?: string;
  jlptLevel?: Level;
  audioUrl?: string;
  articleId?: string;
  articleVersionId?: string;
  isBookmarked?: boolean;
}

export interface RandomWord {
  id: string;
  written: string;
  reading: string;
  definitionEn: string;
  audioUrl: string | null;
}

/** Words of the same and of the opposite meaning. */
export interface WordRelations {
  synonyms: RelatedWord[];
  antonyms: RelatedWord[];
}
