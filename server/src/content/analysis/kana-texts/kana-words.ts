import { hasKanji, isKanaOnly, JLPT_LEVELS, toHiragana, toKatakana } from '@wendle/common';
import type { IpadicFeatures } from 'kuromoji';
import { characterReadings } from '../../../dictionary/character-readings';
import { parseNumber } from '../numbers';
import { type Analyser, type AnalyserWord, type FindWords, openAnalyserWords } from './analyser-words';
import {
  COUNTERS,
  listCounts,
  MONTHS,
  NUMBERS,
  type SpokenWord,
  toWords,
  VOICED_COUNTERS,
} from './counts-in-kana';
import { isInflecting, type UsualWord } from './usual-words';

/** A form of a word in its usual spelling, to be met by its sound. */
export interface KanaWord extends AnalyserWord {
  /** What counts, behind the number: 二匹 is one sound of two words. */
  counter?: IpadicFeatures;
}

export interface KanaWords {
  /** By sound, in hiragana; also as it is written half in kanji. */
  bySound: ReadonlyMap<string, readonly KanaWord[]>;
  /** The longest sound. */
  longest: number;
  /** The usual spelling of the word that sounds so; kana when it may be one of several. */
  spell(sound: string, kind: string): string;
  /** What a text means that is nothing but this sound. */
  findAlone(sound: string): IpadicFeatures | undefined;
  /** Whether the analyser takes what stands so for a name, or for old Japanese. */
  isRare(leftId: number): boolean;
}

export function collectKanaWords(analyser: Analyser, usual: readonly UsualWord[]): KanaWords {
  const find = openAnalyserWords(analyser);
  const models = findModels(find);
  const forms: KanaForm[] = [];
  const spellings = new Map<string, UsualWord[]>();
  for (const word of usual) {
    const found = findForms(find, word);
    const own = found.length > 0 ? found : likeOthers(find, models, word);
    forms.push(...own);
    const kinds = own.filter(({ features }) => features.surface_form === word.written).map(kindOfWord);
    for (const key of [word.sound, ...new Set(kinds.map((kind) => `${word.sound} ${kind}`))]) {
      const known = spellings.get(key);
      if (known) known.push(word);
      else spellings.set(key, [word]);
    }
  }

  const { noun, time, surname, place, country } = models;
  forms.push(
    ...ORIGINS.map((origin) => like(noun, origin, COST_OF_ORIGIN)),
    ...MONTHS.map((month) => like(time, month, COST_OF_COMPOUND)),
    // もりさん is a person, and もり a forest.
    ...SURNAMES.map((name) =>
      like(surname, name, COST_OF_SURNAME + (spellings.has(name.sound) ? COST_OF_SURNAME_ALIKE : 0)),
    ),
    ...PLACES.map((name) => like(place, name, COST_OF_PLACE)),
    ...COUNTRIES.map((name) => like(country, name, COST_OF_PLACE)),
  );
  forms.push(...countForms(models, forms));

  const rare = RARE.flatMap(find).filter(({ features: { pos_detail_1: detail, conjugated_type: type } }) =>
    /固有名詞|文語/.test(detail + type),
  );
  const rareIds = new Set(rare.map(({ leftId }) => leftId));
  const spell = (sound: string, key: string): string => easiest(spellings.get(key) ?? [])?.written ?? sound;
  const bySound = groupBySound(forms);
  for (const { written, sound } of usual.filter(({ hardness }) => hardness < JLPT_LEVELS.indexOf('N2'))) {
    const own = bySound.get(sound)?.filter(({ features }) => features.surface_form === written) ?? [];
    // 友だち is known as it stands.
    for (const spelled of halfInKana(written, sound).filter((text) => find(text).length === 0)) {
      bySound.set(spelled, [...(bySound.get(spelled) ?? []), ...own]);
    }
  }
  return {
    bySound,
    longest: Math.max(...Array.from(bySound.keys(), (sound) => sound.length)),
    spell: (sound, kind) => spell(sound, `${sound} ${kind}`),
    findAlone(sound) {
      if (!spellings.has(sound)) return undefined;
      const basic_form = spell(sound, sound);
      const own = find(basic_form).find(({ features }) => toHiragana(features.reading ?? '') === sound);
      return { ...(own ?? models.noun).features, basic_form };
    },
    isRare: (leftId) => rareIds.has(leftId),
  };
}

