import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { gunzipSync } from 'node:zlib';
import { rootFolder } from './run';

// Lists the readings and English meanings of common kanji, the most used first, from the Debian package
// `kanjidic-xml`:
//   npx tsx scripts/make-kanji-readings.ts …/kanjidic2.xml.gz

/** What everybody knows, though the list has a rarer reading of the character in front: 鮪 is no しび. */
const USUAL = new Map(
  `鮪まぐろ 猪いのしし 雄おす 雌めす 黴かび 籤くじ 躾しつけ 皺しわ 訛なまり 鋸のこぎり 咽のど 鋏はさみ 埃ほこり 俎まないた 蝿はえ 蠅はえ
  一ひと.つ 二ふた.つ 三みっ.つ 四よん 五いつ.つ 六むっ.つ 八やっ.つ 九ここの.つ 大おお.きい 天あま- 後あと 入はい.る 分わ.かる
  食た.べる 魚さかな 私わたし 重おも.い 図はか.る 明あか.るい 夜よる 試ため.す 転ころ.ぶ 増ふ.える 好す.く 歯は 次つぎ 治なお.る
  静しず.か 戦たたか.う 側がわ 探さが.す 断ことわ.る 恥は.ずかしい 遅おそ.い 直なお.す 難むずか.しい 捕つか.まえる 訪たず.ねる
  欲ほ.しい 連つ.れる 形かたち 怒おこ.る 幸しあわ.せ 伝つた.える 煙けむり 並なら.ぶ 汚きたな.い 畳たたみ 触さわ.る 震ふる.える
  粉こな 暴あば.れる 恋こい 混ま.ぜる 荒あ.れる 温あたた.かい 暖あたた.かい 柔やわ.らかい 祭まつ.り 羽はね 省はぶ.く 厳きび.しい
  寂さび.しい 懐なつ.かしい 締し.める 隣となり 溺おぼ.れる 賑にぎ.やか 濡ぬ.れる 詫わ.びる 拭ふ.く 餌えさ 畑はたけ 志こころざし
  応こた.える 扱あつか.う 悔くや.しい 凄すご.い 呆あき.れる 剃そ.る 炒いた.める 歪ゆが.む 穿は.く 渋しぶ.い 床ゆか 怠なま.ける
  覗のぞ.く 眩まぶ.しい 轢ひ.く 騙だま.す 咳せき
  亡な.くなる 呪のろ.う 爽さわ.やか 唆そそのか.す 淫みだ.ら 煎い.る 剥は.がす 蔑さげす.む 弄もてあそ.ぶ 詣もう.でる`
    .split(/\s+/)
    .map(([character = '', ...reading]) => [character, reading.join('')]),
);

/** Only old texts have words of their own for these: nobody reads 英 as はなぶさ today, or 候 as そうろう. */
const WITHOUT_KUN =
  '英験勉存徒給警適識容偶貨械簡喫均庫算則団停普武復帽領環玄視剤条釈属態丁帳徴典哲輩標漫愉唯覧呂功抗択拡較検護往稚是睡' +
  '邪証録卒渉依慮宣寧緊挨拶噌碗醤' +
  '欧況候稽荘旺塑陶酎巾抽枢昧朴郎奈那羅項陳冶汰鉱須椎媒彙瘍拉鬱嘱詮畿奇戚斎采圏亜緯郭轄概';

/** Measures and coins that a character once stood for: nobody reads 立 as a litre. */
const OLD_UNITS = /^(?:ぐらむ|るうぶる|シリング|センチ|セント|ダース|デシメートル|フラン|メエトル|リットル)$/;

const [, , file] = process.argv;
if (!file) throw new Error('Name the file kanjidic2.xml.gz');
const lines = gunzipSync(readFileSync(file))
  .toString('utf8')
  .split('<character>')
  .flatMap((entry) => {
    const character = /<literal>(.+)<\/literal>/.exec(entry)?.[1];
    if (!character || !(USUAL.has(character) || /<(grade|freq|jlpt)>/.test(entry))) return [];
    const textsOf = (tag: RegExp) =>
      [...entry.matchAll(tag)].map(([, text = '']) => text.replaceAll('&amp;', '&').trim());
    const meanings = textsOf(/<meaning>([^<]+)</g).filter((meaning) => !/radical \(no/.test(meaning));
    const readingsOf = (tag: RegExp) => textsOf(tag).filter((reading) => !OLD_UNITS.test(reading));
    const on = readingsOf(/<reading r_type="ja_on">([^<]+)</g);
    const usual = USUAL.get(character);
    const kun = new Set([...(usual ? [usual] : []), ...readingsOf(/<reading r_type="ja_kun">([^<]+)</g)]);
    const read = WITHOUT_KUN.includes(character) ? [] : [...kun];
    return [character, on.join(' '), read.join(' '), meanings.join('; ')].join('\t');
  });
writeFileSync(join(rootFolder, 'server/content/dictionary/kanji-readings.tsv'), `${lines.join('\n')}\n`);
console.log(`${lines.length} characters`);
