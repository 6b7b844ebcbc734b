import { type ActionClause, type Clause, moodOf, UNTOLD } from './clause';
import type { KnownWord } from './find-roles';
import type { Adjective, Lexicon, Noun, Person, Tagged, Tense, Time, Vehicle, Verb } from './lexicon';
import { isWorthTime } from './scenes';

/** A picked word as the lexicon knows it. A word may be several things: a bus is taken, or takes somebody. */
export type Role =
  | { kind: 'me'; word: string }
  | { kind: 'time'; item: Time }
  | { kind: 'person'; item: Person }
  | { kind: 'place'; item: Tagged }
  | { kind: 'vehicle'; item: Vehicle }
  | { kind: 'thing'; item: Tagged }
  | { kind: 'adjective'; item: Adjective }
  | { kind: 'verb'; item: Verb };

/** Every clause that the words make together, the most natural first. Each word takes one of its roles. */
export function* arrangeWords(lexicon: Lexicon, words: readonly KnownWord[]): Generator<Clause> {
  for (const clause of findClauses(lexicon, words)) if (isWorthTime(clause)) yield clause;
}

function* findClauses(lexicon: Lexicon, words: readonly KnownWord[]): Generator<Clause> {
  const actions = [...combine(words.map((word) => word.roles))].flatMap((roles) => [
    ...arrangeRoles(lexicon, roles),
  ]);
  yield* actions.filter((action) => !isBare(action));
  yield* findEpisodes(words, []);
  const isTime = ({ roles }: KnownWord) => roles.some(({ kind }) => kind === 'time');
  const times = words.filter(isTime);
  if (times.length > 0)
    yield* findEpisodes(
      words.filter((word) => !isTime(word)),
      times,
    );
  yield* actions.filter(isBare);
}

/** 寝ました tells less than 隣の部屋で寝ました. */
const isBare = (clause: ActionClause): boolean =>
  clause.verb.needs === 'nothing' &&
  clause.place === null &&
  clause.companions.length === 0 &&
  moodOf(clause) === 'event';

/** What happened with all the words at once, at the time that others tell. */
function* findEpisodes(words: readonly KnownWord[], when: readonly KnownWord[]): Generator<Clause> {
  const [first, ...others] = words;
  const times = orderTimes(
    when.flatMap(({ roles }) => roles.flatMap((role) => (role.kind === 'time' ? role.item : []))),
  );
  if (!first || !times || (times.length > 0 && tenseOf(times) !== 'past')) return;
  for (const episode of first.episodes) {
    const hasAll = others.every(({ episodes }) => episodes.includes(episode));
    if (!hasAll || (episode.mood === 'now' && times.length > 0)) continue;
    yield { ...UNTOLD, episode, times, tense: 'past' };
  }
}

function* combine([first, ...others]: readonly (readonly Role[])[]): Generator<Role[]> {
  if (!first) {
    yield [];
    return;
  }
  for (const role of first) for (const rest of combine(others)) yield [role, ...rest];
}

function* arrangeRoles(lexicon: Lexicon, roles: readonly Role[]): Generator<ActionClause> {
  const itemsOf = <Kind extends Role['kind']>(kind: Kind) =>
    roles.flatMap((role) => (role.kind === kind && 'item' in role ? [role.item] : [])) as ItemOf<Kind>[];
  const times = orderTimes(itemsOf('time'));
  const people = itemsOf('person');
  const places = itemsOf('place');
  const vehicles = itemsOf('vehicle');
  const things = itemsOf('thing');
  const adjectives = itemsOf('adjective');
  const picked = itemsOf('verb');
  const tense = times && tenseOf(times);
  const isCrowded = people.length > 2 || places.length > 2 || vehicles.length > 1 || things.length > 2;
  if (
    !times ||
    !tense ||
    isCrowded ||
    adjectives.length > 1 ||
    new Set(picked.map(({ word }) => word)).size > 1
  )
    return;

  const me = roles.find((role) => role.kind === 'me')?.word ?? null;
  const isUsual = ({ word, needs }: Verb) =>
    things.length === 0 &&
    (people.length > 0
      ? needs === 'person'
      : places.some(({ tags }) => tags.some((tag) => USUAL[tag] === word)));
  const known = lexicon.verbs.filter(({ word }) => !UNASKED.has(word));
  const verbs =
    picked.length > 0 ? picked : [...known.filter(isUsual), ...known.filter((verb) => !isUsual(verb))];
  for (const verb of verbs) {
    if (tense === 'habit' && !isHabit(verb)) continue;
    // Who will be ill tomorrow, or is every day?
    if (tense !== 'past' && verb.tags.includes('now')) continue;
    const clause = fill(verb, { people, places, vehicles, things, adjectives }, lexicon);
    if (clause) yield { ...UNTOLD, ...clause, me, times, verb, tense };
  }
}