/** Children write those kanji of a word that they know: まい日, 学こう. */
function halfInKana(written: string, sound: string): string[] {
  const readings = characterReadings(written, sound);
  if (readings.size < 2) return [];
  const spellings = Array.from(written).reduce(
    (begun, character) =>
      begun.flatMap((text) => [text + character, text + (readings.get(character) ?? character)]),
    [''],
  );
  // した人 is no 他人.
  return spellings.filter(
    (text) => text !== written && hasKanji(text) && !/^[ぁ-ゖ]\p{Script=Han}/u.test(text),
  );
}

/** None where another word is nearly as easy. A single kana tells nothing, or what a particle does. */
function easiest(words: readonly UsualWord[]): UsualWord | undefined {
  const [word, ...others] = [...words].sort((a, b) => a.hardness - b.hardness);
  const other = others.find(({ written }) => written !== word?.written);
  const isClear = !word || !other || Math.floor(other.hardness) - Math.floor(word.hardness) > 1;
  return isClear || word.sound.length === 1 ? word : undefined;
}

interface KanaForm extends KanaWord {
  /** What makes it rarer to learners than to newspapers. */
  weight: number;
}

/** Words that others are like. */
function findModels(find: FindWords) {
  const model = (form: string, kind: string): AnalyserWord => {
    const found = find(form).find(({ features: { pos, pos_detail_1, pos_detail_2, pos_detail_3 } }) =>
      [pos, pos_detail_1, pos_detail_2, pos_detail_3].includes(kind),
    );
    if (!found) throw new Error(`The analyser doesn't know ${form} as ${kind}`);
    return found;
  };
  return {
    noun: model('学生', '一般'),
    time: model('今日', '副詞可能'),
    adverb: model('たまに', '一般'),
    phrase: model('ありがとう', '感動詞'),
    number: model('三', '数'),
    counter: model('本', '助数詞'),
    surname: model('田中', '姓'),
    place: model('東京', '地域'),
    country: model('中国', '国'),
  };
}

type Models = ReturnType<typeof findModels>;

const featuresLike = ({ features }: AnalyserWord, { written, sound }: SpokenWord): IpadicFeatures => ({
  ...features,
  surface_form: written,
  basic_form: written,
  reading: toKatakana(sound),
});

const like = (model: AnalyserWord, word: SpokenWord, cost: number): KanaForm => ({
  ...model,
  features: featuresLike(model, word),
  cost,
  weight: costOfSound(word.sound),
});

/** All forms of a word that the analyser knows by its usual spelling and sound. */
function findForms(find: FindWords, { written, sound, hardness }: UsualWord): KanaForm[] {
  const forms = formsOf(written)
    .flatMap(find)
    .filter(({ features }) => features.basic_form === written && canBeMeant(features));
  const isKnown = forms.some(
    ({ features }) => features.surface_form === written && toHiragana(features.reading ?? '') === sound,
  );
  if (!isKnown) return [];
  return forms.flatMap((form): KanaForm[] => {
    const { surface_form: surface, reading = '', conjugated_form: conjugation } = form.features;
    const spoken = toHiragana(reading);
    if (surface === written && spoken !== sound) return [];
    // What stands only before て and た is hardly anything else there.
    const gain = conjugation === '連用タ接続' ? 1500 : 0;
    return [{ ...form, weight: hardness * COST_OF_LEVEL + costOfSound(spoken) - gain }];
  });
}

