/*
 * Prepares two font faces when the app is idle: the regular one with the article's full text, the
 * medium one with its key words alone.
 */
import type { ArticleDetail } from '@wendle/common/contract';
import { fontFamilies } from '@/components/shared/text/font-families';
import { runWhenIdle } from '@/lib/run-when-idle';
import { prepareFont } from '@/platform/fonts';
import { currentReaderPreferences } from '../settings/reader-preferences';
import { segmentText } from './segment-text';

/** Gets the faces for an article's whole text while its beginning is read. */
export function prepareReaderFonts({ segments, keyVocabulary }: ArticleDetail): void {
  // Read once, at the time of the call; with the serif font neither face is requested.
  if (currentReaderPreferences().fontFamily === 'serif') return;
  runWhenIdle(() => prepareFont(fontFamilies.cjk, segments.map(segmentText).join('')));
  const keyWords = keyVocabulary.map(({ displayText }) => displayText).join('');
  runWhenIdle(() => prepareFont(fontFamilies.cjkMedium, keyWords));
}
