/*
 * Pairs each reading that has an image with that image, and keeps track of which pair is shown.
 */
import type { VocabularyPronunciation, WordImage } from '@wendle/common/contract';
import { useState } from 'react';

export interface PictureReading {
  reading: string;
  image: WordImage;
}

export const pictureReadings = (pronunciations: readonly VocabularyPronunciation[]): PictureReading[] =>
  pronunciations.flatMap(({ reading, image }) => (image ? { reading, image } : []));

/** Whose picture shows: at first that of the page's reading, then the learner's choice. */
export function usePictureSelection(pictures: readonly PictureReading[], activeReading: string) {
  // Runs on the first render alone, so a later change of activeReading doesn't move the selection.
  const [chosen, select] = useState(
    () => (pictures.find(({ reading }) => reading === activeReading) ?? pictures[0])?.reading,
  );
  // Looked up afresh on each render: a choice that has left the list gives way to the first
  // picture, and an empty list gives null.
  const current = pictures.find(({ reading }) => reading === chosen) ?? pictures[0] ?? null;
  return { current, select };
}
