import type {
  AchievementId,
  JlptLevel,
  LevelChangeSource,
  PrimaryLanguageCode,
  VocabularyReviewBatchSize,
  VocabularyReviewMode,
  VocabularySessionKind,
} from '@wendle/common';
import type { AiJobStatus, ReviewOutcome } from '@wendle/common/contract';
import type { ColumnType, Generated } from 'kysely';
import type { ToolName } from '../ai-tools/tool-work';

/** The file holds 0 and 1. */
type Flag = ColumnType<number, boolean, boolean>;
/** The file gives back another type than it takes. */
type Bytes = ColumnType<ArrayBuffer | null, Buffer | null, Buffer | null>;
type DefaultFlag = ColumnType<number, boolean | undefined, boolean>;

export interface Tables {
  secret: { name: string; value: string };
  user: UserTable;
  session: SessionTable;
  account: AccountTable;
  verification: { identifier: string; value: string; expiresAt: string };
  levelChange: LevelChangeTable;
  mail: MailTable;
  articleMark: ArticleMarkTable;
  readingTime: { userId: string; day: string; versionId: string; seconds: number };
  readingSummary: ReadingSummaryTable;
  /** Where a learner was before, and the day that the way from there left out, if any. */
  earlierTimeZone: { userId: string; until: string; timeZone: string; lostDay: string | null };
  /** A day on which a version was read without an account, be it once more. */
  guestReadingDay: { userId: string; versionId: string; day: string };
  quizAttempt: QuizAttemptTable;
  savedArticle: { id: string; userId: string; storyId: string; savedAt: string };
  word: WordTable;
  wordReview: WordReviewTable;
  reviewRound: ReviewRoundTable;
  reviewQuestion: ReviewQuestionTable;
  /** A finished typing practice, as the app sent it. */
  typingRun: { id: string; userId: string; run: string; savedAt: string };
  toolJob: ToolJobTable;
  /** What a tool's job says aloud; it goes with the job. */
  toolSound: { jobId: string; file: Uint8Array };
  lookup: { userId: string; text: string; lookedUpAt: string };
  /** What a learner has earned, by the learner's own day; null when nobody knows it. */
  achievement: { userId: string; id: AchievementId; unlockedOn: string | null };
  todayTasks: { userId: string; day: string; tasks: string };
  todayEvent: { id: Generated<number>; userId: string; day: string; name: string; event: string };
  /** Guests' reads have no user, and each of them counts. */
  blogRead: { id: Generated<number>; slug: string; userId: string | null; day: string };
  /** What a device registered for reminders; it goes with the session that sent it. */
  pushToken: { token: string; userId: string; sessionId: string; registration: string; registeredAt: string };
  /** The PDF is null while it is being made; only those of the latest day are kept. */
  handout: { id: string; userId: string; day: string; pdf: Bytes };
  feedback: { id: Generated<number>; userId: string; feedback: string; createdAt: string };
  errorReport: { id: Generated<number>; report: string; receivedAt: string };
  analyticsEvent: { id: Generated<number>; name: string; event: string; receivedAt: string };
}

export interface UserTable {
  id: string;
  name: string;
  email: string;
  emailVerified: Flag;
  /** An uploaded picture's path, or the whole address of any other. */
  image: string | null;
  createdAt: string;
  updatedAt: string;
  isAnonymous: DefaultFlag;
  role: string | null;
  bio: string | null;
  primaryLanguage: Generated<PrimaryLanguageCode>;
  articleReadingLevel: JlptLevel | null;
  /** What the level test found last, and when. */
  assessedJlptLevel: JlptLevel | null;
  assessedAt: string | null;
  articleRecommendLevel: DefaultFlag;
  articleUnreadOnly: DefaultFlag;
  highlightBookmarkedVocabulary: DefaultFlag;
  articleAudioSpeakerId: string | null;
  readerFontId: string | null;
  goalArticles: Generated<number>;
  goalClearReviews: DefaultFlag;
  /** As the app told it last; null until it does. */
  timeZone: string | null;
  reviewBatchSize: Generated<VocabularyReviewBatchSize>;
  reviewMode: Generated<VocabularyReviewMode>;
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
  source: LevelChangeSource;
  changedAt: string;
}

