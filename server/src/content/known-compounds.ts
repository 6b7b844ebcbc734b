import { type StoredJapaneseToken, toHiragana } from '@wendle/common';
import { readExplainedWords } from '../dictionary/explained-words';

/** Words that learners are taught as one, with their readings. */
export type TaughtWords = ReadonlyMap<string, readonly string[]>;

export async function readTaughtWords(): Promise<TaughtWords> {
  const words = new Map<string, string[]>();
  for (const { written, reading } of await readExplainedWords()) {
    words.set(written, [...(words.get(written) ?? []), toHiragana(reading)]);
  }
  return words;
}

const MOST_PARTS = 3;

/** The analyser cuts 映画館 into a film and a building, お弁当 into politeness and a lunch, and 高さ behind 高. */
export function joinCompounds(
  tokens: readonly StoredJapaneseToken[],
  taught: TaughtWords,
): StoredJapaneseToken[] {
  const joined: StoredJapaneseToken[] = [];
  for (let index = 0; index < tokens.length; ) {
    const found = findCompound(tokens.slice(index, index + MOST_PARTS), taught);
    const token = found?.word ?? tokens[index];
    if (token) joined.push(token);
    index += found?.length ?? 1;
  }
  return joined
    .map((token, index) => takeForNoun(token, joined[index + 1], joined[index + 2], taught))
    .map((token, index, all) => takeForWord(token, all[index - 1], all.slice(index + 1, index + 3), taught));
}

/** The longest first. */
function findCompound(
  tokens: readonly StoredJapaneseToken[],
  taught: TaughtWords,
): { word: StoredJapaneseToken; length: number } | null {
  for (let length = tokens.length; length > 1; length--) {
    const parts = tokens.slice(0, length);
    const [first] = parts;
    const surface = parts.map((part) => part.surface).join('');
    const reading = parts.map((part) => part.reading).join('');
    const readings = taught.get(surface);
    const read = readings?.includes(reading) ? reading : readings?.length === 1 ? readings[0] : undefined;
    const isMeasure = first?.pos === '形容詞' && parts[1]?.surface === 'さ';
    const isTaught = read !== undefined && (isMeasure || parts.every(canJoin));
    if (!first || !(isTaught || isOfCountry(parts))) continue;
    const word = { surface, start: first.start, reading: read ?? reading, pos: '名詞', posDetail: ['一般'] };
    return { word, length };
  }
  return null;
}

/** 中国語 and フランス人 are words for every country. */
const isOfCountry = ([country, word, ...others]: readonly StoredJapaneseToken[]) =>
  country?.posDetail?.[2] === '国' && /^(?:ご|じん)$/.test(word?.reading ?? '') && others.length === 0;

function canJoin({ pos, posDetail = [] }: StoredJapaneseToken, index: number): boolean {
  if (index === 0 && (pos === '接頭詞' || pos === '連体詞')) return true;
  return pos === '名詞' && !/^(数|固有名詞|非自立|代名詞|特殊)$/.test(posDetail[0] ?? '');
}

/** 引き出しに入れる is a drawer, and nothing that is pulled out; 遊びに行く is still to play. */
function takeForNoun(
  token: StoredJapaneseToken,
  next: StoredJapaneseToken | undefined,
  afterNext: StoredJapaneseToken | undefined,
  taught: TaughtWords,
): StoredJapaneseToken {
  const { surface, start, reading, pos, conjugationForm } = token;
  const isStem = pos === '動詞' && conjugationForm === '連用形' && taught.get(surface)?.includes(reading);
  const isCase = next?.pos === '助詞' && /^(格助詞|係助詞|連体化)$/.test(next.posDetail?.[0] ?? '');
  const isPurpose =
    next?.surface === 'に' &&
    /^(行く|来る|いく|くる|帰る|出かける)$/.test(afterNext?.lemma ?? afterNext?.surface ?? '');
  return isStem && isCase && !isPurpose
    ? { surface, start, reading, pos: '名詞', posDetail: ['一般'] }
    : token;
}

/** 出口 is an exit, 毎日 no newspaper, and 森 a forest, unless 森さん, 森先生 or 森と申します tells of a person. */
function takeForWord(
  token: StoredJapaneseToken,
  before: StoredJapaneseToken | undefined,
  after: readonly StoredJapaneseToken[],
  taught: TaughtWords,
): StoredJapaneseToken {
  const { surface, start, reading } = token;
  const readings = taught.get(surface);
  const isPerson =
    isName(before) || isName(after[0]) || PERSON.test(after.map((next) => next.surface).join(''));
  const isMistaken = isName(token) || token.posDetail?.[1] === '組織';
  if (!readings || !isMistaken || isPerson) return token;
  const read = readings.includes(reading) ? reading : (readings[0] ?? reading);
  return { surface, start, reading: read, pos: '名詞', posDetail: ['一般'] };
}

/** Also さん and its like, which stand behind names. */
const isName = (token: StoredJapaneseToken | undefined) => token?.posDetail?.[1] === '人名';

const PERSON = /^(?:先生|教授|先輩|君|氏|様|[社部課店]長|と申)/;
