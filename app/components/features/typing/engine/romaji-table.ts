/** By first letter: each spelling with the kana that it stands for, the usual one first. */
const SPELLINGS = `
a:あ i:い u:う e:え o:お/を -:ー
ka:か ki:き ku:く ke:け ko:こ kya:きゃ kyi:きぃ kyu:きゅ kye:きぇ kyo:きょ kwa:くぁ
ca:か cu:く co:こ chi:ち cha:ちゃ chu:ちゅ che:ちぇ cho:ちょ cya:ちゃ cyi:ちぃ cyu:ちゅ cye:ちぇ cyo:ちょ
qa:くぁ qi:くぃ qu:くぅ qe:くぇ qo:くぉ
ga:が gi:ぎ gu:ぐ ge:げ go:ご gya:ぎゃ gyi:ぎぃ gyu:ぎゅ gye:ぎぇ gyo:ぎょ gwa:ぐぁ
sa:さ si:し shi:し su:す se:せ so:そ sha:しゃ shu:しゅ she:しぇ sho:しょ
sya:しゃ syi:しぃ syu:しゅ sye:しぇ syo:しょ
za:ざ zi:じ zu:ず ze:ぜ zo:ぞ zya:じゃ zyi:じぃ zyu:じゅ zye:じぇ zyo:じょ
ji:じ ja:じゃ ju:じゅ je:じぇ jo:じょ jya:じゃ jyi:じぃ jyu:じゅ jye:じぇ jyo:じょ
ta:た ti:ち/てぃ tu:つ/とぅ tsu:つ te:て to:と tya:ちゃ tyi:ちぃ tyu:ちゅ tye:ちぇ tyo:ちょ
tha:てゃ thi:てぃ thu:てゅ the:てぇ tho:てょ tsa:つぁ tsi:つぃ tse:つぇ tso:つぉ twu:とぅ
da:だ di:ぢ/でぃ du:づ/どぅ de:で do:ど
dya:ぢゃ/でゃ dyi:ぢぃ/でぃ dyu:ぢゅ/でゅ dye:ぢぇ/でぇ dyo:ぢょ/でょ
dha:でゃ dhi:でぃ dhu:でゅ dhe:でぇ dho:でょ dwu:どぅ
na:な ni:に nu:ぬ ne:ね no:の nya:にゃ nyi:にぃ nyu:にゅ nye:にぇ nyo:にょ nn:ん n':ん
xn:ん xa:ぁ xi:ぃ xu:ぅ xe:ぇ xo:ぉ xya:ゃ xyu:ゅ xyo:ょ xtu:っ xtsu:っ xwa:ゎ xka:ヵ xke:ヶ
ha:は hi:ひ hu:ふ he:へ ho:ほ hya:ひゃ hyi:ひぃ hyu:ひゅ hye:ひぇ hyo:ひょ
fu:ふ fa:ふぁ fi:ふぃ fe:ふぇ fo:ふぉ fya:ふゃ fyu:ふゅ fyo:ふょ
ba:ば bi:び bu:ぶ be:べ bo:ぼ bya:びゃ byi:びぃ byu:びゅ bye:びぇ byo:びょ
pa:ぱ pi:ぴ pu:ぷ pe:ぺ po:ぽ pya:ぴゃ pyi:ぴぃ pyu:ぴゅ pye:ぴぇ pyo:ぴょ
ma:ま mi:み mu:む me:め mo:も mya:みゃ myi:みぃ myu:みゅ mye:みぇ myo:みょ
ya:や yu:ゆ yo:よ
ra:ら ri:り ru:る re:れ ro:ろ rya:りゃ ryi:りぃ ryu:りゅ rye:りぇ ryo:りょ
wa:わ wi:うぃ/ゐ we:うぇ/ゑ wo:を wyi:ゐ wye:ゑ wha:うぁ whi:うぃ whe:うぇ who:うぉ
va:ゔぁ vi:ゔぃ vu:ゔ ve:ゔぇ vo:ゔぉ vya:ゔゃ vyu:ゔゅ vyo:ゔょ
la:ぁ li:ぃ lu:ぅ le:ぇ lo:ぉ lya:ゃ lyu:ゅ lyo:ょ ltu:っ ltsu:っ lwa:ゎ lka:ヵ lke:ヶ`;

