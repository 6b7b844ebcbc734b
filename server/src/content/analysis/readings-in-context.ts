import type { StoredJapaneseToken } from '@wendle/common';
import { textOf } from './words';

/** Gives words their readings, and of words that are written alike the one that is meant. */
export const correctReadings = (tokens: readonly StoredJapaneseToken[]): StoredJapaneseToken[] =>
  tokens.map(readFallingRain).map(readUsually).map(readInContext);

interface ContextRule {
  /** What the reading begins with, by the analyser and by people. */
  from: string;
  to: string;
  /** What stands right before and right behind the word in its sentence, or anywhere in it. */
  before?: RegExp;
  after?: RegExp;
  within?: RegExp;
  /** The word that it is short for. */
  lemma?: string;
}

const VESSELS = '箱|瓶|びん|ビン|缶|皿|袋|容器|ボトル|コップ|グラス|カップ|財布|かご|鍋|冷蔵庫|席';

/** Days of the week are short in brackets and lists: (木), 月・木, 月〜金. */
const weekday = (lemma: string, to: string, ...readings: string[]): ContextRule[] =>
  readings.flatMap((from) => [
    { from, to, lemma, before: /[(（]$/, after: /^[)）・、]/ },
    { from, to, lemma, before: /[月火水木金土日][・〜～]$/ },
    { from, to, lemma, after: /^[・〜～][月火水木金土日](?!曜)/ },
  ]);

/** A body's heat has tenths, 三十八度五分, and so have trees that bloom: 八分咲き. */
const tenth = (from: string, to: string): ContextRule[] => [
  { from, to, before: /度$/, after: /^分/ },
  { from, to, after: /^分咲/ },
];

