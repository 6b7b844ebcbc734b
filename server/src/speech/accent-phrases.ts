import { toMorae } from './morae';
import type { SpokenToken } from './spoken-token';

/** Where the voice falls in a word's dictionary form: after this beat, or never for 0. Null when unknown. */
export type AccentOf = (written: string, reading: string) => number | null;

/** A word and what leans on it, said in one rise and fall. */
export interface AccentPhrase {
  tokens: SpokenToken[];
  length: number;
  /** The beat after which the voice falls; 0 when it stays up. */
  accent: number;
}

export function toAccentPhrases(
  tokens: readonly SpokenToken[],
  lemmaAccent: (token: SpokenToken) => number,
): AccentPhrase[] {
  const phrases: AccentPhrase[] = [];
  for (const token of tokens) {
    const phrase = phrases.at(-1);
    if (phrase && leansBack(phrase, token)) attach(phrase, token, lemmaAccent);
    else
      phrases.push({
        tokens: [token],
        length: token.morae.length,
        accent: headAccent(token, lemmaAccent(token)),
      });
  }
  return phrases;
}

function leansBack({ tokens }: AccentPhrase, { token }: SpokenToken): boolean {
  const before = tokens.at(-1)?.token;
  const [detail = ''] = token.posDetail ?? [];
  if (before?.pos === '接頭詞' || token.pos === '助詞' || token.pos === '助動詞') return true;
  if (detail === '接尾' || detail === '非自立') return true;
  return before?.pos === '名詞' && token.pos === '名詞' && detail !== '代名詞' && detail !== '副詞可能';
}

/** The fall of an inflected word, told from that of its dictionary form. */
function headAccent({ token, morae, lemmaReading }: SpokenToken, accent: number): number {
  const { pos, conjugationForm: form = '' } = token;
  const length = morae.length;
  if (pos === '動詞' && accent > 0 && form.startsWith('連用'))
    return atLeastFirst(Math.min(accent, length - 1));
  if (pos === '形容詞' && form === '連用タ接続')
    return accent > 0 ? atLeastFirst(accent - 1) : toMorae(lemmaReading).length - 1;
  if (pos === '形容詞' && form.startsWith('連用')) return accent > 0 ? atLeastFirst(accent - 1) : 0;
  return Math.min(accent, length);
}

const atLeastFirst = (beat: number) => Math.max(1, beat);

function attach(phrase: AccentPhrase, token: SpokenToken, lemmaAccent: (token: SpokenToken) => number): void {
  phrase.accent = joinedAccent(phrase, token, lemmaAccent);
  phrase.tokens.push(token);
  phrase.length += token.morae.length;
}

function joinedAccent(
  { tokens, length, accent }: AccentPhrase,
  joined: SpokenToken,
  lemmaAccent: (token: SpokenToken) => number,
): number {
  const { token, morae } = joined;
  const { surface, lemma = surface, pos, posDetail = [] } = token;
  const before = tokens.at(-1)?.token;

  if (before?.pos === '接頭詞') {
    const own = lemmaAccent(joined);
    return own > 0 ? length + own : 0;
  }
  if (pos === '助動詞') {
    if (lemma === 'ます') return length + (surface === 'ませ' || surface === 'ましょ' ? 2 : 1);
    if (lemma === 'う') return length;
    if (lemma === 'たい') return accent > 0 ? length + 1 : 0;
    if (lemma === 'ない') return accent > 0 && before?.pos === '動詞' ? length : accent;
    if (accent > 0) return accent;
    if (before?.pos === '形容詞' && lemma === 'です') return length - 1;
    if (lemma === 'です') return length + (surface === 'でしょ' ? 2 : 1);
    return surface === 'だっ' || surface === 'なら' ? length + 1 : 0;
  }
  if (pos === '動詞' && posDetail[0] === '接尾') return accent > 0 ? length + morae.length - 1 : 0;
  if (pos === '助詞') {
    if (surface === 'の' && accent === length && length > 1) return 0;
    if (accent > 0) return accent;
    return surface === 'ば' ? length : FALLING_PARTICLES.has(surface) ? length + 1 : 0;
  }
  if (posDetail[0] === '接尾') return posDetail[1] === '助数詞' ? length : accent;
  if (posDetail[0] === '非自立') return accent > 0 || pos !== '名詞' ? accent : length + 1;
  return length + 1;
}

/** These bring a fall of their own to a word that has none. */
const FALLING_PARTICLES = new Set([
  'から',
  'まで',
  'より',
  'など',
  'ばかり',
  'くらい',
  'ぐらい',
  'でも',
  'のに',
  'ので',
  'けど',
  'けれど',
  'ながら',
  'には',
  'では',
  'とは',
]);