/** The spelling that hints suggest for a kana, or for a kana with the small one that follows it. */
const SUGGESTIONS = `
あ:a い:i う:u え:e お:o か:ka き:ki く:ku け:ke こ:ko さ:sa し:shi す:su せ:se そ:so
た:ta ち:chi つ:tsu て:te と:to な:na に:ni ぬ:nu ね:ne の:no は:ha ひ:hi ふ:fu へ:he ほ:ho
ま:ma み:mi む:mu め:me も:mo や:ya ゆ:yu よ:yo ら:ra り:ri る:ru れ:re ろ:ro わ:wa を:wo
が:ga ぎ:gi ぐ:gu げ:ge ご:go ざ:za じ:ji ず:zu ぜ:ze ぞ:zo だ:da ぢ:di づ:du で:de ど:do
ば:ba び:bi ぶ:bu べ:be ぼ:bo ぱ:pa ぴ:pi ぷ:pu ぺ:pe ぽ:po
きゃ:kya きゅ:kyu きょ:kyo ぎゃ:gya ぎゅ:gyu ぎょ:gyo しゃ:sha しゅ:shu しぇ:she しょ:sho
じゃ:ja じゅ:ju じぇ:je じょ:jo ちゃ:cha ちゅ:chu ちぇ:che ちょ:cho ぢゃ:dya ぢゅ:dyu ぢょ:dyo
にゃ:nya にゅ:nyu にょ:nyo ひゃ:hya ひゅ:hyu ひょ:hyo びゃ:bya びゅ:byu びょ:byo
ぴゃ:pya ぴゅ:pyu ぴょ:pyo みゃ:mya みゅ:myu みょ:myo りゃ:rya りゅ:ryu りょ:ryo
ふぁ:fa ふぃ:fi ふぇ:fe ふぉ:fo てぃ:ti でぃ:di でゅ:dyu とぅ:tu どぅ:du うぃ:wi うぇ:we うぉ:who
ゔ:vu ゔぁ:va ゔぃ:vi ゔぇ:ve ゔぉ:vo
ぁ:xa ぃ:xi ぅ:xu ぇ:xe ぉ:xo ゃ:xya ゅ:xyu ょ:xyo っ:xtu ゎ:xwa ー:-`;

/**
 * The order of the kana matters: without a fitting target the conversion takes the first, so ti
 * becomes ち, and てぃ only where the target asks for it. Must be filled before the prefixes below,
 * which are collected from it while the module loads.
 */
export const ROMAJI_KANA: ReadonlyMap<string, readonly string[]> = new Map(
  entriesOf(SPELLINGS).map(([spelling, kana]) => [spelling, kana.split('/')]),
);

/**
 * A key is one kana or a kana with its small one, so a lookup has to try two characters before
 * one; otherwise きゃ would be spelled as き.
 */
export const PREFERRED_ROMAJI: ReadonlyMap<string, string> = new Map(entriesOf(SUGGESTIONS));

/** The beginnings of the longer spellings, each with all the kana that it can still become. */
export const ROMAJI_PREFIXES: ReadonlyMap<string, ReadonlySet<string>> = collectPrefixes();

/** The vowels that may be typed for a ー, by the kana before it. */
export const LONG_VOWEL_KEYS: ReadonlyMap<string, string> = new Map(
  (
    [
      ['a', 'あかさたなはまやらわがざだばぱぁゃゎ'],
      ['i', 'いきしちにひみりぎじぢびぴぃ'],
      ['u', 'うくすつぬふむゆるぐずづぶぷぅゅゔ'],
      ['ei', 'えけせてねへめれげぜでべぺぇ'],
      ['ou', 'おこそとのほもよろをごぞどぼぽぉょ'],
    ] as const
  ).flatMap(([vowels, kana]) => Array.from(kana, (before): [string, string] => [before, vowels])),
);

/**
 * Matches exactly one character and knows lower case only, so callers lower the key first. Without
 * a global flag, test() keeps no position between calls and the shared expression can be used
 * again and again.
 */
export const ROMAJI_INPUT_KEY = /^[a-z'-]$/;
/**
 * Each vowel is a complete spelling too, so the conversion can still make a kana of it when the
 * letters before it lead nowhere: whu becomes whう.
 */
export const ROMAJI_VOWELS = 'aiueo';
/** Doubled, each of them types a small っ. */
export const SOKUON_CONSONANTS = 'bcdfghjklmpqrstvwxyz';

/**
 * Entries are parted by white space and their two halves by the colon, so neither can be part of a
 * spelling. Several kana stay joined by their slash here; only the romaji map splits them.
 */
function entriesOf(table: string): [string, string][] {
  return table
    .trim()
    .split(/\s+/)
    .map((entry) => {
      const [key = '', value = ''] = entry.split(':');
      return [key, value];
    });
}

/**
 * Gathers under each beginning the outputs of every spelling that goes on from it: ts leads to つ,
 * つぁ, つぃ, つぇ and つぉ, and t to these and the others on t.
 */
function collectPrefixes(): Map<string, Set<string>> {
  const prefixes = new Map<string, Set<string>>();
  for (const [spelling, outputs] of ROMAJI_KANA) {
    // Stops short of the whole spelling, so a finished one is never listed as its own beginning.
    // No spelling in the table begins another either, which lets a complete one be taken at once;
    // a lone n is only a beginning and has to wait for the next key.
    for (let length = 1; length < spelling.length; length += 1) {
      const prefix = spelling.slice(0, length);
      prefixes.set(prefix, new Set([...(prefixes.get(prefix) ?? []), ...outputs]));
    }
  }
  return prefixes;
}
