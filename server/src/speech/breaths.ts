import { isReadable, type StoredJapaneseToken } from '@wendle/common';
import { type AccentOf, toAccentPhrases } from './accent-phrases';
import { cutToken } from './cut-token';
import { toSpokenToken } from './spoken-token';
import { type PlacedMora, whisper } from './whispers';
import { codeOf, type WordCode } from './word-codes';

/** What is said in one go, and the silence after it. */
export interface Breath {
  tokens: StoredJapaneseToken[];
  phrases: Phrase[];
  pauseMs: number;
  endsSentence: boolean;
  isQuestion: boolean;
}

/** What rises and falls once. */
export interface Phrase {
  morae: PhraseMora[];
  /** The beat after which the voice falls. The voices don't tell a word that never falls from one that does at its end. */
  accent: number;
}

export interface PhraseMora extends PlacedMora {
  /** Where its token stands in the text. */
  place: number;
  word: WordCode;
}

export function toBreaths(tokens: readonly StoredJapaneseToken[], accentOf: AccentOf): Breath[] {
  const breaths = cutAtMarks(tokens)
    .map(({ tokens, marks }): Breath => {
      const between = marks.map(({ surface }) => surface).join('');
      const isQuestion = /[?？]/.test(between);
      const pauseMs = pauseAt(between);
      return {
        tokens,
        phrases: toPhrases(tokens, accentOf, isQuestion),
        pauseMs,
        endsSentence: pauseMs === SENTENCE_PAUSE_MS,
        isQuestion,
      };
    })
    .filter(({ phrases }) => phrases.length > 0);
  return breaths.map((breath, index) =>
    index === breaths.length - 1 ? { ...breath, pauseMs: CLOSING_SILENCE_MS } : breath,
  );
}

interface Stretch {
  tokens: StoredJapaneseToken[];
  /** What stands between it and the next one. */
  marks: StoredJapaneseToken[];
}

function cutAtMarks(tokens: readonly StoredJapaneseToken[]): Stretch[] {
  const stretches: Stretch[] = [];
  for (const token of tokens) {
    const last = stretches.at(-1);
    if (pauseAt(token.surface) > 0) {
      last?.marks.push(token);
    } else if (last && (last.marks.length === 0 || continuesQuote(last, token))) {
      last.tokens.push(...last.marks.splice(0), token);
    } else {
      stretches.push({ tokens: [token], marks: [] });
    }
  }
  return stretches;
}

/** The と of 「はい」と leans on what was quoted. */
const continuesQuote = ({ marks }: Stretch, { pos }: StoredJapaneseToken) =>
  marks.every(({ surface }) => /^[」』）)]+$/.test(surface)) && (pos === '助詞' || pos === '助動詞');

/** Sounds fade out before a silence and in behind it, so each is heard some 90 ms longer than this. */
const SENTENCE_PAUSE_MS = 400;
const COMMA_PAUSE_MS = 170;
const BRACKET_PAUSE_MS = 25;
const CLOSING_SILENCE_MS = 120;

function pauseAt(marks: string): number {
  // 1,200 and 9:30 are said in one go.
  if (isReadable(marks)) return 0;
  if (/[。！？!?\n]/.test(marks)) return SENTENCE_PAUSE_MS;
  if (/[、，,：:；;—―…]/.test(marks)) return COMMA_PAUSE_MS;
  return /[「」『』（）()・\s]/.test(marks) ? BRACKET_PAUSE_MS : 0;
}

/** Nouns in kana lean on each other as they do in kanji: ろくじはん. */
function asUsuallyWritten(
  token: StoredJapaneseToken,
  index: number,
  tokens: readonly StoredJapaneseToken[],
): StoredJapaneseToken {
  const { surface, pos, lemma } = token;
  // 食べすぎです is as flat as other nouns, and 食べすぎた falls.
  const isNoun =
    /^(すぎ|過ぎ)$/.test(surface) &&
    /^(?:$|です|でし|だ|[はがもにのを])/.test(tokens[index + 1]?.surface ?? '');
  if (isNoun) return { ...token, pos: '名詞', posDetail: ['接尾', '一般'] };
  if (pos !== '名詞' || !lemma) return token;
  // But the ご覧 of ご覧になる and the ところ of ところです are only a part of it, and お返し falls otherwise than 返す.
  const isPart = lemma.startsWith(surface) && /^[にがをだ]/.test(lemma.slice(surface.length));
  const isPolite = /^お.*[^っん]$/.test(surface) && /[うくぐすつぬぶむる]$/.test(lemma);
  const usual = isPart || isPolite ? surface : lemma;
  return { ...token, surface: usual, lemma: usual };
}

function toPhrases(
  tokens: readonly StoredJapaneseToken[],
  accentOf: AccentOf,
  isQuestion: boolean,
): Phrase[] {
  const spoken = tokens
    .map(asUsuallyWritten)
    .flatMap((token) => cutToken(token, accentOf))
    .map((token) => toSpokenToken(token, accentOf))
    .filter(({ morae }) => morae.length > 0);
  const phrases = toAccentPhrases(spoken, accentOf);
  const said = whisper(
    phrases.flatMap(({ tokens, accent, length }) => {
      let beat = 0;
      return tokens.flatMap(({ token, morae }) => {
        const word = codeOf(token);
        // A question rises on its last sound, which needs a voice for that.
        const isPolite = /(です|ます)$/.test(token.surface) && !isQuestion;
        return morae.map(({ consonant, vowel }): PhraseMora => {
          beat++;
          return {
            consonant,
            vowel,
            place: token.start,
            word,
            carriesFall: beat === accent && accent < length,
            endsPolitely: isPolite && consonant === 's',
          };
        });
      });
    }),
  );
  return phrases.map(({ accent, length }) => ({
    morae: said.splice(0, length),
    accent: Math.min(accent || length, length),
  }));
}
