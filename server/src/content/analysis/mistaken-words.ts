import type { StoredJapaneseToken } from '@wendle/common';
import type { KnownReadings } from './known-words';
import {
  ADVERB,
  adjective,
  auxiliary,
  BEHIND_NAMES,
  CONJUNCTION,
  DEED,
  type Kind,
  NOUN,
  PHRASE,
  POLITE_PREFIX,
  PRONOUN,
  particle,
  placeWords,
  SUFFIX,
  TIME,
  textOf,
  verb,
  type Word,
  word,
} from './words';

/** Tells words as what they are that the analyser cuts, joins or takes for others of the same writing. */
export const correctMistakenWords = (
  tokens: readonly StoredJapaneseToken[],
  { taught }: KnownReadings,
): StoredJapaneseToken[] =>
  readPieces(joinGreetings(joinAlone(readPieces(tokens, CUT_ANEW), taught)), MISTAKEN).flatMap(readCompany);

const DO = word('し', verb('する', 'サ変・スル', '連用形'));
const GO = word('行く', verb('行く', '五段・カ行促音便', '基本形'), 'いく');
const OBJECT = word('を', particle('格助詞', '一般'));
const DONE = [word('やっ', verb('やる', '五段・ラ行', '連用タ接続')), word('て', particle('接続助詞'))];
const DOING = word('て', { ...verb('てる', '一段', '連用形'), posDetail: ['非自立'] });
const WAS = [
  word('た', auxiliary('た', '特殊・タ', '基本形')),
  word('ん', { pos: '名詞', posDetail: ['非自立', '一般'] }),
];
const COME = { ...verb('くる', 'カ変・クル', '連用形'), posDetail: ['非自立'] };
const WILL = word('う', auxiliary('う', '不変化型', '基本形'));
const POLITE = auxiliary('ます', '特殊・マス', '基本形');
const POLITELY = word('お', POLITE_PREFIX);
const SEEMING = word('そう', { pos: '名詞', posDetail: ['接尾', '助動詞語幹'], lemma: 'そうだ' });
const BAD = word('まず', adjective('まずい', 'ガル接続'));

function asked(deed: string, reading: string): Word[] {
  const seems = { pos: '名詞', posDetail: ['非自立', '助動詞語幹'] };
  return [word('よう', seems), word('ご', POLITE_PREFIX), word(deed, DEED, reading)];
}

/** What the analyser cuts in the wrong place, by its pieces. */
const CUT_ANEW = toPieces({
  'しま ー す': [DO, word('まーす', POLITE)],
  // なんとかなった came true for nobody.
  'なんと かなっ': [word('なんとか', ADVERB), word('なっ', verb('なる', '五段・ラ行', '連用タ接続'))],
  // 宿題をやってきました did it, and nobody came along.
  'を やってき': [OBJECT, ...DONE, word('き', COME)],
  'を やってくる': [OBJECT, ...DONE, word('くる', COME)],
  してん: [DO, word('てん', { ...verb('てる', '一段', '体言接続特殊'), posDetail: ['非自立'] })],
  // 待ってたんだけど did wait.
  'て たん': [DOING, ...WAS],
  'で たん': [word('で', { ...verb('でる', '一段', '連用形'), posDetail: ['非自立'] }), ...WAS],
  // Who says しなよ wants it done, and sells no goods.
  'しな よ': [DO, word('な', particle('終助詞')), word('よ', particle('終助詞'))],
  // 来そう and 熱そう tell how it looks.
  '来そ う': [word('来', verb('来る', 'カ変・来ル', '連用形'), 'き'), SEEMING],
  '熱そ う': [word('熱', adjective('熱い', 'ガル接続'), 'あつ'), SEEMING],
  'まず そう な': [BAD, SEEMING, word('な', auxiliary('だ', '特殊・ダ', '体言接続'))],
  大学前: [word('大学', NOUN, 'だいがく'), word('前', TIME, 'まえ')],
  お気: [POLITELY, word('気', NOUN, 'き')],
  // Who says 行く行く！ comes at once, and not someday.
  行く行く: [GO, GO],
  // ないようご注意ください has no terms, この先行き止まり no prospects, and 旅行どうだった no deed.
  'ようご 注意': asked('注意', 'ちゅうい'),
  'ようご 協力': asked('協力', 'きょうりょく'),
  'ようご 確認': asked('確認', 'かくにん'),
  '先行き 止まり': [word('先', NOUN, 'さき'), word('行き止まり', NOUN, 'いきどまり')],
  '旅 行どう': [word('旅行', DEED, 'りょこう'), word('どう', { pos: '副詞', posDetail: ['助詞類接続'] })],
  'じゃ あまた': [word('じゃあ', CONJUNCTION), word('また', CONJUNCTION)],
  '長押 しする': [word('長押し', DEED, 'ながおし'), word('する', verb('する', 'サ変・スル', '基本形'))],
  // 教えていただけませんか asks, and has no だけ.
  'い た だけ ませ': [
    word('いただけ', { ...verb('いただける', '一段', '連用形'), posDetail: ['非自立'] }),
    word('ませ', auxiliary('ます', '特殊・マス', '未然形')),
  ],
  // おつかれさまです beside other sentences.
  'さ まで し': [word('さま', BEHIND_NAMES), word('でし', auxiliary('です', '特殊・デス', '連用形'))],
  // お風呂に入ろう is about a bath, and 入牢 about a prison.
  入ろう: [word('入ろ', verb('入る', '五段・ラ行', '未然ウ接続'), 'はいろ'), WILL],
  // Who is about to do something, 下ろそうとして, has no role as 医者として has.
  'う として': [WILL, word('と', particle('格助詞', '引用')), DO, word('て', particle('接続助詞'))],
});

