import { type StoredJapaneseToken, toHiragana } from '@wendle/common';
import { findRareWord } from '../../dictionary/rare-words';
import { PERSON } from './compounds';
import type { KnownReadings } from './known-words';
import { lemmaOf, textOf } from './words';

/**
 * People are called like things: マイク is a microphone, 林 a wood and さくら a cherry tree. What is said of them tells:
 * 私はマイクです, 名前は健です, 林と申します, 友だちのリンに会いました.
 */
export function readNames(
  tokens: readonly StoredJapaneseToken[],
  known: KnownReadings,
): StoredJapaneseToken[] {
  const named: StoredJapaneseToken[] = [];
  for (let index = 0; index < tokens.length; ) {
    const length = lengthOfName(tokens, index);
    const parts = tokens.slice(index, index + Math.max(length, 1));
    const isPerson = length > 0 && isNamed(parts, index, tokens, known);
    named.push(...parts.map((token) => (isPerson ? toPerson(token) : toThing(token, known))));
    index += parts.length;
  }
  return named;
}

/** ジョン・スミス and マリア ガルシア are called by two words. */
function lengthOfName(tokens: readonly StoredJapaneseToken[], start: number): number {
  if (!canBeName(tokens[start])) return 0;
  const isForeign = (token: StoredJapaneseToken | undefined) =>
    canBeName(token) && FOREIGN.test(token?.surface ?? '');
  let end = start + 1;
  while (
    isForeign(tokens[end - 1]) &&
    /^[・＝=\s]$/.test(tokens[end]?.surface ?? '') &&
    isForeign(tokens[end + 1])
  )
    end += 2;
  return end - start;
}

/** The analyser hears ドン and ジーン, too. */
const canBeName = (token: StoredJapaneseToken | undefined): boolean =>
  token?.pos === '名詞'
    ? !/^(?:数|接尾|代名詞|非自立)$/.test(token.posDetail?.[0] ?? '')
    : token?.pos === '副詞' && FOREIGN.test(token.surface);

const FOREIGN = /^[ァ-ヺー・＝]+$/;

function isNamed(
  parts: readonly StoredJapaneseToken[],
  index: number,
  tokens: readonly StoredJapaneseToken[],
  known: KnownReadings,
): boolean {
  const isForeign = parts.every(({ surface }) => FOREIGN.test(surface) || /^\s$/.test(surface));
  const isAlso = parts.some((token) => isNameAlso(token));
  const isName = isAlso || parts.every((token) => isUnknown(token, known));
  // マイクさん is a person, but ママさん a mother.
  const isLikely =
    isName || isPersonal(parts[0]) || (isForeign && !parts.some(({ surface }) => known.listed.has(surface)));
  if (!isLikely) return false;
  const end = index + parts.length;
  const next = tokens[end];
  const after = textOf(tokens.slice(end, end + 12)).replace(/[ \u3000]/g, '');
  if (isPersonal(next) || /^(?:さん|くん|ちゃん|さま)/.test(after) || PERSON.test(after)) return true;
  if (!isName) return false;
  const before = textOf(tokens.slice(Math.max(index - 12, 0), index)).replace(/[ \u3000]/g, '');
  // Who borrows 友だちのペン has no friend of that name.
  const isThing = parts.every(({ surface }) => known.taught.has(surface));
  const isFramed = FRAMES.some(
    (frame) => (frame.before?.test(before) ?? true) && frame.after.test(after) && !(frame.isLoose && isThing),
  );
  return isFramed && (isAlso || parts.every(({ surface }) => !findRareWord(surface)));
}

const isPersonal = (token: StoredJapaneseToken | undefined): boolean => token?.posDetail?.[1] === '人名';

const BEGIN = '(?:^|[、。！!？?\\n「])';
const RELATIVES =
  '友だち|友達|ともだち|友人|兄|姉|弟|妹|息子|娘|妻|夫|同僚|恋人|彼氏|彼女|先輩|後輩|いとこ|(?:クラス|ルーム|チーム)メ[ーイ]ト';
