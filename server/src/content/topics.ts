import { readFile } from 'node:fs/promises';
import { type Translations, translate } from './translations';

/** Words for one conversation. */
export interface Topic {
  slug: string;
  nameJa: string;
  name: Translations;
  /** The words to begin with. */
  core: ReadonlySet<string>;
  others: ReadonlySet<string>;
}

let topics: Promise<Topic[]> | undefined;

/** Reads the topics once for the life of the process. */
export function loadTopics(): Promise<Topic[]> {
  topics ??= readTopics();
  return topics;
}

async function readTopics(): Promise<Topic[]> {
  const lines = await readFile(new URL('../../content/topics.tsv', import.meta.url), 'utf8');
  return lines
    .trimEnd()
    .split('\n')
    .map((line) => {
      const [slug = '', nameJa = '', en = '', zh = '', zhHant = '', ko = '', fr = '', es = '', ...words] =
        line.split('\t');
      const names = { en, zh, 'zh-Hant': zhHant, ko, fr, es };
      const [core, others] = words.map((list) => new Set(list.split(' ')));
      return {
        slug,
        nameJa,
        name: translate((language) => names[language]),
        core: core ?? new Set(),
        others: others ?? new Set(),
      };
    });
}