/** Words of several readings, by dictionary form; the first rule that fits counts. */
const RULES: Readonly<Record<string, readonly ContextRule[]>> = {
  その間: [{ from: 'そのかん', to: 'そのあいだ' }],
  その後: [{ from: 'そのご', to: 'そのあと', after: /^で/ }],
  一日: [
    { from: 'いちにち', to: 'ついたち', before: /(?<![正かカヵケヶ])月の$/ },
    { from: 'いちにち', to: 'ついたち', before: /(?:今日|明日|昨日)は$/, after: /^(?:です|だ(?!け)|でし)/ },
    { from: 'いちにち', to: 'ついたち', before: /^$|、$|月は$/, after: /^(?:から(?!二日)|まで)/ },
  ],
  一行: [
    { from: 'いっこう', to: 'いちぎょう', after: /^(?:も|ずつ|目|だけ|、)/ },
    { from: 'いっこう', to: 'いちぎょう', before: /(?:最[初後]の|あと|もう|[にをはで])$/ },
  ],
  一月: [{ from: 'いちがつ', to: 'ひとつき', after: /^に[\d一二三四五六七八九十何]/ }],
  上: [{ from: 'じょう', to: 'うえ', before: /(?:一番|[つ歳])$/ }],
  下: [{ from: 'か', to: 'した', before: /(?:一番|[つ歳])$/ }],
  中: [
    { from: 'ちゅう', to: 'なか', before: /(?:しい|暑い|寒い|ない|[るただの])$/ },
    {
      from: 'ちゅう',
      to: 'じゅう',
      before: /(?:今日|明日|今年|[一1１]日|[春夏秋冬晩]|部屋|家|町|街|村|国|日本|学校|体|島)$/,
    },
  ],
  一: [
    ...tenth('いっ', 'いち'),
    { from: 'いっ', to: 'いち', before: /年$/, after: /^組/ },
    { from: 'いっ', to: 'ひと', after: /^組/ },
  ],
  他: [{ from: 'た', to: 'ほか', after: /^(?:[のにはも、]|$)/ }],
  何: [
    { from: 'なん', to: 'なに', after: /^[色語]/ },
    {
      from: 'なに',
      to: 'なん',
      after: /^(?:の|で|だ|て|か国|な(?:ら|の|ん)|曜|名|と(?:言|い[うっいわ]|おっしゃ|呼|読|書))/,
    },
  ],
  人気: [
    {
      from: 'にんき',
      to: 'ひとけ',
      after: /^の(?:な|無)い(?:道|通り|路地|所|ところ|場所|夜|森|山|海|公園|部屋)/,
    },
  ],
  // Money, but for what a shrine gives.
  お札: [{ from: 'おふだ', to: 'おさつ', within: /^(?!.*(?:神|寺|魔|[貼は]っ))/ }],
  仮名: [{ from: 'かめい', to: 'かな', after: /^(?:で書|を(?:振|ふ|書|覚|読)|が読|と漢字)/ }],
  家: [{ from: 'か', to: 'け', before: /[田川村木藤野井林森島原橋崎沢]$/ }],
  下りる: [{ from: 'お', to: 'くだ', before: /川を$/, lemma: '下る' }],
  降り: [{ from: 'ふ', to: 'お', before: /お$/, lemma: '降りる' }],
  大勢: [{ from: 'たいせい', to: 'おおぜい' }],
  // Where people shop, and not what an economy has: 朝市場で買う, but 住宅市場.
  市場: [
    {
      from: 'しじょう',
      to: 'いちば',
      before: /(?:^|[ぁ-ん、「日朝昼魚菜果花])$/,
      after: /^(?!経済|価格|調査|原理)/,
      within: /^(?!.*(?:経済|株|流通|製品|商品|企業|輸[出入]|世界|シェア))/,
    },
  ],
  // Who can't enter, ここには入れません, puts nothing in.
  入れる: [
    {
      from: 'い',
      to: 'はい',
      before:
        /(?:部屋|店|教室|風呂|温泉|プール|大学|高校|学校|会社|図書館|建物|会場|ここ|そこ)[にへ][はも]?$/,
      after: /^(?:ま(?!し[てょ])|な(?!いで)|る|た)/,
      within: /^[^を]*$/,
    },
    {
      from: 'い',
      to: 'はい',
      before: /(?<!の)中[にへ][はも]?$|(?:方|人|性|子ども|客|以[上下外]|未満)[はも]$/,
      after: /^(?:ません|な(?!いで))/,
      within: /^[^を]*$/,
    },
  ],
  後: [
    { from: 'ご', to: 'あと', before: /^$|、$/ },
    { from: 'ご', to: 'あと', before: /[ぁ-んァ-ー]$/, after: /^で(?![はも])/ },
  ],
  方: [
    { from: 'かた', to: 'がた', before: /(?:先生|皆様|あなた)$/ },
    { from: 'かた', to: 'ほう', before: /[東西南北]の$/ },
    // What somebody rather does: お酒は飲む方です.
    ...['かた', 'ほう'].map((from) => ({
      from,
      to: 'ほう',
      before: /は[^、]*[うくぐすつぬぶむる]$/,
      after: /^(?:です|だ)/,
    })),
    {
      from: 'ほう',
      to: 'かた',
      before: /(?:この|その|あの|どの|次の|女の|男の|別の)$/,
      after: /^(?![がへ向])/,
    },
    { from: 'ほう', to: 'かた', before: /あの$/, after: /^が/ },
    { from: 'ほう', to: 'かた', before: /(?:優し|厳し|素晴らし|美し|面白|若)い$/, after: /^(?:です|で|だ)/ },
    // Somebody, unless it is a side or the other of two: 参加する方は, but 右の方は.
    {
      from: 'ほう',
      to: 'かた',
      before:
        /(?:(?<![ちっ][らち]|[前後左右東西南北海山奥先私僕俺社]|(?<!以)[上下])の|[なたうくぐすつぬぶむる]|ない|たい)$/,
      after:
        /^(?:[はも、]|に(?:は|も|お|聞|席を|限|、)|で(?:す|も|、)|と|や|から|のみ|だけ|を(?:お願い|呼|探|募|対象|紹介)|が(?:優先|い(?:らっ|た|る|まし|ます)|お)|$)/,
    },
  ],
  米: [
    {
      from: 'べい',
      to: 'こめ',
      before: /(?<![日英中韓対訪])$/,
      after: /^(?:$|[をがはもに、]|です|から[作造]|作り|の(?!大統領|政府|国|軍|経済))/,
    },
  ],
  空: [
    { from: 'そら', to: 'から', after: new RegExp(`^(?:の(?:${VESSELS})|に(?:し|す|な[っりる]))`) },
    { from: 'そら', to: 'から', before: new RegExp(`(?:${VESSELS})[はがも](?:もう|ほとんど)?、?$`) },
  ],
  位: [{ from: 'い', to: 'くらい', before: /(?:[円分間時日回人個本年歳度倍枚]|[これそあど][れの]|キロ)$/ }],
  側: [
    {
      from: 'がわ',
      to: 'そば',
      before: /^$|(?<!反対|[左右ちら])の$/,
      after: /^[にで](?![もは立]|問題|責任)/,
    },
  ],
  味: [{ from: 'み', to: 'あじ' }],
  白髪: [{ from: 'はくはつ', to: 'しらが', after: /^(?!の)/ }],
  夜: [{ from: 'よる', to: 'よ', after: /^が明け/ }],
  風: [{ from: 'かぜ', to: 'ふう', before: /(?:[こそあど]んな|いう)$/, after: /^[にな]/ }],
  臭い: [
    { from: 'くさ', to: 'にお', after: /^(?:を|が(?:し|す))/, lemma: '匂い' },
    { from: 'くさ', to: 'にお', before: /[のな]$/, after: /^[がはも]/, lemma: '匂い' },
  ],
  色: [{ from: 'しょく', to: 'いろ', before: /(?:何|焼き|髪|きつね)$/ }],
  人: [
    { from: 'じん', to: 'ひと', before: /(?:今|[毎今昨明]日|週末|最近|午後|[朝昼晩夜前昔]|夕方|今度|日中)$/ },
  ],
  丼: [{ from: 'どんぶり', to: 'どん', before: /(?:親子|カツ|牛|豚|天|海鮮|鉄火)$/ }],
  着: [{ from: 'ぎ', to: 'ちゃく', before: /[時分]$/ }],
  頃: [
    { from: 'ころ', to: 'ごろ', before: /この$/, after: /^(?!の)/ },
    { from: 'ころ', to: 'ごろ', before: /(?:いつ|[\d一二三四五六七八九十何](?:時半?|分|日|月|年))$/ },
  ],
  行き: [{ from: 'いき', to: 'ゆき', before: /[\p{Script=Han}ァ-ー]$/u }],
  四: [{ from: 'よん', to: 'し', after: /^、[五5５]/ }],
  六: tenth('ろっ', 'ろく'),
  八: tenth('はっ', 'はち'),
  分: ['ふん', 'ぷん'].flatMap((from) => [
    { from, to: 'ぶ', before: /(?<![緯経].*)度[\d一二三四五六七八九]$/ },
    { from, to: 'ぶ', after: /^咲/ },
  ]),
  数: [{ from: 'かず', to: 'すう', before: /[正負]の$/ }],
  露: [{ from: 'ろ', to: 'つゆ', after: /^[をがはもにで]/ }],
  抱く: [
    { from: 'だ', to: 'いだ', before: /(?:疑問|不安|夢|希望|危惧|野心|恐れ|感情|思い|期待|興味|関心)を$/ },
    { from: 'いだ', to: 'だ', before: /(?:ちゃん|ん坊|子|子ども|子供|孫|猫|犬|人形|娘|息子|[弟妹肩])を$/ },
  ],
  柄: [{ from: 'え', to: 'がら', after: /^の(?:悪|服|着物|シャツ|スカート|ワンピース)/ }],
  表: [
    { from: 'ひょう', to: 'おもて', before: /(?:封筒|はがき|紙|コイン)の$/ },
    { from: 'ひょう', to: 'おもて', after: /^(?:で(?:待|遊|子)|に出(?!てい))/ },
  ],
  訳: [{ from: 'わけ', to: 'やく', before: /(?:語|文|詩|小説)の$/ }],
  都: [{ from: 'と', to: 'みやこ', before: /の$/ }],
  額: [{ from: 'がく', to: 'ひたい', after: /^(?:に(?:手|汗|傷|しわ)|の汗|が(?:広|狭))/ }],
  笑: [{ from: 'えみ', to: 'わらい' }],
  月: weekday('月曜日', 'げつ', 'つき'),
  火: weekday('火曜日', 'か', 'ひ'),
  水: weekday('水曜日', 'すい', 'みず'),
  木: weekday('木曜日', 'もく', 'き'),
  土: weekday('土曜日', 'ど', 'つち'),
  日: [{ from: 'にち', to: 'じつ', before: /数$/ }, ...weekday('日曜日', 'にち', 'にち', 'ひ')],
  日間: [{ from: 'にちかん', to: 'じつかん', before: /数$/ }],
  遍: [{ from: 'ぺん', to: 'べん', before: /何$/ }],
  角: [
    { from: 'かく', to: 'つの', before: /(?:牛|鹿|鬼|羊|動物)(?:の|には?)$/ },
    { from: 'かく', to: 'つの', after: /^が.*本/ },
    { from: 'かく', to: 'かど', within: /^(?!.*(?:角形|直角|[\d十]度))/ },
  ],
  三重: [{ from: 'みえ', to: 'さんじゅう', after: /^(?:の塔|に(?:包|巻|な|重|折)|奏|丸)/ }],
  三日: [{ from: 'みっか', to: 'さんにち', before: /[二2２]、$/ }],
  五日: [{ from: 'いつか', to: 'ごにち', before: /[四4４]、$/ }],
  六日: [{ from: 'むいか', to: 'ろくにち', before: /[五5５]、$/ }],
  球: [{ from: 'たま', to: 'きゅう', within: /体積|半径|直径|表面積|球の形|完全な球/ }],
  弦: [{ from: 'つる', to: 'げん', within: /ギター|バイオリン|楽器|琴|三味線/ }],
  縁: [
    {
      from: 'えん',
      to: 'ふち',
      before: /(?:(?<![とこそ人]|何か|多[少生]|前世|夫婦|親子|家族|血)の|っ)$/,
      after: /^(?!が(?:あ|な|切|深|薄)|を(?:[切結感]|大[切事])|に感|で[知結])/,
    },
    { from: 'えん', to: 'ふち', after: /^(?:[取飾]|の(?:(?:な|[赤黒白青太細])い)?(?:眼鏡|めがね|メガネ))/ },
  ],
  陽: [
    { from: 'ひ', to: 'よう', before: /陰と$/ },
    { from: 'ひ', to: 'よう', after: /^(?:[ァ-ヶ]|の(?:性格|気))/ },
  ],
  九分: [{ from: 'きゅうふん', to: 'くぶ', after: /^[通ど]/ }],
  一文: [{ from: 'いちぶん', to: 'いちもん', after: /^(?:無し|なし)/ }],
  留める: [{ from: 'と', to: 'とど', before: /(?:記憶に|名を)$/ }],
  潜る: [
    { from: 'くぐ', to: 'もぐ', before: /[にへ]$/ },
    { from: 'もぐ', to: 'くぐ', before: /(?:門|鳥居|トンネル|のれん|暖簾)を$/ },
  ],
  罰: [{ from: 'ばち', to: 'ばつ', after: /^(?!が?[当あ]た)/ }],
  被る: [{ from: 'こうむ', to: 'かぶ', before: /(?:帽子|布団|ふとん|毛布|面|ヘルメット|水|ほこり)を$/ }],
  描く: [
    { from: 'えが', to: 'か', before: /(?:絵|図|漫画|マンガ|イラスト|顔|[線丸円])を?$/ },
    { from: 'えが', to: 'か', after: /^た絵/ },
  ],
  床: [
    { from: 'ゆか', to: 'とこ', before: /(?<![がを])$/, after: /^に(?:入|就|つ[いきく](?!た[傷汚染跡]))/ },
  ],
  局: [{ from: 'つぼね', to: 'きょく' }],
  値: [{ from: 'あたい', to: 'ね', after: /^[がはを](?:上|下|張|崩|つけ)/ }],
  生物: [{ from: 'せいぶつ', to: 'なまもの', before: /(?<![なのいたる])$/, after: /^[をは]食べ(?!物)/ }],
  風車: [{ from: 'かざぐるま', to: 'ふうしゃ', within: /オランダ|発電|風力/ }],
  目下: [{ from: 'もっか', to: 'めした', after: /^の[人者]/ }],
  最中: [{ from: 'さいちゅう', to: 'もなか', after: /^を/ }],
  色紙: [{ from: 'いろがみ', to: 'しきし', within: /サイン|寄せ書き|俳句|短歌|色紙[をに][書か]/ }],
  分別: [{ from: 'ふんべつ', to: 'ぶんべつ', within: /ごみ|ゴミ|資源|回収|収集/ }],
  // A file that doesn't open, ひらけない.
  開ける: [
    {
      from: 'あ',
      to: 'ひら',
      before: /(?:ファイル|リンク|ページ|アプリ|サイト|画像|動画|メール)[がはも]$/,
      lemma: '開く',
    },
  ],
  放つ: [{ from: 'はな', to: 'ほう', after: /^(?:てお|と[いけく])/, lemma: '放っておく' }],
  朝: [{ from: 'ちょう', to: 'あさ', after: /^日本/ }],
  // 春嫌い, said in a chat, dislikes spring.
  嫌い: [{ from: 'ぎら', to: 'きら', before: /(?<![人女男強])$/, after: /^(?:$|です|だ|なん)/ }],
  弾ける: [{ from: 'はじ', to: 'ひ', within: /ピアノ|ギター|バイオリン|楽器|曲/ }],
  止める: [
    {
      from: 'と',
      to: 'や',
      before: /(?:たばこ|タバコ|煙草|酒|仕事|会社|学校|アルバイト|^[^が]*[うくぐすつぬぶむる]の)を$/,
    },
  ],
  空く: [
    { from: 'あ', to: 'す', before: /(?:腹|なか|電車|バス|道|店)(?:[がはも][^がは]*)?$/ },
    { from: 'あ', to: 'す', after: /^てい?る(?:電車|バス|道)/ },
  ],
  辛い: [
    { from: 'つら', to: 'から', after: /^(?:ない)?(?:もの|物)(?!です|だ)/ },
    {
      from: 'つら',
      to: 'から',
      within:
        /食べ|料理|味|魚|(?<!筋)肉|鍋|甘い|おいし|辛[くか].*水|カレー|スープ|ラーメン|キムチ|ソース|わさび|からし|唐辛子|辛い物/,
    },
  ],
  金: [
    ...weekday('金曜日', 'きん', 'きん', 'かね', 'きむ'),
    // 入学金を払う.
    { from: 'きん', to: 'きん', before: /(?![日月年週朝])\p{Script=Han}$/u },
    {
      from: 'きん',
      to: 'かね',
      after:
        /^(?:な[いくか]|を(?:払|貸|借|使|稼|返|た[めま]|貯|出|だま|盗|寄付)|が(?:な[いくか]|足り|かか)|のため|なり|に(?:困|な[らる]))/,
    },
    { from: 'きん', to: 'かね', before: /(?:額の|借りた|貸した|払った|もらった)$/ },
  ],
  間: [
    {
      from: 'ま',
      to: 'あいだ',
      before: /(?:[のたうくぐすつぬぶむる]|[長短な]い)(?<!瞬く)$/,
      after: /^(?!が(?:あ|悪|空)|もな)/,
    },
  ],
  開く: [
    {
      from: 'ひら',
      to: 'あ',
      before:
        /(?:ドア|戸|扉|窓|門|[店屋館局院堂園]|ふた|穴|口|目|鍵|箱|かばん|銀行|市場|スーパー|デパート|コンビニ|レストラン|玄関)(?:[がはも][^がを]*)?$/,
      after: /^(?!れ)/,
    },
    { from: 'ひら', to: 'あ', after: /^(?:て?い?[るた])お?(?:店|窓|ドア|戸|扉|門|席)/ },
    { from: 'ひら', to: 'あ', before: /(?:毎日|まだ|もう|から|まで|時間)$/, after: /^て/ },
  ],
};

