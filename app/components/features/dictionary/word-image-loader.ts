/*
 * Collects single picture requests for a short moment and sends them in batches, one set per
 * locale. The first request for a locale starts the timer, later ones join its list, and when the
 * time is up the list is cut into chunks. Each chunk is fetched and answered separately, so every
 * caller's promise settles with its own chunk.
 */
import { findVocabularyWordImage, VOCABULARY_IMAGES_BATCH_MAX, vocabularyWordImageMap } from '@wendle/common';
import type { WordImage } from '@wendle/common/contract';

export interface WordText {
  text: string;
  reading?: string;
}

export interface PicturedWord {
  text: string;
  reading: string;
  image: WordImage;
}

type FetchImages = (words: WordText[], locale: string) => Promise<PicturedWord[]>;

interface Request {
  word: WordText;
  resolve: (image: WordImage | null) => void;
  reject: (error: unknown) => void;
}

/** How long a request waits for others. */
const GATHERING_MS = 16;

/** Only words written in kanji alone have pictures. */
export const isPicturable = (text: string): boolean => /^\p{Script=Han}{1,10}$/u.test(text);

/** Gathers what many small elements ask for within a moment, so that a screen of rows costs a request or two. */
export function createWordImageLoader(fetchImages: FetchImages) {
  // Requests waiting for their timer, by locale; an entry exists only while its timer runs.
  const gathering = new Map<string, Request[]>();

  async function answer(requests: readonly Request[], locale: string): Promise<void> {
    try {
      const images = vocabularyWordImageMap(
        await fetchImages(
          requests.map(({ word }) => word),
          locale,
        ),
      );
      for (const { word, resolve } of requests) {
        // Null and not undefined, because React Query doesn't accept undefined as a query's
        // result.
        resolve(findVocabularyWordImage(images, word.text, word.reading) ?? null);
      }
    } catch (error) {
      // Also reached if matching throws midway; rejecting a promise that has already resolved does
      // nothing.
      for (const { reject } of requests) reject(error);
    }
  }

  return (word: WordText, locale: string): Promise<WordImage | null> =>
    new Promise((resolve, reject) => {
      const request = { word, resolve, reject };
      const others = gathering.get(locale);
      // Joining doesn't restart the timer, so a steady stream of requests can't put off the first
      // one.
      if (others) {
        others.push(request);
        return;
      }
      const requests = [request];
      gathering.set(locale, requests);
      setTimeout(() => {
        // Removed before sending, so that a word asked for from now on starts a new list instead
        // of joining one already cut up.
        gathering.delete(locale);
        // The chunks run side by side. Nothing needs to await them, as answer passes failures to
        // the callers.
        for (const chunk of chunksOf(requests, VOCABULARY_IMAGES_BATCH_MAX)) void answer(chunk, locale);
      }, GATHERING_MS);
    });
}

/**
 * Keeps the order, and the last chunk may be shorter: 130 items at size 60 give 60, 60 and 10. An
 * empty list gives no chunks.
 */
export const chunksOf = <Item>(items: readonly Item[], size: number): Item[][] =>
  Array.from({ length: Math.ceil(items.length / size) }, (_, index) =>
    items.slice(index * size, (index + 1) * size),
  );
