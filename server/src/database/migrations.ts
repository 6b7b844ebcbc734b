/**
 * The steps that build the tables, oldest first. Each runs once and as a whole. One that has been released is
 * never edited: a change is a new step at the end.
 */
export const MIGRATIONS: readonly string[] = [
  `
  CREATE TABLE secret (name TEXT PRIMARY KEY, value TEXT NOT NULL);

  CREATE TABLE user (
    id TEXT PRIMARY KEY,
    name TEXT NOT NULL,
    email TEXT NOT NULL UNIQUE,
    emailVerified INTEGER NOT NULL,
    image TEXT,
    createdAt TEXT NOT NULL,
    updatedAt TEXT NOT NULL,
    isAnonymous INTEGER NOT NULL DEFAULT 0,
    role TEXT,
    bio TEXT,
    primaryLanguage TEXT NOT NULL DEFAULT 'en',
    articleReadingLevel TEXT,
    assessedJlptLevel TEXT,
    articleRecommendLevel INTEGER NOT NULL DEFAULT 0,
    articleUnreadOnly INTEGER NOT NULL DEFAULT 0,
    highlightBookmarkedVocabulary INTEGER NOT NULL DEFAULT 1,
    articleAudioSpeakerId TEXT,
    readerFontId TEXT,
    goalArticles INTEGER NOT NULL DEFAULT 1,
    goalClearReviews INTEGER NOT NULL DEFAULT 1
  );
  CREATE TABLE session (
    id TEXT PRIMARY KEY,
    expiresAt TEXT NOT NULL,
    token TEXT NOT NULL UNIQUE,
    createdAt TEXT NOT NULL,
    updatedAt TEXT NOT NULL,
    ipAddress TEXT,
    userAgent TEXT,
    userId TEXT NOT NULL REFERENCES user (id) ON DELETE CASCADE
  );
  CREATE INDEX sessionByUser ON session (userId);
  CREATE TABLE account (
    id TEXT PRIMARY KEY,
    accountId TEXT NOT NULL,
    providerId TEXT NOT NULL,
    userId TEXT NOT NULL REFERENCES user (id) ON DELETE CASCADE,
    accessToken TEXT,
    refreshToken TEXT,
    idToken TEXT,
    accessTokenExpiresAt TEXT,
    refreshTokenExpiresAt TEXT,
    scope TEXT,
    password TEXT,
    createdAt TEXT NOT NULL,
    updatedAt TEXT NOT NULL
  );
  CREATE INDEX accountByUser ON account (userId);
  CREATE TABLE verification (
    id TEXT PRIMARY KEY,
    identifier TEXT NOT NULL,
    value TEXT NOT NULL,
    expiresAt TEXT NOT NULL,
    createdAt TEXT NOT NULL,
    updatedAt TEXT NOT NULL
  );
  CREATE INDEX verificationByIdentifier ON verification (identifier);

  CREATE TABLE levelChange (
    id INTEGER PRIMARY KEY,
    userId TEXT NOT NULL REFERENCES user (id) ON DELETE CASCADE,
    fromLevel TEXT,
    toLevel TEXT,
    source TEXT NOT NULL,
    changedAt TEXT NOT NULL
  );
  CREATE INDEX levelChangeByUser ON levelChange (userId, id);

  CREATE TABLE mail (
    id INTEGER PRIMARY KEY,
    kind TEXT NOT NULL,
    recipient TEXT NOT NULL,
    subject TEXT NOT NULL,
    text TEXT NOT NULL,
    secret TEXT NOT NULL,
    createdAt TEXT NOT NULL
  );
  CREATE INDEX mailByRecipient ON mail (recipient, createdAt);
  `,
];
