import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { isKanaOnly, type StoredJapaneseToken, toHiragana } from '@wendle/common';
import kuromoji, { type IpadicFeatures, type Tokenizer } from 'kuromoji';
import { type MarkedReading, ReadingMarkError } from './marked-text';
import { correctReadings } from './reading-corrections';

/** Cuts a text into tokens that tile it exactly, with the readings that its author marked. */
export async function tokenizeJapanese(
  text: string,
  readings: readonly MarkedReading[] = [],
): Promise<StoredJapaneseToken[]> {
  analyser ??= loadAnalyser();
  const tokens: StoredJapaneseToken[] = [];
  let start = 0;
  for (const morpheme of (await analyser).tokenize(text)) {
    tokens.push(toStoredToken(morpheme, start));
    start += morpheme.surface_form.length;
  }
  return readings.reduce(applyReading, correctReadings(tokens));
}

/** Takes about two seconds and 300 MB, so it waits for the first text that has no tokens yet. */
let analyser: Promise<Tokenizer<IpadicFeatures>> | undefined;

function loadAnalyser(): Promise<Tokenizer<IpadicFeatures>> {
  const packageFile = createRequire(import.meta.url).resolve('kuromoji/package.json');
  return new Promise((resolve, reject) => {
    kuromoji
      .builder({ dicPath: join(dirname(packageFile), 'dict') })
      .build((error, tokenizer) => (error ? reject(error) : resolve(tokenizer)));
  });
}

function toStoredToken(morpheme: IpadicFeatures, start: number): StoredJapaneseToken {
  const { surface_form: surface, basic_form: lemma } = morpheme;
  const posDetail = [morpheme.pos_detail_1, morpheme.pos_detail_2, morpheme.pos_detail_3].filter(isGiven);
  return {
    surface,
    start,
    reading: toHiragana(morpheme.reading ?? ''),
    ...(isGiven(lemma) && lemma !== surface && { lemma }),
    pos: morpheme.pos,
    ...(posDetail.length > 0 && { posDetail }),
    ...(isGiven(morpheme.conjugated_type) && { conjugationType: morpheme.conjugated_type }),
    ...(isGiven(morpheme.conjugated_form) && { conjugationForm: morpheme.conjugated_form }),
  };
}

/** The analyser writes "*" where it has nothing to say. */
const isGiven = (feature: string | undefined) => feature !== undefined && feature !== '' && feature !== '*';

/** A mark over part of a token corrects it, one over several makes them a single word. */
function applyReading(tokens: StoredJapaneseToken[], mark: MarkedReading): StoredJapaneseToken[] {
  const covered = tokens.filter((token) => token.start < mark.end && endOf(token) > mark.start);
  const [first] = covered;
  const last = covered.at(-1);
  if (!first || !last) return tokens;

  const surface = covered.map((token) => token.surface).join('');
  const before = surface.slice(0, mark.start - first.start);
  const after = surface.slice(mark.end - first.start);
  const reading = toHiragana(before + mark.reading + after);
  if (!isKanaOnly(reading)) throw new ReadingMarkError(`mark the reading of the whole word "${surface}"`);
  const corrected: StoredJapaneseToken = {
    ...(covered.length === 1 ? first : { start: first.start, pos: '名詞', posDetail: ['一般'] }),
    surface,
    reading,
    ...(mark.lemma && { lemma: mark.lemma }),
    readingSource: 'editor',
    analyzedReading: covered.map((token) => token.reading || token.surface).join(''),
  };
  return tokens.flatMap((token) => (token === first ? corrected : covered.includes(token) ? [] : token));
}

const endOf = (token: StoredJapaneseToken) => token.start + token.surface.length;
