import type { ContentLanguageCode } from '@wendle/common';
import type { Translations } from '../../content/translations';
import { isTopic, type Topic } from './topics';

/** Something that happened to me, for words that have no place in a sentence of the lexicon's verbs. */
export interface Episode {
  /** In polite form, cut into what belongs together. */
  chunks: readonly string[];
  /** The whole as its author wrote it, with the readings that are easily mistaken. */
  source: string;
  /** What I set out to do, what else happened, how it was, or what is always so. */
  mood: 'did' | Mood | 'now';
  topics: ReadonlySet<Topic>;
  /** Its pieces, each behind the number of the chunk that says the same where their order differs. */
  told: Translations;
}

/** How it was is told before what I did, and what went badly leads over to it with "but". */
export type Mood = 'event' | 'good' | 'bad';

const MOODS = ['did', 'event', 'good', 'bad', 'now'] as const;

/** Reads "did desk effort". A word that says nothing here would leave the episode out of what it belongs to. */
export function readKind(text: string): Pick<Episode, 'mood' | 'topics'> {
  const [first, ...topics] = text.split(' ');
  const mood = MOODS.find((known) => known === first);
  const unknown = mood ? topics.find((topic) => !isTopic(topic)) : first;
  if (!mood || unknown !== undefined) throw new Error(`episodes.txt: "${unknown}" is no kind of episode`);
  return { mood, topics: new Set(topics.filter(isTopic)) };
}

export const piecesOf = ({ told }: Episode, language: ContentLanguageCode) =>
  told[language].split('/').map((piece, index) => {
    const [, place, text = ''] = /^(\d?)(.*)$/.exec(piece) ?? [];
    return { chunk: place ? Number(place) - 1 : index, text };
  });

/** Whether a word stands in it as it is picked, with no ending but a particle. */
export const nounsOf = ({ chunks }: Episode): string[] => chunks.map((chunk) => chunk.replace(PARTICLE, ''));

const PARTICLE = /(?:から|まで|[をにでがはのとへな])$/;