const RULES_BY_WORD = new Map(Object.entries(RULES));

function readInContext(
  token: StoredJapaneseToken,
  index: number,
  tokens: readonly StoredJapaneseToken[],
): StoredJapaneseToken {
  const rules = RULES_BY_WORD.get(token.lemma ?? token.surface)?.filter(({ from }) =>
    token.reading.startsWith(from),
  );
  if (!rules?.length) return token;
  const before = textOf(tokens.slice(0, index)).split(SENTENCE_END).at(-1) ?? '';
  const [after = ''] = textOf(tokens.slice(index + 1)).split(SENTENCE_END);
  const rule = rules.find(
    (known) =>
      (known.before?.test(before) ?? true) &&
      (known.after?.test(after) ?? true) &&
      (known.within?.test(before + token.surface + after) ?? true),
  );
  if (!rule) return token;
  const isName = token.posDetail?.[0] === '固有名詞';
  const reading = rule.to + token.reading.slice(rule.from.length);
  return {
    ...token,
    reading,
    ...(rule.lemma && { lemma: rule.lemma }),
    ...(isName && { posDetail: ['一般'] }),
  };
}

const SENTENCE_END = /[。！？!?\n]/;

/** Of several right readings, the one that people use when they speak. */
const USUAL_READINGS: Record<string, string> = {
  日本: 'にほん',
  明後日: 'あさって',
  一昨年: 'おととし',
  五分: 'ごふん',
  何分: 'なんぷん',
  四足: 'よんそく',
  数行: 'すうぎょう',
  十文字: 'じゅうもじ',
  大谷: 'おおたに',
  羽田: 'はねだ',
  二名: 'にめい',
  御手洗: 'おてあらい',
  国中: 'くにじゅう',
  町中: 'まちじゅう',
  港町: 'みなとまち',
  守り: 'まもり',
  木の実: 'きのみ',
  世論: 'よろん',
  重複: 'ちょうふく',
  宝物: 'たからもの',
  平地: 'へいち',
  年月: 'ねんげつ',
  態々: 'わざわざ',
};