function canBeMeant(features: IpadicFeatures): boolean {
  const { basic_form: base, reading = '', pos, pos_detail_1: detail, pos_detail_2: kind } = features;
  // Of the many short endings only these make words that kana leave open.
  const isEnding = detail === '接尾' && reading.length === 1 && !/[語屋時]/.test(base);
  // Numbers and what counts with them have sounds of their own.
  const isCount = /数/.test(detail + kind);
  const isOld = /^(?:体言接続特殊|未然特殊|文語|命令ｙｏ)/.test(features.conjugated_form);
  return !isEnding && !isCount && !isOld && detail !== '固有名詞' && !pos.startsWith('助');
}

/** A word that the analyser doesn't know, or not by that sound, stands where a word like it can. */
function likeOthers(
  find: FindWords,
  { noun, time, adverb, phrase }: Models,
  { written, sound, hardness, tags }: UsualWord,
): KanaForm[] {
  const isKnownInKana = isKanaOnly(written) && find(written).length > 0;
  if (isKnownInKana || isInflecting(tags) || parseNumber(written) !== null) return [];
  const isPhrase = /^(?:exp|int)/.test(tags);
  const isAdverb = written.endsWith('に') || (/^(?:exp )?adv\b/.test(tags) && !written.endsWith('て'));
  const model = written.endsWith('日') ? time : isAdverb ? adverb : isPhrase ? phrase : noun;
  return [like(model, { written, sound }, COST_OF_COMPOUND + hardness * COST_OF_LEVEL)];
}

function countForms({ number, counter }: Models, others: readonly KanaForm[]): KanaForm[] {
  // にほん is Japan before it is two bottles.
  const everyday = new Set(
    others.flatMap(({ features, weight }) => (weight < 1000 ? soundOf({ features }) : [])),
  );
  const counts = listCounts().map((count): KanaForm => {
    const sound = count.number.sound + count.counter.sound;
    return {
      features: featuresLike(number, count.number),
      counter: featuresLike(counter, count.counter),
      leftId: number.leftId,
      rightId: counter.rightId,
      cost: COST_OF_COUNT,
      weight: everyday.has(sound) ? COST_OF_COUNT_ALIKE : costOfSound(sound) - 300 * sound.length,
    };
  });
  return [
    ...NUMBERS.map((word) => like(number, word, COST_OF_NUMBER)),
    ...[...COUNTERS, ...VOICED_COUNTERS].map((word) => like(counter, word, counter.cost + 1000)),
    ...counts,
  ];
}

const soundOf = ({ features, counter }: Pick<KanaWord, 'features' | 'counter'>): string =>
  toHiragana(`${features.reading ?? ''}${counter?.reading ?? ''}`);

/** Of verbs that sound alike learners mean the easier one: かった is bought, though newspapers tell more of who won. */
function groupBySound(forms: readonly KanaForm[]): Map<string, KanaWord[]> {
  const verbs = new Map<string, KanaForm>();
  for (const form of forms) {
    if (form.features.pos !== '動詞') continue;
    const key = `${soundOf(form)} ${form.features.conjugated_form} ${form.features.pos_detail_1}`;
    const known = verbs.get(key) ?? form;
    const { cost, leftId, rightId } = form.cost < known.cost ? form : known;
    verbs.set(key, { ...(form.weight < known.weight ? form : known), cost, leftId, rightId });
  }
  const bySound = new Map<string, KanaWord[]>();
  const others = forms.filter(({ features }) => features.pos !== '動詞');
  for (const { weight, ...word } of [...verbs.values(), ...others]) {
    const sound = soundOf(word);
    const known = bySound.get(sound) ?? [];
    bySound.set(sound, known);
    known.push({ ...word, cost: word.cost + weight });
  }
  return bySound;
}