interface Mistake extends Kind {
  /** Where it isn't the one of its pieces. */
  reading?: string;
  /** The dictionary form that the analyser finds, if any. */
  taken?: RegExp;
  /** What follows where it is mistaken; anything, if it always is. */
  after?: RegExp;
}

const read = (reading: string, kind: Kind): Mistake => ({ ...kind, reading });

const MAYBE = verb('かもしれない', '一段');
/** しょうがない has neither ginger nor a chapter. */
const CANT_BE_HELPED = adjective('しょうがない');
/** つまらない isn't what is blocked, nor もったいない what somebody had. */
const BORING = adjective('つまらない');
const TAKE_CARE = verb('気をつける', '一段');
const WELL_THEN = { ...CONJUNCTION, lemma: 'それでは', after: /^(?:[、。！]|また|$)/ };
const ANYTHING = { ...PRONOUN, lemma: 'なんでも' };

const NOW = { ...TIME, lemma: '今' };
const NOT_HOME = /^[^。、！!ー～〜」』とっ]/;
/** 長ければ is about length, and かわいすぎる dries nothing. */
const IF = /^ば/;
const AT_END = /^(?:[！!。]|$)/;
const TOO_MUCH = /^(?:すぎ|過ぎ)/;

/** What is one word, or another, by its pieces. */
const MISTAKEN = toPieces({
  'かも しれ': MAYBE,
  'か も しれ': MAYBE,
  // 今日はここまでにします stops here, and has no deadline.
  'まで に': { ...particle('格助詞', '連語'), after: /^(?!す[るれ]|し[またてよ])/ },
  // 眠いんだもん has no gate.
  もん: {
    pos: '名詞',
    posDetail: ['非自立', '一般'],
    lemma: 'だもん',
    after: /^(?:ね|な|[、。！!？?…]|$)/,
  },
  'に よる と': particle('格助詞', '連語'),
  'たま に': ADVERB,
  'いつ でも': ADVERB,
  'なん で': ADVERB,
  'まあ まあ': ADVERB,
  'もしか し たら': ADVERB,
  'ついで に': ADVERB,
  'ひょっと し て': ADVERB,
  'そう いえ ば': CONJUNCTION,
  // それじゃない isn't that one.
  'それ じゃ': WELL_THEN,
  'それ じゃあ': WELL_THEN,
  // いくつか分かりますか asks how many.
  'いくつ か': { ...PRONOUN, after: /^(?![わ分知教聞な]|です|[。？?、]|$)/ },
  'とんでも ない': adjective('とんでもない'),
  'とんでも なく': adjective('とんでもない', '連用テ接続'),
  'おかげ さま で': ADVERB,
  'おかげ さ まで': ADVERB,
  '代わる 代わる': read('かわるがわる', ADVERB),
  '今 もっ て': { ...read('いまもって', ADVERB), after: /^(?![行いき来くる])/ },
  // その上に stands on top of it.
  'その 上': { ...read('そのうえ', CONJUNCTION), after: /^(?![のにをはがでへもかと]|です|だ)/ },
  '成る 程': read('なるほど', PHRASE),
  'この 頃': read('このごろ', TIME),
  '先 ほど': read('さきほど', TIME),
  '日 中': read('にっちゅう', TIME),
  '誰 に も': read('だれにも', PRONOUN),
  '誰 でも': PRONOUN,
  'い つ': PRONOUN,
  'なん でも': PRONOUN,
  'なん で も': PRONOUN,
  '何 でも': read('なんでも', ANYTHING),
  'よ さ': adjective('いい', 'ガル接続'),
  'な さ': adjective('ない', 'ガル接続'),
  'つまら なく': BORING,
  'つまら なけれ': adjective('つまらない', '仮定形'),
  'もっ た いない': adjective('もったいない'),
  'しょう が ない': CANT_BE_HELPED,
  'しょう が なかっ': CANT_BE_HELPED,
  'しょうが ない': CANT_BE_HELPED,
  'しょうが なく': CANT_BE_HELPED,
  'しょうが なかっ': CANT_BE_HELPED,
  '欲 深い': read('よくぶかい', adjective('欲深い')),
  'や だ': { pos: '名詞', posDetail: ['形容動詞語幹'], lemma: 'いや' },
  'き を つけ': TAKE_CARE,
  'き を つける': TAKE_CARE,
  'なく し': verb('なくす', '五段・サ行'),
  '初め まして': read('はじめまして', PHRASE),
  '初め まし て': read('はじめまして', PHRASE),
  'あの う': PHRASE,
  // Who looks for words says あの、 and ええと、, and points at nothing.
  あの: { ...PHRASE, lemma: 'あのう', after: /^[、…]/ },
  あれ: { ...PHRASE, lemma: 'あれっ', after: /^[？?]/ },
  おや: { ...PHRASE, taken: /^親$/, after: /^[、？?！!…]/ },
  // ほっといて wants to be left alone, and nothing dug.
  ほっ: { ...verb('放っておく', '五段・カ行イ音便', '連用タ接続'), taken: /^掘る$/, after: /^と[いけ]/ },
  'え えと': { ...PHRASE, lemma: 'ええと' },
  'えっ と': { ...PHRASE, after: /^[、…。]/ },
  'ええ っと': { ...PHRASE, lemma: 'ええと' },
  'じゃ あね': PHRASE,
  'じゃあ ね': PHRASE,
  'そっ か': PHRASE,
  'おっ け ー': { ...PHRASE, lemma: 'オーケー' },
  'や べ': { ...adjective('やばい', 'ガル接続'), after: /^[ーっ！!、。]/ },
  どっか: { ...PRONOUN, lemma: 'どこか' },
  'お は よー': { ...PHRASE, lemma: 'おはよう' },
  'お は よ': { ...PHRASE, lemma: 'おはよう' },
  ありがと: { ...PHRASE, lemma: 'ありがとう' },
  'ありがと ー': { ...PHRASE, lemma: 'ありがとう' },
  'お 休み なさい': { ...PHRASE, lemma: 'おやすみなさい' },
  'お 大事 に': { ...PHRASE, after: /^ね/ },
  'お 疲れ': { ...PHRASE, lemma: 'お疲れさま', after: /^(?:[！!。ー〜～]|$)/ },
  'お つかれ さま': { ...PHRASE, lemma: 'お疲れさま' },
  // People draw out what they say: 行きまーす, 了解でーす.
  'ま ー す': POLITE,
  'で ー す': auxiliary('です', '特殊・デス', '基本形'),
  よー: { ...particle('終助詞'), lemma: 'よ' },
  ねー: { ...particle('終助詞'), lemma: 'ね' },
  なー: { ...particle('終助詞'), lemma: 'なあ' },
  'ん ち': { ...SUFFIX, lemma: 'うち' },
  'スマート フォン': NOUN,
  '二 重': read('にじゅう', NOUN),
  '大 盛': read('おおもり', NOUN),
  '並 盛': read('なみもり', NOUN),
  '日当 たり': read('ひあたり', NOUN),
  '何 よう 日': { ...read('なんようび', PRONOUN), lemma: '曜日' },
  // さむっ！ says how cold it is.
  'さ むっ': adjective('寒い', 'ガル接続'),
  はやっ: { ...adjective('早い', 'ガル接続'), taken: /る$/, after: AT_END },
  うまっ: { ...adjective('うまい', 'ガル接続'), taken: /る$/, after: AT_END },
  七五三: read('しちごさん', NOUN),
  '角 部屋': read('かどべや', NOUN),
  '100 均': read('ひゃっきん', NOUN),
  'Wi - Fi': read('わいふぁい', NOUN),
  '声 がけ': read('こえがけ', DEED),
  '長押 し': read('ながおし', DEED),
  '保 湿': read('ほしつ', DEED),
  '健 診': read('けんしん', DEED),
  '再 診': read('さいしん', DEED),
  '断 捨 離': read('だんしゃり', DEED),
  '特 盛': read('とくもり', NOUN),
  '自 撮り': read('じどり', DEED),
  完治: read('かんち', DEED),
  '完 治し': [word('完治', DEED, 'かんち'), DO],
  '組み立 て': read('くみたて', NOUN),
  '歯 周 病': read('ししゅうびょう', NOUN),
  '百 均': read('ひゃっきん', NOUN),
  '部屋 干し': read('へやぼし', DEED),
  '除 湿': read('じょしつ', DEED),
  '駅 近': read('えきちか', NOUN),
  '内 見': read('ないけん', DEED),
  '百 合': read('ゆり', NOUN),
  東日本: read('ひがしにほん', NOUN),
  '品 揃え': read('しなぞろえ', NOUN),
  '真っ 二つ': read('まっぷたつ', NOUN),
  '飾り 付け': read('かざりつけ', DEED),
  '締め 付け': read('しめつけ', NOUN),
  '日 払い': read('ひばらい', NOUN),
  '後半 戦': read('こうはんせん', NOUN),
  '一目 惚れ': read('ひとめぼれ', DEED),
  '米 粒': read('こめつぶ', NOUN),
  '追い 焚き': read('おいだき', DEED),
  '二 度 寝': read('にどね', DEED),
  '一方 通行': read('いっぽうつうこう', NOUN),
  '熱 する': read('ねっする', verb('熱する', 'サ変・−スル', '基本形')),
  '夜 更かし': read('よふかし', DEED),
  '山手 線': read('やまのてせん', { pos: '名詞', posDetail: ['固有名詞', '一般'] }),
  // だからあるはずだ says that something is there, and ある町 is a certain one.
  ある: { ...verb('ある', '五段・ラ行', '基本形'), after: /^はず/ },
  // A sign tells of free seats, 空席あり, and of no ant.
  あり: { ...verb('ある', 'ラ変', '基本形'), after: /^(?![がをはもに])/ },
  // とてもいい is good, and says nothing.
  いい: {
    ...adjective('いい', '基本形'),
    conjugationType: '形容詞・イイ',
    taken: /^[い言]う$/,
    after: /^(?!ま[すしせ]|た[いくか]|ながら|つつ|方|出|始|すぎ|にく|やす|、)/,
  },
  よし: { ...PHRASE, taken: /^(?:いい|由)$/, after: /^(?:[、。！!]|$)/ },
  // A shop is closed right now, ただいま準備中, and nobody comes home.
  ただいま: { ...NOW, after: NOT_HOME },
  'ただ いま': { ...NOW, after: NOT_HOME },
  // 食べるまえに手を洗う tells when, and nobody dances.
  まえ: { ...TIME, lemma: '前', taken: /う$/, after: /^(?!ば)/ },
  // これちょうだい asks for it, and 出たとこ is no bed.
  ちょうだい: { ...DEED, lemma: '頂戴' },
  とこ: { pos: '名詞', posDetail: ['非自立', '副詞可能'], lemma: 'ところ', after: /^(?!屋)/ },
  // Who doesn't know 行くかどうか begs for nothing, as どうかお願いします does.
  'か どうか': particle('副助詞'),
  'か どう か': particle('副助詞'),
  'どう か': { ...ADVERB, after: /^(?:お願|おねが|お許)/ },
  'と は いえ': CONJUNCTION,
  // 簡単とはいっても has nobody come in.
  'と はいっ て も': {
    ...CONJUNCTION,
    lemma: 'といっても',
    after: /^(?!いい|よ[いろ]|大丈夫|だいじょうぶ|かま)/,
  },
  'それ な': { ...PHRASE, after: /^(?:[ー〜、。！!]|$)/ },
  'それ なー': { ...PHRASE, lemma: 'それな' },
  もうちょい: { ...ADVERB, lemma: 'もうちょっと' },
  '入 店': read('にゅうてん', DEED),
  // このつまみを回す turns a knob, and pinches nothing.
  つまみ: { ...NOUN, taken: /^つまむ$/, after: /^[をがは]/ },
  // Oil is heated, 熱する, and has no fever.
  熱し: { ...read('ねっし', verb('熱する', 'サ変・−スル', '連用形')), taken: /^熱す$/ },
  // 十分おきに says how often, and has no open sea.
  おき: { ...SUFFIX, lemma: 'おきに', after: /^[にの]/ },
  // 今大会 is this contest; but 今勉強しています, now.
  今: {
    ...read('いま', TIME),
    after: /^(?!大会|世紀|年度|学期|シーズン|シリーズ|国会|場所|[季期夏冬春秋次件般])/,
  },
  // 説明でよくわかりました says how well, and praises nothing.
  よく: { ...ADVERB, taken: /^いい$/, after: /^(?:わか|分か|知|見え|聞こえ)/ },
  // 正しく書く is correct, ただしく, and no まさしく.
  正しく: { ...read('ただしく', adjective('正しい', '連用テ接続')), conjugationType: '形容詞・イ段' },
  // ふるいお寺 is old, and musters nothing.
  ふるい: { ...adjective('古い', '基本形'), taken: /^ふるう$/, after: /^(?![またつ]|なが)/ },
  // A race is run over 百メートル走.
  走: { ...read('そう', SUFFIX), taken: /^走る$/ },
  押入れ: { ...NOUN, taken: /^押入る$/ },
  // 風が強いそうです forces nobody.
  強い: { ...adjective('強い', '基本形'), taken: /^強いる$/, after: /^(?![てたらるまず])/ },
  長けれ: { ...read('ながけれ', adjective('長い', '仮定形')), taken: /^長ける$/, after: IF },
  白けれ: { ...read('しろけれ', adjective('白い', '仮定形')), taken: /^白ける$/, after: IF },
  かわい: { ...adjective('かわいい', 'ガル接続'), taken: /く$/, after: TOO_MUCH },
  正し: { ...read('ただし', adjective('正しい', 'ガル接続')), taken: /^正す$/, after: TOO_MUCH },
  // What tastes bad, まずそう, comes first in nothing.
  まず: { ...adjective('まずい', 'ガル接続'), after: /^(?:すぎ|過ぎ|そう(?:だ|[。、！!？?]|$))/ },
  'まず かっ': adjective('まずい', '連用タ接続'),
  おかし: { ...adjective('おかしい', 'ガル接続'), taken: /す$/, after: TOO_MUCH },
  // In talk people say 来れる for 来られる.
  来れ: { ...verb('来る', '一段', '連用形'), taken: /^来れる$/ },
  来れる: verb('来る', '一段', '基本形'),
  出ろ: read('でろ', verb('出る', '一段', '命令ｒｏ')),
});