/** What may stand between somebody's name and the end of the sentence that gives it. */
const IS = '^(?:です|でした|でございます|だ(?:よ|ね|$|[。！])|[。！]|$)';
const CALLED = '^(?:と|って)(?:い[いう]|言[いう])(?:ます|、|。|$)';
const GREETED =
  '(?:(?:はじめ|初め)まして|こんにちは|こんばんは|おはよう(?:ございます)?|もしもし|どうも|皆さん|みなさん|紹介します)[、。！!\\n]*';
const ME = `${BEGIN}(?:(?:あの|ええと|はい|いえ)、)?(?:私|わたし|わたくし|僕|ぼく|ボク|俺|おれ|あたし)[はも、]`;
const PETS = '犬|猫|いぬ|ねこ|ペット';
const OTHERS = `(?:こちら|[こそあ]の(?:人|方|子)|彼|彼女|${PETS}|${RELATIVES})[はが]`;
const NAME = `(?:${BEGIN}|(?:私|わたし|僕|ぼく|俺|彼|彼女|人|方|子|先生|父|母|${PETS}|${RELATIVES})の)お?(?:名前|なまえ)[はが、]`;

/** People study, come and are some years old; one meets them, and talks to them. */
const IS_PERSON = '[^、。はを]*(?:学生|先生|人|友だち|友達|ともだち|医者|員|師|歳|才)(?:です|だ|で|じゃ|$)';
const DOES =
  '(?:[^、。はをが]{1,8}(?:[へに]|から))?(?:来|言|話|笑|泣|帰|くれ)|[^、。は]{1,10}(?:を(?:食べ|飲|勉強)|に(?:起き|住)|で(?:働|勉強))|毎[日朝晩週](?:走|働|勉強)|[^、。はを]{1,10}が(?:上手|じょうず|下手|得意|大?好き|すき)';
const WITH_PERSON = [
  'に(?:[^、。に]{1,8}を)?(?:会|電話|聞|手紙|メール|あげ|もら|貸|かし|借|渡|送|見せ|教え)',
  'と(?:会|話|遊|結婚|一緒|いっしょ|けんか)|から(?:もら|電話|手紙|メール)',
].join('|');

/** One goes to places with friends, and buys ペンとノート. */
const WITH_FRIEND = /^と[^、。とを]{1,8}(?:[にへで](?:行|い[きっ]|出かけ|遊|会|泳)|を(?:見|食べ|飲|作|し))/;

interface Frame {
  before?: RegExp;
  after: RegExp;
  /** A thing may stand there as well, and is what learners mean by their first words. */
  isLoose?: boolean;
}

/** Where names stand. */
const FRAMES: readonly Frame[] = [
  { after: /^(?:と|って)(?:申|もうし|呼[んばびぶ]|よ(?:んで|ばれ|びます))/ },
  { before: new RegExp(`(?:${GREETED}|${ME}|${OTHERS}|${NAME})$`), after: new RegExp(`${IS}|${CALLED}`) },
  { before: new RegExp(`(?:^|[。！\\n]|(?:${PETS})は)$`), after: new RegExp(CALLED) },
  { before: new RegExp(`(?:${BEGIN}|昨日|明日|先週)$`), after: WITH_FRIEND, isLoose: true },
  { before: /(?:はい|いいえ|元気(?:ですか)?)[、。！？?]$/, after: new RegExp(IS), isLoose: true },
  { after: /^の(?:お?誕生日|お[母父兄姉]さん)/ },
  {
    before: /(?:年生|学生|社員|[人部]|キャプテン|リーダー|担当|出身)の$|から(?:来|き)た$/,
    after: new RegExp(IS),
    isLoose: true,
  },
  {
    before: new RegExp(`(?:${BEGIN}|今日|昨日|明日|先週|(?:${RELATIVES})の?)$`),
    after: new RegExp(`^(?:と[ァ-ヺー]+)?(?:[はもが](?:${IS_PERSON}|${DOES})|${WITH_PERSON})`),
  },
  { before: new RegExp(`(?:${RELATIVES})の$`), after: /^(?:[はがもとに、]|です)/, isLoose: true },
  {
    before: /(?:^|[。！\n])$/,
    after: /^[、！](?:元気|おはよう|ありがとう|ごめん|久しぶり|お?誕生日|待って)/,
  },
  { before: /(?:^|\n)$/, after: /^(?:より|へ)(?:$|\n)/ },
];