/** A word of the next level is so much rarer to learners. */
const COST_OF_LEVEL = 300;
const COST_OF_COMPOUND = 3500;
const COST_OF_SURNAME = 5000;
const COST_OF_SURNAME_ALIKE = 4000;
const COST_OF_PLACE = 3500;
const COST_OF_ORIGIN = 3000;
const COST_OF_NUMBER = 5000;
const COST_OF_COUNT = 3000;
const COST_OF_COUNT_ALIKE = 6000;

/** The shorter a word, the more often its sound is something else. */
const costOfSound = (reading: string): number => ({ 1: 3000, 2: 1000, 3: 500 })[reading.length] ?? 0;

/** What tells 変える from 帰る, whose forms sound different. */
export function kindOf({ pos, pos_detail_1: detail, conjugated_type: type }: IpadicFeatures): string {
  if (pos === '動詞') return type.slice(0, 2);
  return pos === '形容詞' || detail === '接尾' ? pos + detail : '';
}

const kindOfWord = ({ features }: AnalyserWord): string => kindOf(features);

/** The kana that a word ends in changes: 書く, 書き, 暑い, 暑かっ. */
const formsOf = (written: string): string[] => [
  written,
  ...(ENDINGS.get(written.slice(-1)) ?? []).map((ending) => written.slice(0, -1) + ending),
];

const ENDINGS = new Map([
  ['い', ['', 'く', 'かっ', 'かろ', 'けれ']],
  ...[
    'うわいえおっ',
    'くかきけこいっ',
    'ぐがぎげごい',
    'すさしせそ',
    'つたちてとっ',
    'ぬなにねのん',
    'ぶばびべぼん',
    'むまみめもん',
  ].map(([last = '', ...endings]): [string, string[]] => [last, endings]),
  ['る', ['', ...'らりれろよっん']],
]);

/** What people tell of themselves behind a month or a place: しがつうまれです. */
const ORIGINS = toWords('生まれ:うまれ 育ち:そだち');

/** Names that textbooks and learners tell of. */
const SURNAMES = toWords(
  '田中:たなか 山田:やまだ 鈴木:すずき 佐藤:さとう 高橋:たかはし 伊藤:いとう 渡辺:わたなべ 中村:なかむら 小林:こばやし 加藤:かとう 吉田:よしだ 山本:やまもと 木村:きむら 林:はやし 松本:まつもと 井上:いのうえ 清水:しみず 山口:やまぐち 石川:いしかわ 小川:おがわ 前田:まえだ 斎藤:さいとう 森:もり 池田:いけだ 橋本:はしもと 阿部:あべ 中島:なかじま 岡田:おかだ 長谷川:はせがわ 藤田:ふじた 後藤:ごとう 近藤:こんどう 村上:むらかみ 遠藤:えんどう 青木:あおき 坂本:さかもと 福田:ふくだ 太田:おおた 西村:にしむら 藤井:ふじい 岡本:おかもと 藤原:ふじわら 中川:なかがわ 原田:はらだ 松田:まつだ 竹内:たけうち 田村:たむら 中山:なかやま 和田:わだ 森田:もりた 上田:うえだ 柴田:しばた 酒井:さかい 横山:よこやま 宮崎:みやざき 宮本:みやもと 内田:うちだ 高木:たかぎ 今井:いまい 村田:むらた 本田:ほんだ',
);
const PLACES = toWords(
  '東京:とうきょう 京都:きょうと 大阪:おおさか 横浜:よこはま 名古屋:なごや 神戸:こうべ 福岡:ふくおか 札幌:さっぽろ 北海道:ほっかいどう 沖縄:おきなわ 広島:ひろしま 新宿:しんじゅく 渋谷:しぶや 富士山:ふじさん 銀座:ぎんざ 浅草:あさくさ',
);
const COUNTRIES = toWords('中国:ちゅうごく 韓国:かんこく 台湾:たいわん');

/** One of each kind of names and old endings that the analyser has. */
const RARE = ['田中', '太郎', '東京', '大和', 'ソニー', 'たり'];
