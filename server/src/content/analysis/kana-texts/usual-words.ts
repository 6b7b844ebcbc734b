import { isKanaOnly, JLPT_LEVELS, potentialOf, toHiragana } from '@wendle/common';
import { type ExplainedWord, readExplainedWords, readOtherWords } from '../../../dictionary/explained-words';
import { type ListedWord, readWordList } from '../../../dictionary/word-list';
import { orderOf } from '../../../words/learning-order';

/** A word that learners may write in kana. */
export interface UsualWord {
  /** As people write it: いる is 居る to nobody. */
  written: string;
  /** In hiragana. */
  sound: string;
  /** Counted in levels; within a level, what beginners learn first is easier. */
  hardness: number;
  /** JMdict's marks for the part of speech. */
  tags: string;
}

/** What learners are taught, what people only write in kana, and all longer common words. */
export async function readUsualWords(): Promise<UsualWord[]> {
  const [explained, others, listed, orders] = await Promise.all([
    readExplainedWords(),
    readOtherWords(),
    readWordList(),
    Promise.all(JLPT_LEVELS.map(orderOf)),
  ]);
  const hardnessOf = ({ written, level }: ExplainedWord): number => {
    const place = JLPT_LEVELS.indexOf(level ?? 'N2');
    const order = orders[place];
    return place + (order ? (order.get(written) ?? order.size) / (order.size + 1) : 0.5);
  };
  const spell = findUsualSpellings(listed);
  const tags = new Map(listed.flatMap((word) => word.forms.map((form) => [form, word.tags])));
  const toUsual = ({ written, reading }: ExplainedWord, hardness: number): UsualWord => ({
    written: spell(written, reading),
    sound: toHiragana(reading),
    hardness,
    tags: tags.get(written) ?? '',
  });
  const taught = explained.map((word) => toUsual(word, hardnessOf(word)));
  const everyday = others
    // かちました is won, and no カツ.
    .filter((word) => (isKanaOnly(word.written) ? !isKatakana(word.written) : isNounInKana(word)))
    .map((word) => toUsual(word, isKanaOnly(word.written) ? 2 : 3))
    .filter(
      ({ written, tags }) => !/^(?:exp|int)/.test(tags) && (isKanaOnly(written) || !isInflecting(tags)),
    );
  const known = new Set(explained.map(({ written }) => written));
  const common = listed.flatMap(({ forms: [written], reading, band, tags }): UsualWord[] => {
    const isLong = reading.length > (band === null ? 4 : 3);
    // 寒さ says how 寒い it is.
    const isMeasure = known.has(written.replace(/さ$/, 'い'));
    return (isLong || isMeasure) &&
      !known.has(written) &&
      !isInflecting(tags) &&
      !/\b(?:exp|int)\b/.test(tags)
      ? [{ written, sound: toHiragana(reading), hardness: JLPT_LEVELS.length, tags }]
      : [];
  });
  return [...taught, ...taught.flatMap(toAble), ...everyday, ...common].filter(
    ({ written, hardness }) => !isNeverInKana(written) && (!isKatakana(written) || hardness < 2),
  );
}

/** とうふ is tofu; but ぞうに goes to an elephant, and numbers have sounds of their own. */
const isNounInKana = ({ written, reading, tags }: ExplainedWord): boolean =>
  reading.length > 2 &&
  !/[にで]$/.test(reading) &&
  !/^[一二三四五六七八九十百何]/.test(written) &&
  !/^(?:exp(?! adv)|int)/.test(tags) &&
  !isInflecting(tags);

export const isInflecting = (tags: string): boolean => /\b(?:v\d|vk|vs-|adj-i)/.test(tags);

function findUsualSpellings(listed: readonly ListedWord[]): (written: string, reading: string) => string {
  const keyOf = (written: string, reading: string) => `${written} ${toHiragana(reading)}`;
  const inKana = new Set(
    listed.flatMap(({ forms, rareForms, reading }) =>
      isKanaOnly(forms[0]) ? [...forms, ...rareForms].map((form) => keyOf(form, reading)) : [],
    ),
  );
  return (written, reading) =>
    inKana.has(keyOf(written, reading)) || written === '良い' ? reading : written;
}

/** What one can do with everyday verbs: つかえる is 使える, and seldom 仕える. */
function toAble({ written, sound, hardness, tags }: UsualWord): UsualWord[] {
  if (!/\bv5/.test(tags) || hardness >= 3) return [];
  const able = { written: potentialOf(written), sound: potentialOf(sound) };
  return [{ ...able, hardness: hardness + 2.5, tags: 'v1' }];
}

/** Their sounds are nearly always something else: 家で, 人で, 行く, お, どう, ふたり, いったん, ようやく, いただき, 食べすぎて, 買いたい. */
const isNeverInKana = (written: string) =>
  /^(?:家出|人手|幾|緒|同|堂|婦|一端|要約|頂|食べ過ぎ|飲み過ぎ|お座り|解体|衰退|死に体|賛|機内|支給|干物)$/.test(
    written,
  );

const isKatakana = (text: string) => /^[ァ-ー]+$/.test(text);
