import { createHash } from 'node:crypto';
import { readFile } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { join } from 'node:path';
import {
  findVocabularyWordImage,
  isSameKanaReading,
  PRIMARY_LANGUAGE_CODES,
  VOCABULARY_IMAGE_R2_PREFIX,
  VOCABULARY_IMAGE_SIZES,
  type VocabularyWordImageMap,
  vocabularyImageObjectKey,
  vocabularyWordImageMap,
} from '@wendle/common';
import type { LocalizedTexts, WordImage } from '@wendle/common/contract';
import sharp from 'sharp';
import { CONTENT_FOLDER, PICTURE_FOLDER } from '../content/load-content';
import type { Dictionary } from '../dictionary/dictionary';
import type { Entry, Reading } from '../dictionary/entry';
import { sensesOf } from '../dictionary/word-list';
import { sendText } from '../http/send';
import { sendFile } from '../http/send-file';
import { ensureMadeFile } from './made-file';

export const WORD_PICTURE_PATH = `/${VOCABULARY_IMAGE_R2_PREFIX}` as const;

/** The pictures of words, each of one reading. */
export interface WordPictures {
  /** Of that reading alone, where one is given: 空 is the sky as そら, and empty as から. */
  find(written: string, reading?: string): WordPicture | undefined;
  /** In any spelling of the word. */
  findFor(entry: Pick<Entry, 'written' | 'variants'>, reading: string): WordPicture | undefined;
  /** The drawing of a file and its side in pixels. */
  findFile(path: string): { drawing: string; size: number } | undefined;
}

export interface WordPicture {
  /** Names the drawing too. */
  id: string;
  word: string;
  reading: string;
  drawing: string;
  /** Changes with the drawing. */
  hash: string;
}

/** Soft colours behind the drawings; the list of pictures names the one that sets each off. */
const GROUNDS: Record<string, string> = {
  sky: '#c4e3f7',
  mint: '#c8ebd5',
  sand: '#fae6b8',
  rose: '#f9d0d6',
  lilac: '#dcd2f4',
  peach: '#ffd9c2',
};

export async function readWordPictures(): Promise<WordPictures> {
  const lines = (await readFile(join(CONTENT_FOLDER, 'word-pictures.tsv'), 'utf8')).trimEnd().split('\n');
  const pictures = await Promise.all(
    lines.map(async (line): Promise<WordPicture> => {
      const [word = '', reading = '', id = '', ground = ''] = line.split('\t');
      const figure = await readFile(join(PICTURE_FOLDER, 'words', `${id}.svg`), 'utf8');
      const drawing = drawOnGround(figure, GROUNDS[ground] ?? '#ffffff');
      const hash = createHash('sha256').update(drawing).digest('hex');
      return { id, word, reading, drawing, hash };
    }),
  );
  const byWord: VocabularyWordImageMap<WordPicture> = vocabularyWordImageMap(
    pictures.map((picture) => ({ text: picture.word, reading: picture.reading, image: picture })),
  );
  const files = new Map<string, { drawing: string; size: number }>(
    pictures.flatMap(({ id, hash, drawing }) =>
      (['main', 'thumb'] as const).map(
        (name) =>
          [
            `/${vocabularyImageObjectKey(id, hash, name)}`,
            { drawing, size: VOCABULARY_IMAGE_SIZES[name] },
          ] as const,
      ),
    ),
  );
  const find: WordPictures['find'] = (written, reading) => {
    const picture = findVocabularyWordImage(byWord, written, reading);
    return picture && reading && !isSameKanaReading(picture.reading, reading) ? undefined : picture;
  };
  return {
    find,
    findFor: ({ written, variants }, reading) =>
      [written, ...variants].map((spelling) => find(spelling, reading)).find(Boolean),
    findFile: (path) => files.get(path),
  };
}

const drawOnGround = (figure: string, colour: string) =>
  [
    '<svg xmlns="http://www.w3.org/2000/svg" width="640" height="640" viewBox="0 0 640 640">',
    `<rect width="640" height="640" fill="${colour}"/>`,
    '<circle cx="320" cy="320" r="256" fill="#fff" fill-opacity=".45"/>',
    figure.replace('<svg ', '<svg x="124" y="124" width="392" height="392" '),
    '</svg>',
  ].join('');

export async function answerWordPicture(
  pictures: WordPictures,
  cacheFolder: string,
  request: IncomingMessage,
  response: ServerResponse,
  { pathname }: URL,
): Promise<void> {
  const file = pictures.findFile(pathname);
  if (!file) return sendText(response, 404, 'No such picture');
  const made = join(cacheFolder, pathname);
  await ensureMadeFile(made, () =>
    sharp(Buffer.from(file.drawing)).resize(file.size).webp({ quality: 90 }).toBuffer(),
  );
  await sendFile(request, response, made, 'public, max-age=31536000, immutable');
}

/** The picture as the app receives it; what it shows is told by the dictionary's short meanings. */
export function toWordImage(
  { id, word, reading, hash }: WordPicture,
  dictionary: Dictionary,
  origin: string,
): WordImage {
  const entry = dictionary.find(word);
  const known = entry && (dictionary.readingOf(entry, reading) ?? entry.readings[0]);
  const texts = known ? mainGlosses(known) : {};
  return {
    id,
    url: `${origin}/${vocabularyImageObjectKey(id, hash, 'main')}`,
    thumbUrl: `${origin}/${vocabularyImageObjectKey(id, hash, 'thumb')}`,
    alt: texts,
    depictionWord: word,
    depictionReading: reading,
    depictionNote: null,
    senseGloss: texts,
  };
}

/** The first word for it in each language, without remarks: "train" of "(electric) train; streetcar". */
function mainGlosses({ definition, translations }: Reading): LocalizedTexts {
  const english = sensesOf(definition)[0]?.[0] ?? '';
  const texts = PRIMARY_LANGUAGE_CODES.map((language) => {
    const text = translations[language] ?? (language === 'en' ? english : '');
    return [
      language,
      text
        .replace(/\([^)]*\)|（[^）]*）/g, '')
        .split(/[;；,]/)[0]
        ?.trim() ?? '',
    ] as const;
  });
  return Object.fromEntries(texts.filter(([, text]) => text !== ''));
}