type ItemOf<Kind extends Role['kind']> = Extract<Role, { kind: Kind; item: unknown }>['item'];

/** A day, a part of a day, or both in this order; null for times that don't go together. */
function orderTimes(times: readonly Time[]): Time[] | null {
  if (times.length < 2) return [...times];
  const day = times.find(hasParts);
  const part = times.find(({ kind }) => kind === 'part');
  return times.length === 2 && day && part ? [day, part] : null;
}

/** 昨日の朝, but 今朝 and not 今日の朝. */
export const hasParts = ({ word }: Pick<Time, 'word'>): boolean =>
  /^(昨日|一昨日|明日|明後日|.曜日)$/.test(word);

const tenseOf = (times: readonly Time[]): Tense =>
  times.flatMap(({ kind }) => (kind === 'part' ? [] : kind))[0] ?? 'past';

/** What comes to mind first at a place, by its tag. */
const USUAL: Readonly<Record<string, string>> = {
  eat: '食べる',
  station: '乗る',
  airport: '乗る',
  park: '遊ぶ',
  library: '借りる',
  office: '働く',
  hotel: '休む',
  study: '勉強する',
  hall: '待つ',
  spot: '待つ',
  here: '待つ',
};

/** Words that only fit when they are asked for. */
const UNASKED = new Set([
  '着る',
  'はく',
  'かぶる',
  '閉める',
  '消す',
  '返す',
  '無くす',
  '踊る',
  '切る',
  '脱ぐ',
  '忘れる',
  '吸う',
]);

const DAILY =
  'read write drink take eat meal cook watch listen sing study learn play-music play play-ball game do job shopping walk clean laundry wash wash-self wash-food wash-clothes brush shower bath sky buy-food buy-bread use use-home alone open'.split(
    ' ',
  );

/** Whether somebody does it again and again. */
const isHabit = ({ needs, tags, word }: Verb): boolean =>
  needs === 'thing' ? tags.every((tag) => DAILY.includes(tag)) : word !== '帰る';

interface Given {
  people: readonly Person[];
  places: readonly Tagged[];
  vehicles: readonly Vehicle[];
  things: readonly Tagged[];
  adjectives: readonly Adjective[];
}

type Filled = Pick<ActionClause, 'companions' | 'place' | 'vehicle' | 'receiver' | 'adjective' | 'objects'>;