interface Pieces {
  words: ReadonlyMap<string, Mistake | readonly Word[]>;
  /** The first of them, by which most words need no further look. */
  first: ReadonlySet<string>;
}

function toPieces(words: Readonly<Record<string, Mistake | readonly Word[]>>): Pieces {
  const first = Object.keys(words).map((pieces) => pieces.replace(/ .*/, ''));
  return { words: new Map(Object.entries(words)), first: new Set(first) };
}

/** The longest first. */
function readPieces(tokens: readonly StoredJapaneseToken[], known: Pieces): StoredJapaneseToken[] {
  const read: StoredJapaneseToken[] = [];
  for (let index = 0; index < tokens.length; ) {
    const canBegin = known.first.has(tokens[index]?.surface ?? '');
    const found = canBegin
      ? [4, 3, 2, 1].find((length) => findWords(tokens, index, index + length, known))
      : undefined;
    const end = index + (found ?? 1);
    const words = found && findWords(tokens, index, end, known);
    read.push(...(words ? placeWords(words, tokens[index]?.start ?? 0) : tokens.slice(index, end)));
    index = end;
  }
  return read;
}

function findWords(
  tokens: readonly StoredJapaneseToken[],
  start: number,
  end: number,
  known: Pieces,
): readonly Word[] | undefined {
  const parts = tokens.slice(start, end);
  const found = known.words.get(parts.map(({ surface }) => surface).join(' '));
  if (!found || !('pos' in found)) return found;
  const { reading = parts.map((part) => part.reading).join(''), taken, after, ...kind } = found;
  const [{ lemma } = {}, ...others] = parts;
  const isTaken = others.length > 0 || (lemma ? taken?.test(lemma) : !taken);
  const isMistaken = isTaken && (after?.test(textOf(tokens.slice(end, end + 2))) ?? true);
  return isMistaken ? [word(textOf(parts), kind, reading)] : undefined;
}