const READINGS_BY_WORD = new Map(Object.entries(USUAL_READINGS));

function readUsually(
  token: StoredJapaneseToken,
  index: number,
  tokens: readonly StoredJapaneseToken[],
): StoredJapaneseToken {
  const { surface, reading, posDetail = [] } = token;
  if (surface === '大分' && !/^(接尾|格助詞)$/.test(tokens[index + 1]?.posDetail?.[0] ?? '')) {
    return { ...token, reading: 'だいぶ', pos: '副詞', posDetail: ['一般'] };
  }
  if (surface === '雨' && posDetail[0] === '接尾') return { ...token, reading: 'あめ', posDetail: ['一般'] };
  return { ...token, reading: READINGS_BY_WORD.get(surface) ?? reading };
}

/** 雨がたくさん降ります is rain that falls, ふる; 雨なので駅で降ります is somebody who gets off, おりる. */
function readFallingRain(
  token: StoredJapaneseToken,
  index: number,
  tokens: readonly StoredJapaneseToken[],
): StoredJapaneseToken {
  if (token.surface !== '降り') return token;
  const rain = tokens.slice(0, index).findLastIndex(({ surface }) => /[雨雪]$/.test(surface));
  const between = tokens.slice(rain + 1, index);
  const isRain =
    rain >= 0 &&
    /^(?:の?$|[がはも、]|など)/.test(textOf(between)) &&
    !between.some(({ pos, surface }) => /動詞$/.test(pos) || surface === 'を');
  if (!isRain) return token;
  return { ...token, reading: 'ふり', lemma: '降る', conjugationType: '五段・ラ行' };
}
