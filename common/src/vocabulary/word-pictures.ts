import { toHiragana } from '../kana/kana-text';

type LocaleTexts = Readonly<Partial<Record<string, string>>>;

/** The text of a locale, else of its base language, else in English, else whichever there is. */
export function vocabularyImageAlt(texts: LocaleTexts | null | undefined, locale: string): string {
  if (!texts) return '';
  const [base = ''] = locale.split('-');
  return texts[locale] || texts[base] || texts.en || Object.values(texts).find(Boolean) || '';
}

/** What a picture shows, when that is another word than the one beside it. */
export function vocabularyImageDepictionLabel(
  { depictionWord, depictionReading }: { depictionWord: string; depictionReading: string | null },
  word: string,
): string | null {
  if (depictionWord === '' || depictionWord === word) return null;
  const reading = depictionReading?.replace(/\s/g, '') ?? '';
  return reading === '' || reading === depictionWord ? depictionWord : `${depictionWord} ${reading}`;
}

/** How many words one request for pictures may name. */
export const VOCABULARY_IMAGES_BATCH_MAX = 60;

interface PicturedWord<Image> {
  text: string;
  reading: string;
  image: Image;
}

/** Pictures by word alone, and by word and reading. */
export type VocabularyWordImageMap<Image> = ReadonlyMap<string, Image>;

export function vocabularyWordImageMap<Image>(
  answer: readonly PicturedWord<Image>[],
): VocabularyWordImageMap<Image> {
  const images = new Map<string, Image>();
  for (const { text, reading, image } of answer) {
    if (!images.has(text)) images.set(text, image);
    images.set(`${text}|${vocabularyImageReadingKey(reading)}`, image);
  }
  return images;
}

/** The picture of the word as it is read, else that of another reading. */
export function findVocabularyWordImage<Image>(
  images: VocabularyWordImageMap<Image>,
  text: string,
  reading?: string,
): Image | undefined {
  const read = reading ? images.get(`${text}|${vocabularyImageReadingKey(reading)}`) : undefined;
  return read ?? images.get(text);
}

export const vocabularyImageReadingKey = (reading: string): string => toHiragana(reading.replace(/\s/g, ''));
