import { isKanaOnly, type StoredJapaneseToken, toHiragana } from '@wendle/common';
import type { KnownReadings } from './known-words';
import { lemmaOf, NOUN, textOf } from './words';

const ADVERB = '(?:もう|よく|まだ|とても|すこし|少し|すぐ|ちょっと|やっと|全然|ぜんぜん|急に)?';
/** What is told of things, or done to them: 薬がよく‹きき›ました, 薬を‹ぬっ›た. */
const of = (things: string) => new RegExp(`(?:${things})[がはも]${ADVERB}‹`);
const to = (things: string) => new RegExp(`(?:${things})を${ADVERB}‹`);
const at = (places: string) => new RegExp(`(?:${places})に[はも]?${ADVERB}‹`);

const CLOTHES = '着物|きもの|服|ふく|シャツ|セーター|スーツ|コート|ドレス|ゆかた|浴衣|パジャマ|制服';
const ILLNESSES = '病気|びょうき|風邪|かぜ|けが|ケガ|傷|頭痛|熱|虫歯|病';
const DRINKS = 'お茶|おちゃ|コーヒー|スープ|料理|ご飯|ごはん|お湯|みそ汁|紅茶|ラーメン';
const NUMBER = '[一二三四五六七八九十百何数\\d]';

/**
 * Everyday words that are written alike in kana, by what stands around them in their sentence; the word itself stands in
 * ‹›. The key is how the word sounds that the analysis finds.
 */
