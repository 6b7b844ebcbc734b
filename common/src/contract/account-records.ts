import type { Language, Level } from './primitives';

export interface UserProfile {
  id: string;
  name: string;
  email: string;
  image: string | null;
  bio: string | null;
  primaryLanguage: Language;
  articleReadingLevel: Level | null;
  assessedJlptLevel: Level | null;
  articleRecommendLevel: boolean;
  articleUnreadOnly: boolean;
  highlightBookmarkedVocabulary: boolean;
  /** Null means the default voice. */
  articleAudioSpeakerId: string | null;
  hasCredential: boolean;
}
