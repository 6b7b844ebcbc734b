import type { StoredJapaneseToken } from '@wendle/common';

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
  この間: [{ from: 'このかん', to: 'このあいだ' }],
  その間: [{ from: 'そのかん', to: 'そのあいだ' }],
  その後: [{ from: 'そのご', to: 'そのあと', after: /^で/ }],
  一日: [
    { from: 'いちにち', to: 'ついたち', before: /(?<![正かカヵケヶ])月の$/ },
    { from: 'いちにち', to: 'ついたち', before: /(?:今日|明日|昨日)は$/, after: /^(?:です|だ(?!け)|でし)/ },
    { from: 'いちにち', to: 'ついたち', before: /^$|、$|月は$/, after: /^(?:から(?!二日)|まで)/ },
  ],
  一足: [{ from: 'ひとあし', to: 'いっそく', after: /^[^先早遅違]/ }],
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
  後: [
    { from: 'ご', to: 'あと', before: /^$|、$/ },
    { from: 'こう', to: 'あと' },
  ],
  方: [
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
      after: /^(?:[をがはもに、]|です|作り|の(?!大統領|政府|国|軍|経済))/,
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
  主: [{ from: 'おも', to: 'あるじ', after: /^(?:[がをはも]|です|だ)/ }],
  臭い: [
    { from: 'くさ', to: 'にお', after: /^(?:を|が(?:し|す))/ },
    { from: 'くさ', to: 'にお', before: /[のな]$/, after: /^[がはも]/ },
  ],
  色: [{ from: 'しょく', to: 'いろ', before: /(?:何|焼き|髪)$/ }],
  人: [{ from: 'じん', to: 'ひと', before: /(?:今|今日|毎日)$/ }],
  丼: [{ from: 'どんぶり', to: 'どん', before: /(?:親子|カツ|牛|豚|天|海鮮|鉄火)$/ }],
  着: [{ from: 'ぎ', to: 'ちゃく', before: /[時分]$/ }],
  頃: [
    { from: 'ころ', to: 'ごろ', before: /いつ$/ },
    { from: 'ころ', to: 'ごろ', before: /この$/, after: /^(?!の)/ },
    { from: 'ころ', to: 'ごろ', before: /[\d一二三四五六七八九十何](?:時半?|分|日|月|年)$/ },
  ],
  行き: [{ from: 'いき', to: 'ゆき', before: /[\p{Script=Han}ァ-ー]$/u }],
  鶏: [{ from: 'にわとり', to: 'とり', after: /^(?:もも|むね|胸|ささみ|ひき|肉|皮|ガラ|がら)/ }],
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
  日: weekday('日曜日', 'にち', 'ひ'),
  角: [
    { from: 'かく', to: 'つの', before: /(?:牛|鹿|鬼|羊|動物)(?:の|には?)$/ },
    { from: 'かく', to: 'つの', after: /^が.*本/ },
    { from: 'かく', to: 'かど', within: /^(?!.*(?:角形|直角|[\d十]度))/ },
  ],
  三日: [{ from: 'みっか', to: 'さんにち', before: /[二2２]、$/ }],
  五日: [{ from: 'いつか', to: 'ごにち', before: /[四4４]、$/ }],
  六日: [{ from: 'むいか', to: 'ろくにち', before: /[五5５]、$/ }],
  弾ける: [{ from: 'はじ', to: 'ひ', within: /ピアノ|ギター|バイオリン|楽器|曲/ }],
  止める: [
    {
      from: 'と',
      to: 'や',
      before: /(?:たばこ|タバコ|煙草|酒|仕事|会社|学校|アルバイト|^[^が]*[うくぐすつぬぶむる]の)を$/,
    },
  ],
  空く: [
    { from: 'あ', to: 'す', before: /(?:腹|なか|電車|バス|道|店)[がはも][^がは]*$/ },
    { from: 'あ', to: 'す', after: /^てい?る(?:電車|バス|道)/ },
    { from: 'す', to: 'あ', before: /(?:席|部屋|時間|手|穴|椅子)[がはも][^がは]*$/ },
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
        /^(?:を(?:払|貸|借|使|稼|返|た[めま]|貯|出|だま|盗|寄付)|が(?:な[いくか]|足り|かか)|のため|なり|に(?:困|な[らる]))/,
    },
    { from: 'きん', to: 'かね', before: /(?:額の|借りた|貸した|払った|もらった)$/ },
  ],
  間: [
    {
      from: 'ま',
      to: 'あいだ',
      before: /(?:[のたうくぐすつぬぶむる]|[長短な]い)$/,
      after: /^(?!が(?:あ|悪|空)|もな)/,
    },
    { from: 'あいだ', to: 'ま', before: /る$/, after: /^も(?:な|あり)/ },
  ],
  開く: [
    {
      from: 'ひら',
      to: 'あ',
      before:
        /(?:ドア|戸|扉|窓|門|[店屋館局院堂園]|ふた|口|目|鍵|箱|かばん|銀行|市場|スーパー|デパート|コンビニ|レストラン)[がはも][^がを]*$/,
      after: /^(?!れ)/,
    },
    { from: 'ひら', to: 'あ', after: /^(?:て?い?[るた])お?(?:店|窓|ドア|戸|扉|門|席)/ },
    { from: 'ひら', to: 'あ', before: /(?:毎日|まだ|もう|から|まで|時間)$/, after: /^て/ },
  ],
};

const RULES_BY_WORD = new Map(Object.entries(RULES));

export function readInContext(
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

export const textOf = (tokens: readonly StoredJapaneseToken[]) =>
  tokens.map(({ surface }) => surface).join('');