/** What a learner has done with a version of a story, by the learner's own days. */
export interface ArticleMarkTable {
  userId: string;
  versionId: string;
  storyId: string;
  lastAt: string;
  readOn: string | null;
  audioOn: string | null;
  quizOn: string | null;
  finishedOn: string | null;
}

export interface ReadingSummaryTable {
  id: Generated<number>;
  userId: string;
  versionId: string;
  day: string;
  activeSeconds: number;
  progressRatio: number;
  reachedEnd: Flag;
  lookupCount: number;
  distinctLookups: number;
}

export interface QuizAttemptTable {
  userId: string;
  exerciseId: string;
  versionId: string;
  selectedOptionId: string;
  isCorrect: Flag;
  day: string;
}

/** What a learner has of a word; each text once. */
export interface WordTable {
  id: string;
  userId: string;
  text: string;
  reading: string;
  readingSource: string | null;
  definition: string;
  contextDefinition: string;
  /** Of the definitions. */
  language: PrimaryLanguageCode | null;
  audioUrl: string | null;
  vocabularyId: string | null;
  articleVersionId: string | null;
  /** Null when it is not saved, or no longer. */
  savedAt: string | null;
  /** It was mastered as a saved word and then removed: whoever saves it anew may have forgotten it. */
  wasSaved: DefaultFlag;
  /** When it was first answered in a round; null while it is new. */
  learnedAt: string | null;
  /** It came from a list to learn, so that reviews ask for it though it isn't saved. */
  isFromList: DefaultFlag;
  /** 0 to 5; 5 is mastered. */
  memory: Generated<number>;
  /** Null while it is not, or no longer. One that was saved anew keeps it until it is answered. */
  masteredAt: string | null;
  /** The learner's own day; null when it never comes up again. */
  dueOn: string | null;
  /** A word that was just forgotten comes up again on the same day, after a while. */
  restsUntil: string | null;
  /** It went wrong in the last review or typing run. */
  isMistake: DefaultFlag;
}

/** An answer in a round, once for each time that the word was asked. */
export interface WordReviewTable {
  id: Generated<number>;
  userId: string;
  text: string;
  kind: VocabularySessionKind;
  outcome: ReviewOutcome;
  reviewedAt: string;
}

export interface ReviewRoundTable {
  id: string;
  userId: string;
  kind: VocabularySessionKind;
  startedAt: string;
  /** When its last question was answered. */
  finishedAt: string | null;
}

export interface ReviewQuestionTable {
  id: string;
  roundId: string;
  position: number;
  /** What the learner will have of the word once it is answered. */
  word: string;
  /** As the app gets it. */
  question: string;
  correctOptionId: string;
  /** A list of the options that were tried. */
  wrongOptionIds: Generated<string>;
  /** Null while the question is open. */
  outcome: ReviewOutcome | null;
}

/** What a learner asked of a tool, and what came of it. */
export interface ToolJobTable {
  id: string;
  userId: string;
  tool: ToolName;
  /** The app's own id of the request, so that one sent twice has one effect. */
  requestId: string;
  input: string;
  status: AiJobStatus;
  output: string | null;
  errorCode: string | null;
  createdAt: string;
  /** Nothing of it is left but that it was run, which counts for its day. */
  isDeleted: DefaultFlag;
}

export interface MailTable {
  id: Generated<number>;
  /** Whose account it is about; it goes with the account. */
  userId: string | null;
  kind: 'sign-in-code' | 'password-code' | 'email-change';
  recipient: string;
  subject: string;
  text: string;
  /** The code or link that the text holds. */
  secret: string;
  createdAt: string;
}