/** Gives everything that was picked a place around the verb; null when something has none, or the verb lacks what it needs. */
function fill(verb: Verb, given: Given, lexicon: Lexicon): Filled | null {
  const { things, adjectives, vehicles } = given;
  const people = [...given.people];
  const places = [...given.places];
  const goes = ({ tags }: Tagged) => tags.some((tag) => verb.tags.includes(tag));
  let objects: Noun[] = [];
  let means: Vehicle | null = vehicles[0] ?? null;

  const isApart = verb.tags.some((tag) => ALONE.includes(tag));
  const comesAlong = ({ only }: Person) =>
    verb.needs === 'person' ? only !== 'walk' : !isApart && (only === '' || verb.tags.includes(only));
  // A student and a pen aren't both bought, and a supper is no dish beside others.
  const isUnclear = people.length > 0 && verb.needs === 'thing' && !verb.hasReceiver;
  if (things.length > 1 && (isUnclear || things.some(({ word }) => /^(?:[朝昼晩]ご飯|夕飯)$/.test(word))))
    return null;
  const phrases = [...people, ...things].map(({ phrase }) => phrase.en);
  if (!people.every(comesAlong) || new Set(phrases).size < phrases.length) return null;

  // My aunt comes along to school, but doesn't study there, nor do I meet police officers at home.
  const isAt = (...tags: string[]) => places.some((place) => tags.some((tag) => place.tags.includes(tag)));
  const isOutOfPlace =
    (people.some(isRelative) && isAt('study')) ||
    (people.some(({ only }) => only === 'person') && isAt('home', 'room', 'kitchen'));
  if (isOutOfPlace && verb.needs !== 'place') return null;

  // Only new shoes are worth telling that I put them on.
  const isDressing = verb.tags.some((tag) => /^(?:wear|put-on|legs|hat)$/.test(tag)) && verb.word !== '脱ぐ';
  const isNew = isDressing && things.length < 2;
  const adjective =
    adjectives[0] ?? (isNew ? lexicon.adjectives.find(({ word }) => word === '新しい') : null) ?? null;
  if (verb.needs === 'thing') {
    const usual = lexicon.things.filter(
      (thing) => goes(thing) && (!adjective || suits(adjective, thing, verb)),
    );
    objects = things.length > 0 ? [...things] : usual.slice(0, 1);
    if (!things.every(goes) || objects.length === 0) return null;
  } else if (things.length > 0) return null;
  if (verb.needs === 'person') {
    objects = people.length > 0 ? people.splice(0) : lexicon.people.slice(0, 1);
  }
  if (verb.needs === 'place') {
    const destination = places.find(goes);
    if (places.length !== 1 || !destination) return null;
    if (means && !takesOneTo(means, destination)) return null;
    places.length = 0;
    objects = [destination];
  }
  if (verb.needs === 'vehicle') {
    const comesToMind = ({ starts: [usual = ''] }: Vehicle) =>
      places.every(({ tags }) => tags.includes(usual));
    const ridden = means ?? lexicon.vehicles.find(comesToMind);
    if (!ridden?.ridden) return null;
    if (!places.every(({ tags }) => tags.some((tag) => ridden.starts.includes(tag)))) return null;
    objects = [ridden];
    means = null;
  }
  // Only who goes somewhere takes a bus there.
  if (means && verb.needs !== 'place') return null;

  const receiver = verb.hasReceiver ? (people.shift() ?? lexicon.people[0] ?? null) : null;
  const isTeacher = verb.word === '教える' && receiver?.word === '先生';
  if (receiver && (people.length > 0 || isTeacher)) return null;
  const [place = null, second] = places;
  if (second || (place && !place.tags.some((tag) => verb.places.has(tag)))) return null;
  const [object] = objects;
  if (
    adjective &&
    !(object && objects.length === 1 && verb.needs === 'thing' && suits(adjective, object, verb))
  ) {
    return null;
  }
  return { companions: people, place, vehicle: means, receiver, adjective, objects };
}

/** Nobody flies to a shop, nor takes a taxi abroad, nor anything to his own room. */
function takesOneTo({ reaches }: Vehicle, { tags }: Tagged): boolean {
  const distances = tags.filter((tag) => /^(?:inside|rural|far|overseas)$/.test(tag));
  return (distances.length > 0 ? distances : ['near']).some((distance) => reaches.includes(distance));
}

const isRelative = ({ phrase }: Person): boolean => /^my (?!teacher)/.test(phrase.en);

/** What nobody does with others. */
const ALONE =
  'take wear put-on legs hat lose wash-self brush shower bath job alone weather ask test copy switch open'.split(
    ' ',
  );

/** Of which things an adjective is said. */
const DESCRIBED: Readonly<Record<string, readonly string[]>> = {
  color: ['flower', 'wear', 'put-on', 'legs', 'hat', 'lose'],
  tone: ['wear', 'put-on', 'legs', 'hat', 'lose', 'animal'],
  size: ['lose', 'wash', 'buy-big', 'animal', 'buy-fruit'],
  age: ['buy', 'buy-big', 'buy-book'],
  price: ['buy', 'buy-big'],
  story: ['read', 'movie'],
  text: ['read'],
  cute: ['animal'],
  taste: ['eat'],
  drink: ['drink'],
  heat: ['warm'],
  sweet: ['buy-fruit'],
  spicy: ['dish'],
  weight: ['lose', 'buy-big', 'carry'],
  pretty: ['buy', 'flower'],
  useful: ['use'],
};

/** No adjective goes with "the" one thing, or with "something to eat". */
const isAny = ({ phrase }: Noun): boolean =>
  /^(?:(?:une?|du|de la|des) |de l’)/.test(phrase.fr) && !/^(?:el|la|los|las) /.test(phrase.es);

function suits({ kind }: Adjective, thing: Noun, verb: Verb): boolean {
  const isBought = !/price|pretty/.test(kind) || /^[買見]/.test(verb.word);
  const isDrunk = !/drink|heat/.test(kind) || verb.word === '飲む';
  const isSaidOf = DESCRIBED[kind]?.some((tag) => thing.tags?.includes(tag)) ?? false;
  return isAny(thing) && isBought && isDrunk && isSaidOf;
}
