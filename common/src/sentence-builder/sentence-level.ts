import { JLPT_LEVELS, type JlptLevel } from '../levels/jlpt-levels';
import type { JapaneseWord } from '../tokens/japanese-words';
import { hasJapaneseLetter } from './check-sentence';
import type { SentenceLength } from './sentence-policy';

export interface GradedToken {
  readonly text: string;
  /** Null for a word of no list. */
  readonly jlptLevel?: JlptLevel | null;
  /** It counts for nothing, such as a picked word. */
  readonly exempt?: boolean;
}

/** Whether a text suits learners of a level: words one level harder are fair, and a few beyond that. */
export function assessSentenceLevel({
  level,
  length,
  tokens,
}: {
  level: JlptLevel;
  length: SentenceLength;
  tokens: readonly GradedToken[];
}): { outOfLevel: string[]; acceptable: boolean; ceiling: JlptLevel } {
  const ceiling = JLPT_LEVELS[JLPT_LEVELS.indexOf(level) + 1] ?? 'N1';
  const graded = tokens.filter((token) => !token.exempt);
  const beyond = graded.filter(
    ({ jlptLevel }) => !jlptLevel || JLPT_LEVELS.indexOf(jlptLevel) > JLPT_LEVELS.indexOf(ceiling),
  );
  const allowance = length === 'sentence' ? 1 : Math.min(2, Math.max(1, Math.floor(graded.length / 10)));
  return {
    outOfLevel: [...new Set(beyond.map((token) => token.text))],
    acceptable: beyond.length <= allowance,
    ceiling,
  };
}

const GRADED = ['名詞', '動詞', '形容詞', '副詞', '連体詞', '接続詞', '感動詞'];
const UNGRADED_DETAILS: Readonly<Record<string, readonly string[]>> = {
  名詞: ['数', '固有名詞', '接尾', '非自立', '特殊'],
  動詞: ['非自立', '接尾'],
  形容詞: ['非自立', '接尾'],
};

/** The form under which a word's level is looked up; undefined for names, numbers, particles and the like. */
export function gradedLemma({ surface, pos, lemma, tokens }: JapaneseWord): string | undefined {
  const [detail = ''] = tokens[0]?.posDetail ?? [];
  if (!tokens[0] || !hasJapaneseLetter(surface) || !GRADED.includes(pos)) return undefined;
  return UNGRADED_DETAILS[pos]?.includes(detail) ? undefined : lemma || surface;
}
