import { vocabularyImageAlt, vocabularyImageDepictionLabel } from '@wendle/common';
import type { WordImage } from '@wendle/common/contract';
import { useI18n } from '@/i18n';

/** What is said and written with a word's picture, in the interface's language. */
export function useWordPictureText(word: string, image: WordImage) {
  const { locale, messages } = useI18n();
  const { picture } = messages.vocabulary.detail;
  const label = vocabularyImageDepictionLabel(image, word);
  const caption = label && picture.depiction(label);
  const alt = vocabularyImageAlt(image.alt, locale) || picture.label(word);
  return {
    caption,
    note: image.depictionNote && vocabularyImageAlt(image.depictionNote, locale),
    accessibilityLabel: caption ? `${alt}. ${caption}` : alt,
  };
}
