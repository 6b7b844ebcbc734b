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

export interface LinkedAccount {
  id: string;
  /** "credential" for e-mail and password. */
  providerId: string;
  accountId: string;
}

/** A device that is signed in; its token never leaves the server. */
export interface DeviceSession {
  id: string;
  isCurrent: boolean;
  userAgent?: string;
  ipAddress?: string;
  ipInfo?: { city?: string; region?: string; countryCode?: string };
  createdAt: string;
}
