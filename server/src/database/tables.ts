import type { JlptLevel, PrimaryLanguageCode } from '@wendle/common';
import type { ColumnType, Generated } from 'kysely';

/** The file holds 0 and 1. */
type Flag = ColumnType<number, boolean, boolean>;
type DefaultFlag = ColumnType<number, boolean | undefined, boolean>;

export interface Tables {
  secret: { name: string; value: string };
  user: UserTable;
  session: SessionTable;
  account: AccountTable;
  verification: { identifier: string; value: string; expiresAt: string };
  levelChange: LevelChangeTable;
  mail: MailTable;
}

export interface UserTable {
  id: string;
  name: string;
  email: string;
  emailVerified: Flag;
  image: string | null;
  createdAt: string;
  updatedAt: string;
  isAnonymous: DefaultFlag;
  role: string | null;
  bio: string | null;
  primaryLanguage: Generated<PrimaryLanguageCode>;
  articleReadingLevel: JlptLevel | null;
  assessedJlptLevel: JlptLevel | null;
  articleRecommendLevel: DefaultFlag;
  articleUnreadOnly: DefaultFlag;
  highlightBookmarkedVocabulary: DefaultFlag;
  articleAudioSpeakerId: string | null;
  readerFontId: string | null;
  goalArticles: Generated<number>;
  goalClearReviews: DefaultFlag;
}

export interface SessionTable {
  id: string;
  expiresAt: string;
  token: string;
  createdAt: string;
  updatedAt: string;
  ipAddress: string | null;
  userAgent: string | null;
  userId: string;
}

export interface AccountTable {
  id: string;
  accountId: string;
  providerId: string;
  userId: string;
  password: string | null;
  createdAt: string;
}

export interface LevelChangeTable {
  id: Generated<number>;
  userId: string;
  fromLevel: JlptLevel | null;
  toLevel: JlptLevel | null;
  source: string;
  changedAt: string;
}

export interface MailTable {
  id: Generated<number>;
  kind: 'sign-in-code' | 'password-code' | 'email-change';
  recipient: string;
  subject: string;
  text: string;
  /** The code or link that the text holds. */
  secret: string;
  createdAt: string;
}