/** What people say as a whole sentence, and how it is read: いただきます before a meal receives nothing. */
const GREETINGS = new Map([
  ['いただきます', 'いただきます'],
  ['いってきます', 'いってきます'],
  ['行ってきます', 'いってきます'],
  ['行ってらっしゃい', 'いってらっしゃい'],
  ['いってらっしゃい', 'いってらっしゃい'],
  ['お大事に', 'おだいじに'],
  ['おだいじに', 'おだいじに'],
  ['お邪魔します', 'おじゃまします'],
  ['おじゃまします', 'おじゃまします'],
  ['しまった', 'しまった'],
]);

function joinGreetings(tokens: readonly StoredJapaneseToken[]): StoredJapaneseToken[] {
  const joined: StoredJapaneseToken[] = [];
  for (let index = 0; index < tokens.length; ) {
    const isBeginning = index === 0 || tokens[index - 1]?.pos === '記号';
    const end = tokens.findIndex(({ pos }, place) => place > index && pos === '記号');
    const said = tokens.slice(index, end < 0 ? tokens.length : end);
    const surface = textOf(said);
    const reading = isBeginning ? GREETINGS.get(surface) : undefined;
    const start = tokens[index]?.start ?? 0;
    joined.push(...(reading ? [{ surface, start, reading, ...PHRASE }] : tokens.slice(index, index + 1)));
    index += reading ? said.length : 1;
  }
  return joined;
}

