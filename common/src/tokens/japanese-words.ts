import type { JapaneseToken } from './japanese-tokens';

/** A run of tokens that reads as one word, such as a verb with its auxiliaries. Its first token is the head. */
export type JapaneseWord = {
  readonly surface: string;
  readonly start: number;
  readonly end: number;
  /** The head's dictionary form. */
  readonly lemma: string;
  readonly reading: string;
  readonly pos: string;
  readonly tokens: readonly [JapaneseToken, ...JapaneseToken[]];
};

/** Every token belongs to exactly one word, and the words follow the text. */
export function groupJapaneseWords(tokens: readonly JapaneseToken[]): JapaneseWord[] {
  const groups: [JapaneseToken, ...JapaneseToken[]][] = [];
  for (const token of tokens) {
    const word = groups.at(-1);
    if (word && joinsWord(word, token)) word.push(token);
    else groups.push([token]);
  }
  return groups.map(toJapaneseWord);
}

function joinsWord([head, ...attached]: readonly [JapaneseToken, ...JapaneseToken[]], token: JapaneseToken) {
  if (isInflecting(head)) return attachesToHead(token);
  const isAdjectivalNoun = head.pos === '名詞' && head.posDetail[0] === '形容動詞語幹';
  return isAdjectivalNoun && (token.pos === '助動詞' || (attached.length > 0 && attachesToHead(token)));
}

function attachesToHead(token: JapaneseToken): boolean {
  if (token.pos === '助動詞') return true;
  if (isInflecting(token)) return token.posDetail[0] !== '自立';
  const isConjunctive = token.pos === '助詞' && token.posDetail[0] === '接続助詞';
  return isConjunctive && (token.surface === 'て' || token.surface === 'で');
}

function isInflecting(token: JapaneseToken): boolean {
  return token.pos === '動詞' || token.pos === '形容詞';
}

function toJapaneseWord(tokens: readonly [JapaneseToken, ...JapaneseToken[]]): JapaneseWord {
  const [head] = tokens;
  return {
    surface: tokens.map((token) => token.surface).join(''),
    start: head.start,
    end: (tokens.at(-1) ?? head).end,
    lemma: head.lemma,
    reading: tokens.map((token) => token.reading).join(''),
    pos: head.pos,
    tokens,
  };
}