const WORDS: Readonly<Record<string, readonly [written: string, around: RegExp][]>> = {
  あう: [
    ['合う', of('サイズ|意見|いけん|答え|計算|話|足|口|気|目|色|大きさ')],
    ['遭う', at('事故|じこ|ひどい目|泥棒|地震|被害')],
  ],
  あく: [['空く', of('席|せき|時間|手|部屋|予定|トイレ|いす|椅子|隣|となり')]],
  あける: [
    ['明ける', of('夜|よ|年|休み|梅雨|つゆ')],
    ['空ける', to('席|時間|予定|間|スペース')],
  ],
  あげる: [
    ['上げる', to('手|顔|温度|音|声|値段|レベル|スピード')],
    ['揚げる', to('てんぷら|天ぷら|とんかつ|から揚げ|ドーナツ|コロッケ|魚|いも|ポテト')],
  ],
  いがい: [
    ['意外', /(?:^|[、はがも])‹いがい›[になと]/],
    ['以外', /./],
  ],
  いし: [['医師', /‹いし›(?:に(?:な|相談|聞|診)|の(?:資格|指示))/]],
  おく: [
    ['置く', /を‹おき›/],
    ['億', new RegExp(`${NUMBER}‹おく›`)],
    // 朝六時におきます wakes up, and 机におきます puts something there.
    ['起きる', /^[^を]*(?:[時分朝日]|ごろ|頃|早く|はやく|遅く|おそく|まだ|もう)に?‹おき›(?:ま|た|な)/],
  ],
  おきる: [['置く', /を‹おき›(?:ま|に)/]],
  おりる: [['折る', to('紙|かみ|枝|骨|足|腕|折り紙')]],
  おる: [['折る', to('紙|かみ|枝|骨|足|腕|折り紙')]],
  かい: [
    ['貝', /(?:^|[、はでに])‹かい›[をが]/],
    ['回', new RegExp(`${NUMBER}‹かい›(?:も|目|くらい|ぐらい|だけ|です|、|[^にへのでかまはがを、。建])`)],
  ],
  かう: [['勝つ', /(?:試合|しあい|勝負|ゲーム|じゃんけん|レース|大会|決勝|チーム|相手|敵)[にで]は?‹かっ›/]],
  かえる: [
    [
      '蛙',
      /‹かえる›(?:が(?:鳴|な[いき]|いる|いま|跳|と[んび]|好|嫌|きら)|の(?:声|歌|うた|子)|を(?:見|つかま|捕))/,
    ],
  ],
  かく: [['掻く', to('背中|せなか|頭|あたま|汗|あせ|恥')]],
  かじ: [['家事', /‹かじ›(?:を(?:し|す|手伝|てつだ|や)|と(?:仕事|育児)|が(?:好|大変|得意))/]],
  かわ: [
    [
      '皮',
      /(?:りんご|リンゴ|バナナ|みかん|オレンジ|いも|野菜|魚|鶏|ぶどう|玉ねぎ|にんじん)の‹かわ›|‹かわ›(?:を|が)む/,
    ],
    ['革', /‹かわ›の(?:靴|くつ|かばん|カバン|バッグ|財布|さいふ|ベルト|ジャケット|ソファ)/],
  ],
  かんじ: [
    [
      '感じ',
      /(?:いい|悪い|という|っていう|みたいな|そんな|こんな|どんな|[しなた寒暑暗]い)‹かんじ›(?![をが][読書覚習勉よか])/,
    ],
  ],
  きかい: [
    [
      '機械',
      /‹きかい›(?:を(?:使|つか|動|止|直|なお|作|買|操)|が(?:壊|こわ|動|止)|で(?:作|つく|切))|の‹きかい›は/,
    ],
  ],
  きく: [['効く', of('薬|くすり|エアコン|クーラー|冷房|暖房|ブレーキ|わさび|注射')]],
  くも: [['蜘蛛', /‹くも›(?:の(?:巣|糸)|が(?:虫|い(?:る|ま))|を殺)/]],
  くる: [['着る', to(CLOTHES)]],
  こい: [
    ['来る', /(?:早く|はやく|こっち[にへ]|ここ[にへ]|持って|もって|連れて)‹こい›(?:よ|[。！!]|$)/],
    ['鯉', /池に.*‹こい›|‹こい›(?:のぼり|が(?:泳|およ)|に(?:えさ|餌))/],
  ],
  さけ: [['鮭', /‹さけ›(?:を焼|の(?:おにぎり|切り身|塩焼))|焼いた‹さけ›/]],
  さす: [
    ['刺す', /(?:虫|蚊|はち|蜂|針|とげ)[にがで]‹さ/],
    ['指す', /(?:指|ゆび)で‹さ|(?:[東西南北右左]|方|ほう)を‹さ/],
  ],
  さめる: [
    ['覚める', of('目|夢')],
    ['冷める', of(DRINKS)],
  ],
  しゅうかん: [['習慣', new RegExp(`(?<!${NUMBER})‹しゅうかん›`)]],
  しろ: [
    [
      '城',
      /(?:^|[、はでにの]|お|古い|大きい|有名な)‹しろ›(?:を|に(?:行|登|入|着)|の(?:中|前|写真|上|近)|へ|が(?:あ|見))/,
    ],
  ],
  すみ: [['隅', /の‹すみ›[にでをまっ]/]],
  すむ: [['済む', of('仕事|用事|食事|宿題|試験|会議|買い物|準備|電話')]],
  せい: [['背', /‹せい›が(?:高|低|たか|ひく)/]],
  せいかく: [
    ['性格', /‹せいかく›(?:が|は|の(?:いい|悪|人))|(?:明るい|暗い|やさしい|優しい|いい|な)‹せいかく›/],
  ],
  そこ: [['底', /(?:海|川|池|箱|なべ|鍋|かばん|コップ|靴)の‹そこ›/]],
  たつ: [['建つ', of('ビル|家|マンション|ホテル|学校|工場')]],
  たてる: [['立てる', to('計画|けいかく|予定|音|目標|看板')]],
  たび: [['旅', /(?:^|[、はの])‹たび›(?:に出|を(?:し|続)|の(?:思|終))/]],
  つく: [
    ['付く', of('卵|たまご|サラダ|スープ|ご飯|デザート|ボタン|ポケット|カメラ|おまけ|血|泥|ごみ|汚れ')],
    ['着く', /(?:^|もう|今|やっと|さっき|そろそろ)‹(?:つい|つき)›(?:た(?:よ|ね|[！!。？?]|$)|まし)/],
    ['付く', at('服|ふく|シャツ|くつ|靴|髪|紙|かばん')],
    ['着く', at('駅|えき|空港|家|うち|学校|会社|港|ホテル|東京|京都|大阪|日本|病院|教室|店')],
  ],
  とる: [['撮る', /(?:写真|ビデオ|動画|映画|自撮り|スマホ|カメラ)[をにで]‹と/]],
  なおる: [
    ['治る', of(ILLNESSES)],
    ['直る', of('時計|パソコン|車|機械|スマホ|テレビ|自転車|故障|癖')],
  ],
  なおす: [['治す', to(ILLNESSES)]],
  なか: [['仲', /‹なか›(?:が(?:い[いく]|よ[くか]|良|わる|悪)|よし|良し)/]],
  なし: [
    ['梨', /‹なし›[をがは](?:食|買|む|甘|あま|おい|好|大)|(?:りんご|ぶどう|もも|桃|みかん)[とや、]‹なし›/],
  ],
  なる: [['鳴る', of('電話|でんわ|ベル|鐘|チャイム|アラーム|目覚まし|スマホ|携帯|お腹|おなか')]],
  にる: [['煮る', to('野菜|肉|魚|豆|かぼちゃ|大根|いも|じゃがいも|卵|トマト|りんご')]],
  のる: [['載る', at('新聞|雑誌|本|辞書|ニュース|サイト|教科書|地図|メニュー')]],
  はく: [
    ['掃く', to('道|庭|床|ゆか|部屋|ごみ|ゴミ|落ち葉|階段|玄関')],
    ['吐く', /(?:血|息|食べた物|食べたもの)を‹は|(?:飲み|食べ|のみ|たべ)すぎて‹はい›/],
  ],
  はし: [['端', /(?:道|みち|机|通り|紙|ベッド|右|左|橋|ページ|廊下|テーブル)の‹はし›/]],
  はな: [
    ['鼻', /‹はな›(?:を(?:か[みむん])|水|みず|血|ぢ|が(?:高|たか|詰|つま|痛|いた|長|なが|かゆ|赤|大き))/],
  ],
  ばん: [['番', /(?:私|わたし|僕|ぼく|次|つぎ|だれ|誰|あなた|君|さん|人|君)の‹ばん›/]],
  ひく: [['轢く', /(?:車|くるま|電車|バス|トラック|自転車)に‹ひか›/]],
  ひける: [['弾ける', of('ピアノ|ギター|バイオリン|曲|楽器')]],
  ふう: [['風', /(?:[こそあど]んな|[とい]う|よう|[日和洋]本?)‹ふう›/]],
  ふく: [
    [
      '拭く',
      to(
        '窓|まど|机|つくえ|テーブル|床|ゆか|汗|あせ|体|からだ|顔|かお|手|口|涙|なみだ|皿|眼鏡|めがね|メガネ|鏡|車|靴|くつ|髪|足',
      ),
    ],
  ],
  みる: [['診る', /(?:医者|先生|医師|病院)[にで]‹み›て(?:もら|いただ)/]],
  むし: [['無視', /[をはも]‹むし›(?:し|す)/]],
  やく: [['約', new RegExp(`(?:^|[、はで])‹やく›${NUMBER}`)]],
  ゆき: [['行き', /(?:東京|大阪|京都|横浜|名古屋|新宿|空港|[駅港])‹ゆき›/]],
  よう: [['用', /(?:^|[、はにも]|ちょっと|何か)‹よう›(?:が(?:あ|な)|は(?:あ|な)|で)/]],
  りょう: [
    [
      '寮',
      /‹りょう›(?:に(?:住|す[みん]|入|帰|い)|で(?:暮|生|住)|の(?:部屋|友|食))|(?:学校|大学|会社)の‹りょう›/,
    ],
  ],
  わかれる: [
    ['分かれる', /(?:道|グループ|組|チーム)(?:[がは].*|に)‹わかれ›|(?:つ|組|チーム|グループ)に‹わかれ›/],
  ],
};