/** A text that is nothing but a word which learners are taught is that word: 十分, 持ってくる, お願いします. */
function joinAlone(
  tokens: readonly StoredJapaneseToken[],
  taught: KnownReadings['taught'],
): readonly StoredJapaneseToken[] {
  const said = tokens.filter(({ pos }) => pos !== '記号');
  const [first, last] = [said[0], said.at(-1)];
  const surface = textOf(said);
  const [reading] = taught.get(surface) ?? [];
  const isWhole = last && first && last.start + last.surface.length === first.start + surface.length;
  if (!isWhole || said.length === 1 || !reading) return tokens;
  const { pos, conjugationType = '' } = last;
  const kind = { 名詞: NOUN, 動詞: verb(surface, conjugationType, '基本形') }[pos] ?? PHRASE;
  const whole = placeWords([word(surface, kind, reading)], first.start);
  return tokens.flatMap((token) => (token === first ? whole : said.includes(token) ? [] : [token]));
}

/** 陽菜ちゃんと遊ぶ says with whom, and ちゃんと勉強する how well; 何と読みますか asks, and isn't amazed. */
function readCompany(
  token: StoredJapaneseToken,
  index: number,
  tokens: readonly StoredJapaneseToken[],
): StoredJapaneseToken[] {
  const { surface, start } = token;
  const { pos = '', posDetail: [detail = ''] = [] } = tokens[index - 1] ?? {};
  const isNamed = /^(?:名詞|動詞|助動詞)$/.test(pos) && !/^(?:副詞可能|代名詞|非自立)$/.test(detail);
  const after = tokens.slice(index + 1, index + 4).map((next) => next.surface.trim());
  if (surface === '何と' && SAID.test(after.join('')))
    return placeWords([word('何', PRONOUN, 'なん'), word('と', particle('格助詞', '引用'))], start);
  if (surface !== 'ちゃんと' || !isNamed || !TOGETHER.test(after.join(''))) return [token];
  return placeWords([word('ちゃん', BEHIND_NAMES), word('と', particle('格助詞', '一般'))], start);
}

const SAID = /^(?:読|書|言|呼|い[いうっ]|おっしゃ)/;

const TOGETHER =
  /^(?:.{1,3}(?:ちゃん|くん|さん|君)|の|遊|あそ|会[いうえっ]|一緒|いっしょ|仲|けんか|友|ともだち)/;
