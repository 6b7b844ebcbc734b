import { type Clause, isMine, moodOf, textOf } from './clause';

/** Something that I set out to do, and may do any day. Only such things follow each other within a sentence. */
export const isActivity = (clause: Clause): boolean =>
  moodOf(clause) === 'event' && isMine(clause) && !isFact(clause) && !UNPLANNED.test(textOf(clause));

/** What is always so. */
export const isFact = (clause: Clause): boolean => 'episode' in clause && clause.episode.mood === 'now';

/** What was said, what came about by itself, and what changes a life. */
const UNPLANNED =
  /」と|。|(?:なり|でき|わかり|あり|無くし|なくし|落とし|忘れ|思い出し|思いつき|驚き|びっくりし|疲れ|痩せ|なくなり|もらい|いただき|つき|持ち|決め|変え|やめ|始め|続け|育て|建て|引っ越し|下宿し|卒業し|入社し|出席し|反対し|踏み|見つけ|助け|離れ|知り|止まり|しかり|寄り|着き|到着し|頼み|聞こえ|見え|[にて]い)ました$/;

const OUTDOORS =
  /公園|山|海|川|森|林|池|庭|橋|散歩|歩き|走り|泳ぎ|自転車|花見|花火|[花鳥星月空]を見|写真.*撮り|[町店]|駅|旅行/;

/** What goes on at the desk, at table, at home, in town, on the way and outdoors. */
const SCENES: readonly RegExp[] = [
  /(?:^|、)学校で|教室|(?:[本書文字語]|雑誌|新聞|漫画|小説|手紙|日記|宿題|質問|復習|予習|テスト).*(?:読み|書き|し|受け|覚え|習い|調べ|借り|返し)ました/,
  /(?:食べ|飲み|作り|焼き|切り|漬け)ました|(?:パン|肉|魚|野菜|卵|果物|りんご|みかん|トマト|いちご|米|お菓子|ケーキ).*買いました/,
  /掃除|洗濯|洗いまし|片付け|風呂|シャワー|磨き|寝ました|部屋|窓を|テレビ|ニュース|料理を作り|ご飯を作り|家で|家に帰り|起き/,
  /買い|払い|デパート|スーパー|店|町[をに]|銀行|郵便局|レストラン|映画館|美術館|友だちに会い|食事をし|髪を切り/,
  /駅|切符|地図|電車|新幹線|バスに|船|飛行|ホテル|旅行|荷物/,
  /公園|山|海|川|森|林|池|散歩|歩き|走り|泳ぎ|花を見|鳥を見|星を見/,
  /歌い|弾き|踊り|音楽|歌を/,
];

export function areOfOneScene(clause: Clause, other: Clause): boolean {
  const [text, otherText] = [textOf(clause), textOf(other)];
  return SCENES.some((scene) => scene.test(text) && scene.test(otherText));
}

/** Nobody tells in which month he opened a window, or what he did by day in the morning. */
export const isWorthTime = (clause: Clause, times = clause.times): boolean =>
  (!(times.some(({ kind }) => kind === 'part') && /[朝昼夜]/.test(textOf(clause))) &&
    !times.some(({ word }) => SEASON.test(word))) ||
  (moodOf(clause) === 'event' ? LASTING : CLIMATE).test(textOf(clause));

const CLIMATE = /^(?:雨|雪|寒|暑|涼し|暖か)/;
const SEASON = /年$|[^曜]月$|^[春夏秋冬]/;
const LASTING =
  /^[^「]*(?:旅行|行き|泳ぎ|登り|習い|勉強し|働き|始め|やめ|卒業|入学|入社|引っ越|建て|結婚|生まれ|会い|アルバイト|経験|一人暮らし|下宿|花見|花火|祭り|テスト|試験|(?:[服靴車机]|コート|セーター|上着|帽子|手袋|時計|ベッド|テーブル)を買い|写真|遊び|降り)/;

/** The weather matters outdoors, and how I was whenever I had something to do. */
export function mattersTo(state: Clause, clause: Clause): boolean {
  if (moodOf(state) === 'event' || !isActivity(clause)) return false;
  const [how, done] = [textOf(state), textOf(clause)];
  return (
    (WEATHER.test(how) && OUTDOORS.test(done) && !WEATHER.test(done) && !(WET.test(how) && SKY.test(done))) ||
    (TIRING.test(how) && EFFORT.test(done))
  );
}

const WEATHER = /天気|雨|雪が|風が|夕立|寒|暑|涼し|暖か|晴れ|曇/;
const WET = /雨|雪|台風|夕立|曇/;
const SKY = /[星月空]を|太陽|夕日/;
const TIRING = /痛|疲れ|眠|忙し|時間がな|寝ませ|休みませ|具合|病気|風邪/;
const EFFORT = /勉強|仕事|宿題|練習|読み|書き|調べ|覚え|習い|作り|掃除|洗濯|手伝い|働き/;

/** How it was comes first, then what is done early in a day. */
export function hourOf(clause: Clause): number {
  const mood = moodOf(clause);
  if (mood !== 'event') return mood === 'good' ? -2 : -1;
  const text = textOf(clause);
  if (LATE.test(text)) return MIDDAY + 0.1;
  const hour = HOURS.findIndex((done) => done.test(text));
  return hour < 0 ? MIDDAY : hour;
}

const HOURS = [
  /起き/,
  /朝ご飯|朝食|おはよう|顔を洗|いってきます|家を出/,
  /午前|切符|地図を買/,
  /昼ご飯|昼食|こんにちは/,
  /晩ご飯|夕飯|夕食|こんばんは/,
  /家に帰|ただいま/,
  /お風呂|シャワー/,
  /寝|お休み」/,
];
const MIDDAY = 3.5;
/** Behind what is bought or cooked for it. */
const LATE = /^(?!.*[朝昼晩夕]).*(?:食べ|飲み|払い)ました$/;