const WORDS_BY_SOUND = new Map(Object.entries(WORDS));

/** Says which of several words is meant that are written alike in kana: 窓をふく wipes, and 風がふく blows. */
export const readWordsOfOneSound = (
  tokens: readonly StoredJapaneseToken[],
  known: KnownReadings,
): StoredJapaneseToken[] =>
  tokens.map((token, index) => {
    const { surface, pos, posDetail: [detail] = [] } = token;
    if (
      !/^[ぁ-ゖ]+$/.test(surface) ||
      !/^(?:名詞|動詞|副詞|形容詞|接続詞)$/.test(pos) ||
      detail === '固有名詞'
    )
      return token;
    const rules = soundsOf(token, known).flatMap((sound) => WORDS_BY_SOUND.get(sound) ?? []);
    if (rules.length === 0) return token;
    const before = sentencePart(tokens.slice(Math.max(index - 12, 0), index)).at(-1) ?? '';
    const [after = ''] = sentencePart(tokens.slice(index + 1, index + 8));
    const [written] = rules.find(([, around]) => around.test(`${before}‹${surface}›${after}`)) ?? [];
    return written ? toWritten(token, written) : token;
  });

const sentencePart = (tokens: readonly StoredJapaneseToken[]): string[] =>
  textOf(tokens)
    .replace(/[ \u3000]/g, '')
    .split(/(?<=[。！？!?\n])/);

/** How the dictionary form may sound. */
function soundsOf(token: StoredJapaneseToken, { taught, listed }: KnownReadings): readonly string[] {
  const lemma = lemmaOf(token);
  return isKanaOnly(lemma) ? [toHiragana(lemma)] : (taught.get(lemma) ?? listed.get(lemma) ?? []);
}

/** 起きる and 着る keep their stem; 折る and 切る don't. */
const KEEPING_STEM = /^(?:起き|着|煮|診|明け|空け|上げ|揚げ|冷め|覚め|立て|分かれ|弾け)る$/;

function toWritten(token: StoredJapaneseToken, written: string): StoredJapaneseToken {
  const { surface, start, reading, pos, posDetail, conjugationForm } = token;
  const isVerb = /[うくぐすつぬぶむる]$/.test(written);
  if (!isVerb)
    return { surface, start, reading, lemma: written, ...(pos === '名詞' ? { pos, posDetail } : NOUN) };
  const kind = { pos: '動詞', posDetail: ['自立'], conjugationForm: conjugationForm ?? '基本形' };
  const isSameKind = token.conjugationType?.startsWith('五段') && !KEEPING_STEM.test(written);
  const conjugationType = isSameKind ? token.conjugationType : KEEPING_STEM.test(written) ? '一段' : '五段';
  return { surface, start, reading, lemma: written, ...kind, conjugationType };
}
