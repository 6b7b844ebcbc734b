import { vocabularyImageAlt } from './word-pictures';

/** The sides of a picture's files, in pixels. */
export const VOCABULARY_IMAGE_SIZES = { main: 640, thumb: 192 } as const;

/** Where the files stand in the store, unless the server is set up otherwise. */
export const VOCABULARY_IMAGE_R2_PREFIX = 'vocab-images/v1';

export const VOCABULARY_IMAGE_KINDS = ['illustration'] as const;
export const VOCABULARY_IMAGE_DEFAULT_SENSE = 'main';
export const VOCABULARY_IMAGE_REVIEW_STATUSES = ['draft', 'approved', 'rejected', 'regenerate'] as const;
export const VOCABULARY_IMAGE_STATUSES = [...VOCABULARY_IMAGE_REVIEW_STATUSES, 'superseded'] as const;
export const VOCABULARY_IMAGE_MAX_BYTES = 409_600;
/** How many pictures one import may bring. */
export const VOCABULARY_IMAGE_IMPORT_CHUNK = 10;

/** The hash of a picture's content keeps a changed one from being taken for the old one. */
export function vocabularyImageObjectKey(
  folder: string,
  hash: string,
  size: keyof typeof VOCABULARY_IMAGE_SIZES,
  prefix = VOCABULARY_IMAGE_R2_PREFIX,
): string {
  return `${prefix}/${folder}/${hash.slice(0, 12)}-${VOCABULARY_IMAGE_SIZES[size]}.webp`;
}

type LocaleTexts = Partial<Record<string, string>>;

interface PictureTexts {
  alt: LocaleTexts;
  depictionNote: LocaleTexts | null;
  senseGloss: LocaleTexts;
}

/** The picture with its texts in one locale; of the gloss, English stays beside it. */
export function localizeVocabularyImage<Image extends PictureTexts>(image: Image, locale: string): Image {
  const note = vocabularyImageAlt(image.depictionNote, locale);
  const alt = vocabularyImageAlt(image.alt, locale);
  const [base = ''] = locale.split('-');
  const gloss = image.senseGloss[locale] ?? image.senseGloss[base];
  const { en } = image.senseGloss;
  return {
    ...image,
    alt: alt ? { [locale]: alt } : {},
    depictionNote: note ? { [locale]: note } : null,
    senseGloss: { ...(en !== undefined && { en }), ...(gloss !== undefined && { [locale]: gloss }) },
  };
}
