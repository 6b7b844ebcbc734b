import type { JlptLevel } from '@wendle/common';
import type { Content } from '../content/load-content';
import type { Story } from '../content/story';
import { translate } from '../content/translations';
import type { ArticleMark } from '../learning/article-marks';
import type { Learner } from '../today/learner';

const NO_TEXT = translate(() => '');

/** Stories by the slugs of their versions, each of 100 words without a quiz; the first version names the story. */
export function makeContent(stories: readonly Partial<Record<JlptLevel, string>>[]): Content {
  return {
    posts: [],
    examples: [],
    topics: [],
    samples: [],
    links: new Map(),
    stories: stories.map((slugs): Story => {
      const versions = Object.entries(slugs).map(([level, slug]) => {
        const texts = { titleJa: slug, titleTokens: [], title: NO_TEXT, description: NO_TEXT };
        const parts = { segments: [], keyWords: [], exercises: [], kanjiLevels: {} };
        return {
          slug,
          jlptLevel: level as JlptLevel,
          estimatedMinutes: 2,
          wordCount: 100,
          ...texts,
          ...parts,
        };
      });
      return { id: versions[0]?.slug ?? '', cover: '', publishedOn: '2026-01-01', speakers: null, versions };
    }),
  };
}

export function readMarksOf(versionIds: readonly string[], day: string): Map<string, ArticleMark> {
  const mark = (versionId: string) => {
    const on = { readOn: day, audioOn: day, quizOn: day, finishedOn: day };
    return { userId: 'a', versionId, storyId: versionId, lastAt: day, ...on };
  };
  return new Map(versionIds.map((versionId) => [versionId, mark(versionId)]));
}

/** Someone at N5 who has done nothing yet. */
export const makeLearner = (rest: Partial<Learner> = {}): Learner => ({
  readingLevel: 'N5',
  assessedLevel: null,
  joinedOn: '2026-01-01',
  goal: { articles: 1, clearReviews: true },
  marks: new Map(),
  streakDays: new Set(),
  streak: { current: 0, checkedInToday: false },
  fillIns: new Set(),
  quizzes: [],
  visits: [],
  finishedToday: new Set(),
  words: {
    due: 0,
    dueFromEarlierDays: 0,
    reviewedToday: 0,
    learnedToday: 0,
    newByLevel: { N5: 9, N4: 9, N3: 9, N2: 9, N1: 9 },
  },
  levelChanges: [],
  dismissals: [],
  ...rest,
});
