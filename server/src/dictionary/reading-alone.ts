import { baseOfPotential, isKanaOnly } from '@wendle/common';
import { withoutVoice } from './character-readings';
import type { Dictionary } from './dictionary';

/** Where a word was met, and how it is read there. */
interface MetReading {
  text: string;
  reading: string;
  readingSource: string | null;
}

/** How the word is read by itself: the ぷん that was met in 三分 is ふん. A name keeps the reading of its story. */
export function readAlone(dictionary: Dictionary, { text, reading, readingSource }: MetReading): string {
  if (reading === '' || isKanaOnly(text) || baseOfPotential(text)) return reading;
  const alone = dictionary.meet(text, { reading })?.known.reading;
  const isName = readingSource === 'context' && firstSound(alone ?? '') !== firstSound(reading);
  return !alone || isName ? reading : alone;
}

const firstSound = (reading: string): string => withoutVoice(reading.charAt(0));
