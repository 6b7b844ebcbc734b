import type { ContentLanguageCode } from '@wendle/common';
import type { Translations } from '../../content/translations';

/** Something that happened to me, for words that have no place in a sentence of the lexicon's verbs. */
export interface Episode {
  /** In polite form, cut into what belongs together. */
  chunks: readonly string[];
  /** The whole as its author wrote it, with the readings that are easily mistaken. */
  source: string;
  /** What I did, how it was, or what is always so. */
  mood: Mood | 'now';
  /** Its pieces, each behind the number of the chunk that says the same where their order differs. */
  told: Translations;
}

/** How it was is told before what I did, and what went badly leads over to it with "but". */
export type Mood = 'event' | 'good' | 'bad';

export const toMood = (text: string): Episode['mood'] =>
  (['good', 'bad', 'now'] as const).find((mood) => mood === text) ?? 'event';

export const piecesOf = ({ told }: Episode, language: ContentLanguageCode) =>
  told[language].split('/').map((piece, index) => {
    const [, place, text = ''] = /^(\d?)(.*)$/.exec(piece) ?? [];
    return { chunk: place ? Number(place) - 1 : index, text };
  });

/** Whether a word stands in it as it is picked, with no ending but a particle. */
export const nounsOf = ({ chunks }: Episode): string[] => chunks.map((chunk) => chunk.replace(PARTICLE, ''));

const PARTICLE = /(?:から|まで|[をにでがはのとへな])$/;
