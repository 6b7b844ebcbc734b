import { type Clause, isMine, moodOf, textOf } from './clause';
import { TOPICS, type Topic } from './topics';

const isAbout = (clause: Clause, topic: Topic): boolean =>
  'episode' in clause ? clause.episode.topics.has(topic) : TOPICS[topic].test(textOf(clause));

/** Something that I set out to do, and may do any day. Only such things follow each other within a sentence. */
export const isActivity = (clause: Clause): boolean =>
  'episode' in clause
    ? clause.episode.mood === 'did'
    : moodOf(clause) === 'event' && isMine(clause) && !UNPLANNED.test(textOf(clause));

/** What is always so. */
export const isFact = (clause: Clause): boolean => 'episode' in clause && clause.episode.mood === 'now';

/** What came about by itself, and what changes a life. */
const UNPLANNED =
  /」と|。|(?:なり|でき|わかり|あり|無くし|なくし|落とし|忘れ|思い出し|思いつき|驚き|びっくりし|疲れ|痩せ|なくなり|もらい|いただき|つき|持ち|決め|変え|やめ|始め|続け|育て|建て|引っ越し|下宿し|卒業し|入社し|出席し|反対し|踏み|見つけ|助け|離れ|知り|止まり|しかり|寄り|着き|到着し|頼み|聞こえ|見え|[にて]い)ました$/;

const SCENES = ['desk', 'table', 'home', 'town', 'way', 'nature', 'music'] as const;

/** Nobody who has just taken a train takes the next one at once, or cooks and then comes home. */
export const areOfOneScene = (clause: Clause, other: Clause): boolean =>
  !(isRide(clause) && isRide(other)) &&
  !comesBackFrom(clause, other) &&
  !comesBackFrom(other, clause) &&
  SCENES.some((scene) => isAbout(clause, scene) && isAbout(other, scene));

const comesBackFrom = (clause: Clause, other: Clause): boolean =>
  isAbout(clause, 'homecoming') && isAbout(other, 'home') && hourOf(other) <= hourOf(clause);

const isRide = (clause: Clause): boolean =>
  ('vehicle' in clause && clause.vehicle !== null) || /乗り(?:換え)?ました$/.test(textOf(clause));

/** Nobody tells in which month he opened a window, or what he did by day in the morning. */
export function isWorthTime(clause: Clause, times = clause.times): boolean {
  if (isAbout(clause, moodOf(clause) === 'event' ? 'lasting' : 'climate')) return true;
  const text = textOf(clause);
  const isPart = times.some(({ kind }) => kind === 'part');
  const isFar = times.some(({ word, kind }) => kind !== 'part' && !NEAR.test(word));
  return (
    !(isPart && /[朝昼夜]|一日/.test(text)) &&
    !(isFar && TRIFLE.test(text)) &&
    !times.some(({ word }) => SEASON.test(word))
  );
}

const NEAR = /^(?:一?昨[日夜]|今[日朝晩]|明日|毎|時々)/;
const TRIFLE = /(?:磨き|浴び|風呂に入り|[点つ]け|消し|開け|閉め)ま(?:す|した)$/;

/** Too much for a day that is told of on the next. */
export const isJourney = (clause: Clause): boolean =>
  /旅行をし|国に行き/.test(textOf(clause)) ||
  ('verb' in clause && [clause.place, ...clause.objects].some((noun) => noun?.tags?.includes('overseas')));

const SEASON = /年$|[^曜]月$|^[春夏秋冬]/;

/** The weather matters outdoors, and how I was whenever I had something to do. */
export function mattersTo(state: Clause, clause: Clause): boolean {
  if (moodOf(state) === 'event' || !isActivity(clause)) return false;
  const isWeather = isAbout(state, 'weather') && isAbout(clause, 'outdoors') && !isAbout(clause, 'weather');
  return (
    (isWeather && !(isAbout(state, 'wet') && isAbout(clause, 'sky'))) ||
    (isAbout(state, 'tiring') && isAbout(clause, 'effort'))
  );
}

/** How it was comes first, then what is done early in a day. A train is taken when all is done at the station. */
export function hourOf(clause: Clause): number {
  const mood = moodOf(clause);
  if (mood !== 'event') return mood === 'good' ? -2 : -1;
  if (isAbout(clause, 'meal')) return MIDDAY + 0.1;
  if (/に乗りました$/.test(textOf(clause))) return MIDDAY + 0.2;
  const hour = HOURS.findIndex((time) => isAbout(clause, time));
  return hour < 0 ? MIDDAY : hour;
}

const HOURS = [
  'rising',
  'breakfast',
  'forenoon',
  'lunch',
  'supper',
  'homecoming',
  'bath',
  'bedtime',
] as const;
const MIDDAY = 3.5;
