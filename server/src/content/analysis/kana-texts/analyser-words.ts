import type { IpadicFeatures, Tokenizer } from 'kuromoji';

/** With what the package's types leave out. */
export type Analyser = Tokenizer<IpadicFeatures> & {
  token_info_dictionary: {
    target_map: Readonly<Record<number, readonly number[]>>;
    dictionary: { getShort(place: number): number };
  };
};

/** A form of a word, as the analyser knows it. */
export interface AnalyserWord {
  features: IpadicFeatures;
  /** Higher for rarer words. */
  cost: number;
  /** What it can stand behind and before. */
  leftId: number;
  rightId: number;
}

export type FindWords = (form: string) => AnalyserWord[];

/** Finds every word that is written so. */
export function openAnalyserWords({
  token_info_dictionary: infos,
  viterbi_builder: { trie },
  formatter,
}: Analyser): FindWords {
  return (form) => {
    const place = trie.lookup(form);
    return ((place >= 0 && infos.target_map[place]) || []).map((id) => ({
      features: formatter.formatEntry(id, 0, 'KNOWN', infos.getFeatures(String(id)).split(',')),
      leftId: infos.dictionary.getShort(id),
      rightId: infos.dictionary.getShort(id + 2),
      cost: infos.dictionary.getShort(id + 4),
    }));
  };
}
