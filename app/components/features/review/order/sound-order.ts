import type { Token } from '@wendle/common/contract';
import { type Clause, isNoun, joinsNouns, type Kind, type Phrase, toClauses } from './clauses';

/**
 * Whether a text is the sentence in an order as right as its own: 本を昨日読みました for 昨日本を読みました. Where
 * it can't be told what belongs together, only the sentence's own order is. Two sentences may come either way.
 */
export function isSoundOrder(text: string, tokens: readonly Token[]): boolean {
  const sentences = splitSentences(tokens).map(findOrders);
  return [sentences, [...sentences].reverse()].some((orders) => consistsOf(text, orders));
}

const consistsOf = (text: string, [first, ...others]: readonly string[][]): boolean =>
  first
    ? first.some((order) => text.startsWith(order) && consistsOf(text.slice(order.length), others))
    : text === '';

/** What is said in quotes, and what leans on the sentence before as だから and その間 do, stays where it is. */
function splitSentences(tokens: readonly Token[]): Token[][] {
  const end = tokens.findIndex(({ surface }) => /^[。！？]$/.test(surface)) + 1;
  const rest = tokens.slice(end);
  const [next] = rest;
  const isQuote = tokens.some(({ surface }) => surface === '「');
  if (end === 0 || !next || isQuote || leansBack(next)) return [[...tokens]];
  return [tokens.slice(0, end), ...splitSentences(rest)];
}

/** また明日 says "again". */
const leansBack = ({ surface, pos }: Token): boolean =>
  surface.startsWith('そ') || (pos === '接続詞' && surface !== 'また');

const findOrders = (sentence: readonly Token[]): string[] =>
  [sentence, turnPair(sentence)]
    .flatMap((tokens) => placeTopic(toClauses(tokens)))
    .flatMap((clauses) =>
      clauses.reduce(
        (told, clause) => told.flatMap((text) => ordersOf(clause).map((order) => text + order)),
        [''],
      ),
    );

/** バターとパン for パンとバター. */
function turnPair(tokens: readonly Token[]): readonly Token[] {
  const middle = tokens.findIndex((token, index) => joinsNouns(token, tokens[index - 1], tokens[index + 1]));
  if (middle === -1) return tokens;
  let start = middle;
  while (isNoun(tokens[start - 1])) start -= 1;
  let end = middle + 1;
  while (isNoun(tokens[end])) end += 1;
  // In 白い猫と犬 only the cat is white.
  if (/^(?:形容詞|連体詞|動詞|助動詞)$/.test(tokens[start - 1]?.pos ?? '')) return tokens;
  return [
    ...tokens.slice(0, start),
    ...tokens.slice(middle + 1, end),
    ...tokens.slice(middle, middle + 1),
    ...tokens.slice(start, middle),
    ...tokens.slice(end),
  ];
}

/** The topic of several clauses may begin any of them, as in 用事があって、父は帰りました. */
function placeTopic(clauses: readonly Clause[]): Clause[][] {
  const topics = clauses.flatMap(({ phrases }) => phrases.filter(isTopic));
  const home = clauses.findIndex(({ phrases }) => phrases.some(isTopic));
  const isFree = topics.length === 1 && clauses.slice(0, -1).every(({ leadsOn }) => leadsOn);
  if (!isFree) return [[...clauses]];
  // Behind the first clause of 外は寒いから、上着を着てください it would say where to wear the coat.
  const isBound = topics[0]?.kind === 'topic' && clauses[home]?.phrases.length === 1;
  return clauses.slice(0, isBound ? home + 1 : undefined).map((_, start) =>
    clauses.map((clause, index) => {
      if (start === home) return clause;
      const others = clause.phrases.filter((phrase) => !isTopic(phrase));
      return { ...clause, phrases: index === start ? [...topics, ...others] : others };
    }),
  );
}

const isTopic = ({ kind }: Phrase): boolean => kind === 'topic' || kind === 'time-topic';

const ordersOf = ({ phrases, verb }: Clause): string[] =>
  permute(phrases)
    .filter((order) => order.every((phrase) => mayStand(phrase, order, phrases)))
    .map((order) => order.map(({ text }) => text).join('') + verb);

const permute = <Item>(items: readonly Item[]): Item[][] =>
  items.length === 0
    ? [[]]
    : items.flatMap((first) =>
        permute(items.filter((item) => item !== first)).map((rest) => [first, ...rest]),
      );

/** Whether a phrase may come before all that it has passed. */
function mayStand(phrase: Phrase, order: readonly Phrase[], original: readonly Phrase[]): boolean {
  const place = order.indexOf(phrase);
  const before = original.slice(0, original.indexOf(phrase));
  const passed = before.filter((other) => order.indexOf(other) > place);
  // A quantity comes behind what it counts, or right before it.
  const counted = phrase.kind === 'quantity' ? before.at(-1) : undefined;
  if (counted && passed.includes(counted) && order[place + 1] !== counted) return false;
  return passed.every(({ kind }) => !STAYS_BEHIND[phrase.kind].includes(kind));
}

/** Nobody says 魚がこのレストランはおいしいです, and the day leads to the hour. */
const STAYS_BEHIND: Readonly<Record<Kind, readonly Kind[]>> = {
  topic: [],
  'time-topic': [],
  stance: [],
  time: ['time', 'time-topic'],
  setting: ['time-topic'],
  core: ['topic', 'time-topic'],
  quantity: ['topic', 'time-topic', 'time'],
};
