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
  `
  CREATE TABLE errorReport (id INTEGER PRIMARY KEY, report TEXT NOT NULL, receivedAt TEXT NOT NULL);
  CREATE TABLE analyticsEvent (
    id INTEGER PRIMARY KEY,
    name TEXT NOT NULL,
    event TEXT NOT NULL,
    receivedAt TEXT NOT NULL
  );

  CREATE TABLE articleMark (
    userId TEXT NOT NULL REFERENCES user (id) ON DELETE CASCADE,
    versionId TEXT NOT NULL,
    storyId TEXT NOT NULL,
    lastAt TEXT NOT NULL,
    readOn TEXT,
    audioOn TEXT,
    quizOn TEXT,
    finishedOn TEXT,
    PRIMARY KEY (userId, versionId)
  );
  CREATE INDEX articleMarkByStory ON articleMark (storyId);
  CREATE TABLE readingTime (
    userId TEXT NOT NULL REFERENCES user (id) ON DELETE CASCADE,
    day TEXT NOT NULL,
    versionId TEXT NOT NULL,
    seconds INTEGER NOT NULL,
    PRIMARY KEY (userId, day, versionId)
  );
  CREATE TABLE readingSummary (
    id INTEGER PRIMARY KEY,
    userId TEXT NOT NULL REFERENCES user (id) ON DELETE CASCADE,
    versionId TEXT NOT NULL,
    day TEXT NOT NULL,
    activeSeconds INTEGER NOT NULL,
    progressRatio REAL NOT NULL,
    reachedEnd INTEGER NOT NULL,
    lookupCount INTEGER NOT NULL,
    distinctLookups INTEGER NOT NULL
  );
  CREATE INDEX readingSummaryByUser ON readingSummary (userId, versionId);
  CREATE TABLE quizAttempt (
    userId TEXT NOT NULL REFERENCES user (id) ON DELETE CASCADE,
    exerciseId TEXT NOT NULL,
    versionId TEXT NOT NULL,
    selectedOptionId TEXT NOT NULL,
    isCorrect INTEGER NOT NULL,
    day TEXT NOT NULL,
    PRIMARY KEY (userId, exerciseId)
  );
  CREATE TABLE savedArticle (
    id TEXT PRIMARY KEY,
    userId TEXT NOT NULL REFERENCES user (id) ON DELETE CASCADE,
    storyId TEXT NOT NULL,
    savedAt TEXT NOT NULL,
    UNIQUE (userId, storyId)
  );

  CREATE TABLE word (
    id TEXT PRIMARY KEY,
    userId TEXT NOT NULL REFERENCES user (id) ON DELETE CASCADE,
    text TEXT NOT NULL,
    reading TEXT NOT NULL,
    readingSource TEXT,
    definition TEXT NOT NULL,
    contextDefinition TEXT NOT NULL,
    audioUrl TEXT,
    vocabularyId TEXT,
    articleVersionId TEXT,
    savedAt TEXT,
    learnedAt TEXT,
    memory INTEGER NOT NULL DEFAULT 0,
    dueAt TEXT,
    isMistake INTEGER NOT NULL DEFAULT 0,
    UNIQUE (userId, text)
  );
  CREATE INDEX wordByDueTime ON word (userId, dueAt);
  CREATE TABLE wordReview (
    id INTEGER PRIMARY KEY,
    userId TEXT NOT NULL REFERENCES user (id) ON DELETE CASCADE,
    text TEXT NOT NULL,
    outcome TEXT NOT NULL,
    reviewedAt TEXT NOT NULL
  );
  CREATE INDEX wordReviewByUser ON wordReview (userId, reviewedAt);
  CREATE TABLE lookup (
    userId TEXT NOT NULL REFERENCES user (id) ON DELETE CASCADE,
    text TEXT NOT NULL,
    lookedUpAt TEXT NOT NULL,
    PRIMARY KEY (userId, text)
  );
  `,
  `
  CREATE TABLE todayTasks (
    userId TEXT NOT NULL REFERENCES user (id) ON DELETE CASCADE,
    day TEXT NOT NULL,
    tasks TEXT NOT NULL,
    PRIMARY KEY (userId, day)
  );
  CREATE TABLE todayEvent (
    id INTEGER PRIMARY KEY,
    userId TEXT NOT NULL REFERENCES user (id) ON DELETE CASCADE,
    day TEXT NOT NULL,
    name TEXT NOT NULL,
    event TEXT NOT NULL
  );
  CREATE INDEX todayEventByUser ON todayEvent (userId, name, day);
  `,
  `
  CREATE TABLE blogRead (
    id INTEGER PRIMARY KEY,
    slug TEXT NOT NULL,
    userId TEXT REFERENCES user (id) ON DELETE SET NULL,
    day TEXT NOT NULL,
    UNIQUE (slug, userId, day)
  );
  `,
  `
  CREATE TABLE pushToken (
    token TEXT PRIMARY KEY,
    userId TEXT NOT NULL REFERENCES user (id) ON DELETE CASCADE,
    sessionId TEXT NOT NULL REFERENCES session (id) ON DELETE CASCADE,
    registration TEXT NOT NULL,
    registeredAt TEXT NOT NULL
  );
  CREATE TABLE feedback (
    id INTEGER PRIMARY KEY,
    userId TEXT NOT NULL REFERENCES user (id) ON DELETE CASCADE,
    feedback TEXT NOT NULL,
    createdAt TEXT NOT NULL
  );
  `,
  `
  ALTER TABLE user ADD COLUMN timeZone TEXT;
  ALTER TABLE user ADD COLUMN reviewBatchSize INTEGER NOT NULL DEFAULT 10;
  ALTER TABLE user ADD COLUMN reviewMode TEXT NOT NULL DEFAULT 'choice';

  ALTER TABLE word ADD COLUMN language TEXT;
  ALTER TABLE word ADD COLUMN isFromList INTEGER NOT NULL DEFAULT 0;
  ALTER TABLE word ADD COLUMN dueOn TEXT;
  ALTER TABLE word ADD COLUMN restsUntil TEXT;
  UPDATE word SET dueOn = substr(dueAt, 1, 10);
  DROP INDEX wordByDueTime;
  ALTER TABLE word DROP COLUMN dueAt;
  `,
  `
  ALTER TABLE wordReview ADD COLUMN kind TEXT NOT NULL DEFAULT 'review';
  CREATE TABLE reviewRound (
    id TEXT PRIMARY KEY,
    userId TEXT NOT NULL REFERENCES user (id) ON DELETE CASCADE,
    kind TEXT NOT NULL,
    startedAt TEXT NOT NULL
  );
  CREATE INDEX reviewRoundByUser ON reviewRound (userId);
  CREATE TABLE reviewQuestion (
    id TEXT PRIMARY KEY,
    roundId TEXT NOT NULL REFERENCES reviewRound (id) ON DELETE CASCADE,
    position INTEGER NOT NULL,
    word TEXT NOT NULL,
    question TEXT NOT NULL,
    correctOptionId TEXT NOT NULL,
    wrongOptionIds TEXT NOT NULL DEFAULT '[]',
    outcome TEXT
  );
  CREATE INDEX reviewQuestionByRound ON reviewQuestion (roundId, position);

  CREATE TABLE typingRun (
    id TEXT PRIMARY KEY,
    userId TEXT NOT NULL REFERENCES user (id) ON DELETE CASCADE,
    run TEXT NOT NULL,
    savedAt TEXT NOT NULL
  );
  CREATE INDEX typingRunByUser ON typingRun (userId, savedAt);
  `,
  `
  CREATE TABLE toolJob (
    id TEXT PRIMARY KEY,
    userId TEXT NOT NULL REFERENCES user (id) ON DELETE CASCADE,
    tool TEXT NOT NULL,
    requestId TEXT NOT NULL,
    input TEXT NOT NULL,
    status TEXT NOT NULL,
    output TEXT,
    errorCode TEXT,
    createdAt TEXT NOT NULL,
    isDeleted INTEGER NOT NULL DEFAULT 0,
    UNIQUE (userId, tool, requestId)
  );
  CREATE INDEX toolJobByUser ON toolJob (userId, tool, createdAt);
  CREATE TABLE toolSound (
    jobId TEXT PRIMARY KEY REFERENCES toolJob (id) ON DELETE CASCADE,
    file BLOB NOT NULL
  );
  `,
  `
  ALTER TABLE word ADD COLUMN masteredAt TEXT;
  UPDATE word SET masteredAt = (
    SELECT max(reviewedAt) FROM wordReview WHERE wordReview.userId = word.userId AND wordReview.text = word.text
  ) WHERE memory = 5;
  ALTER TABLE user ADD COLUMN assessedAt TEXT;
  ALTER TABLE reviewRound ADD COLUMN finishedAt TEXT;
  UPDATE reviewRound SET finishedAt = startedAt WHERE id NOT IN (
    SELECT roundId FROM reviewQuestion WHERE outcome IS NULL
  );
  `,
  `
  CREATE TABLE handout (
    id TEXT PRIMARY KEY,
    userId TEXT NOT NULL REFERENCES user (id) ON DELETE CASCADE,
    day TEXT NOT NULL,
    pdf BLOB
  );
  CREATE INDEX handoutByUser ON handout (userId);
  `,
  `
  ALTER TABLE mail ADD COLUMN userId TEXT REFERENCES user (id) ON DELETE CASCADE;
  UPDATE mail SET userId = (SELECT id FROM user WHERE email = recipient);
  DELETE FROM mail WHERE userId IS NULL;
  CREATE INDEX mailByUser ON mail (userId);
  UPDATE user SET image = substr(image, instr(image, '/uploads/')) WHERE image LIKE '%/uploads/' || id || '/%';
  `,
  `
  CREATE TABLE achievement (
    userId TEXT NOT NULL REFERENCES user (id) ON DELETE CASCADE,
    id TEXT NOT NULL,
    unlockedOn TEXT,
    PRIMARY KEY (userId, id)
  );
  `,
  `
  ALTER TABLE word ADD COLUMN wasSaved INTEGER NOT NULL DEFAULT 0;
  `,
  `
  CREATE TABLE guestReadingDay (
    userId TEXT NOT NULL REFERENCES user (id) ON DELETE CASCADE,
    versionId TEXT NOT NULL,
    day TEXT NOT NULL,
    PRIMARY KEY (userId, versionId, day)
  );
  `,
  `
  CREATE TABLE earlierTimeZone (
    userId TEXT NOT NULL REFERENCES user (id) ON DELETE CASCADE,
    until TEXT NOT NULL,
    timeZone TEXT NOT NULL,
    lostDay TEXT,
    PRIMARY KEY (userId, until)
  );
  `,
];
