import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import kuromoji, {
  type IpadicFeatures,
  type Tokenizer,
  type ViterbiLattice,
  type ViterbiNode,
} from 'kuromoji';
import { cutBehindTimes } from './cut-behind-times';
import { keepVerbs } from './keep-verbs';
import type { KnownReadings } from './known-words';

/** Takes about two seconds and 300 MB, so it waits for the first text that has no tokens yet. */
export function loadAnalyser(known: KnownReadings): Promise<Tokenizer<IpadicFeatures>> {
  const packageFile = createRequire(import.meta.url).resolve('kuromoji/package.json');
  return new Promise((resolve, reject) => {
    kuromoji
      .builder({ dicPath: join(dirname(packageFile), 'dict') })
      .build((error, tokenizer) =>
        error ? reject(error) : resolve(weighWords(rememberWords(tokenizer), known)),
      );
  });
}

/** Most words come again and again, and it decodes what it knows of one each time. */
function rememberWords(tokenizer: Tokenizer<IpadicFeatures>): Tokenizer<IpadicFeatures> {
  const words = tokenizer.token_info_dictionary;
  const getFeatures = words.getFeatures.bind(words);
  const known = new Map<string, string>();
  words.getFeatures = (id) => {
    const features = known.get(id) ?? getFeatures(id);
    known.set(id, features);
    return features;
  };
  return tokenizer;
}

/** A word that the analyser could find in a text. */
export interface PossibleWord {
  id: string;
  surface: string;
  start: number;
  end: number;
}

/** How much unlikelier a word is in a text than the analyser thinks. */
export type WeighWords = (text: string) => ((word: PossibleWord) => number) | null;

/** What the analyser knows of a word, in its own notation. */
export type FindFeatures = (id: string) => string;

function weighWords(tokenizer: Tokenizer<IpadicFeatures>, known: KnownReadings): Tokenizer<IpadicFeatures> {
  const getLattice = tokenizer.getLattice.bind(tokenizer);
  const find: FindFeatures = (id) => tokenizer.token_info_dictionary.getFeatures(id);
  const rules = [keepVerbs(known, find), cutBehindTimes(known, find)];
  tokenizer.getLattice = (text) => {
    const lattice = getLattice(text) as Lattice;
    const costs = rules.flatMap((rule) => rule(text) ?? []);
    for (const node of lattice.nodes_end_at.flatMap((nodes) => nodes ?? [])) {
      if (node.type !== 'KNOWN') continue;
      const { name: id, surface_form: surface, start_pos: place, length } = node;
      const word = { id, surface, start: place - 1, end: place - 1 + length };
      for (const costOf of costs) node.cost += costOf(word);
    }
    return lattice;
  };
  return tokenizer;
}

type Lattice = ViterbiLattice & { nodes_end_at: readonly (readonly ViterbiNode[] | undefined)[] };