/**
 * Nobody explains it: グエン. Who writes ウナギ means 鰻, and 私はミラノです and 私はソニーです say where from. The analyser
 * takes 石田 and ハンナ for firms.
 */
const isUnknown = (
  { surface, posDetail: [detail, kind] = [] }: StoredJapaneseToken,
  known: KnownReadings,
): boolean =>
  (FOREIGN.test(surface)
    ? kind !== '地域' && !FIRMS.test(surface)
    : detail === '固有名詞' && surface.length === 2) &&
  ![known.taught, known.others, known.listed].some((words) => words.has(surface)) &&
  !known.taughtSounds.has(toHiragana(surface));

const FIRMS =
  /^(?:ソニー|トヨタ|ホンダ|ニッサン|マツダ|カシオ|キヤノン|ニコン|パナソニック|ヤマハ|ダイソー|ニトリ|ローソン|マイクロソフト)$/;

const isNameAlso = (token: StoredJapaneseToken): boolean =>
  PEOPLE.has(token.surface) || PEOPLE.has(lemmaOf(token));

/** Names of people that are words besides. */
const PEOPLE = new Set(
  [
    'アイ アイリス アオイ アナ アミール アミン アリ アンジェリカ ウィリー ウォン ウッド エマ オスカー ガイ ガク カイ カール カーン キャロル キン クリスタル クレイ クロ ケイ ケン ココ コウ コール',
    'サクラ サマー サム サラ サリー サン シタ シン ジェム ジーン ジム ジャスミン ジャック ジュリー ジョイ ジョン ジン スカイ ソウ ソフィア ソラ ステラ セス ソル ソン',
    'タン ダン チェ チップ チャック チョウ チン ディアナ デイジー ティ テーラー トム トロイ ドラ ドン ニック ニン ノエル',
    'バイオレット ハイ ハル ハンター パット ヒル ビクター ビクトリア ビル ビン フアン フィル フェイス フォード フォン フランク フン プリンス ペニー ベラ ベル ペン ホープ ホウ ボブ ポーター ポチ ポール',
    'マーク マイ マイク マクシム マックス マット マヤ マリ マリア マリン ミケ ミラー ムハンマド メリー モモ',
    'ライ ラッセル ラム ラリー ラン リード リサ リム リン ルイス ルビー レイ レックス ローズ ロッド ロブ ワット ワン',
    // Of Japan and its neighbours.
    '愛 葵 朴 張 王 金 関 健 堀 辻 谷 原 林 森 翼 光 誠 蓮 さくら もも あおい さとう',
  ]
    .join(' ')
    .split(' '),
);

const SOUNDS = new Map([
  ['金', 'きむ'],
  ['朴', 'ぱく'],
  ['翔', 'しょう'],
  ['蓮', 'れん'],
]);

function toPerson(token: StoredJapaneseToken): StoredJapaneseToken {
  const { surface, start, reading, pos } = token;
  if (pos === '記号') return token;
  const posDetail = isPersonal(token) ? token.posDetail : ['固有名詞', '人名', '一般'];
  return { surface, start, reading: SOUNDS.get(surface) ?? reading, pos: '名詞', posDetail };
}

/** The analyser takes アリ for a person and 石川 for a family wherever they stand. */
function toThing(token: StoredJapaneseToken, { listed, others }: KnownReadings): StoredJapaneseToken {
  const { surface } = token;
  return isPersonal(token) &&
    (listed.has(surface) || others.has(surface)) &&
    token.posDetail?.[0] === '固有名詞'
    ? { ...token, posDetail: ['一般'] }
    : token;
}
