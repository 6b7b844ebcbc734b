import { findKanaEntry, isSameKanaReading, type StoredJapaneseToken } from '@wendle/common';
import type { ContractInputs } from '@wendle/common/contract';
import type { Analyser } from '../content/analysis/analyser';
import type { ExampleSentence } from '../content/read-examples';
import type { Dictionary } from '../dictionary/dictionary';
import type { Entry } from '../dictionary/entry';

export type SpeechRequest = ContractInputs['app']['speech']['ensure'];

/** The tokens of what is to be said; null when there is nothing that could sound. */
export async function readRequest(
  request: SpeechRequest,
  { sentences, ...reader }: WordReader & { sentences: readonly ExampleSentence[] },
): Promise<StoredJapaneseToken[] | null> {
  const { analyser, dictionary } = reader;
  switch (request.kind) {
    case 'example':
      return sentences.find(({ id }) => id === request.exampleId)?.tokens ?? null;
    case 'vocabulary': {
      const entry = dictionary.findById(request.pronunciationId);
      return entry && readWord(reader, entry.written, entry.readings[0].reading, entry);
    }
    case 'kana': {
      // The small っ and the long-vowel mark only change the sounds around them.
      const kana = /^[っッー]$/.test(request.kana) ? null : findKanaEntry(request.kana);
      return kana && [toToken(kana.kana, kana.kana)];
    }
    default: {
      const { text } = request;
      const entry = dictionary.find(text);
      const reading = request.reading || (entry?.written === text ? entry.readings[0].reading : '');
      return reading && request.kind !== 'text'
        ? readWord(reader, text, reading, entry)
        : analyser.read(text);
    }
  }
}

interface WordReader {
  analyser: Analyser;
  dictionary: Dictionary;
}

/** What has no accent of its own is said as in a text: 三人, and 本当は with its particle. */
async function readWord(
  { analyser, dictionary }: WordReader,
  text: string,
  reading: string,
  entry: Entry | null,
): Promise<StoredJapaneseToken[]> {
  const word = [toToken(text, reading, entry)];
  if (text.length === 1 || dictionary.accentOf(text, reading) !== null) return word;
  const tokens = await analyser.read(text);
  return isSameKanaReading(tokens.map(({ reading }) => reading).join(''), reading) ? tokens : word;
}

/**
 * A word by itself. Verbs are marked, since their endings don't melt into long vowels, and so are particles and what ends
 * in one: それでは, 実は.
 */
function toToken(surface: string, reading: string, entry: Entry | null = null): StoredJapaneseToken {
  const kind = entry?.partOfSpeech ?? 'noun';
  const isVerb = /(?<!suru|auxiliary) verb/.test(kind);
  const ending = surface.length > 1 ? '接続詞' : '助詞';
  const pos = /[はへ]$/.test(surface) && kind !== 'noun' ? ending : isVerb ? '動詞' : '名詞';
  // つき is first of all 月, as on its page.
  const known = entry?.written === surface ? entry.readings : [];
  const lemma = known.find((word) => isSameKanaReading(word.reading, reading))?.written ?? surface;
  return { surface, start: 0, reading, pos, ...(lemma !== surface && { lemma }) };
}
