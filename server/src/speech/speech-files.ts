import type { IncomingMessage, ServerResponse } from 'node:http';
import { join } from 'node:path';
import { ARTICLE_AUDIO_PREVIEW_TEXT, ARTICLE_AUDIO_SPEAKER_IDS } from '@wendle/common';
import { CONTENT_FOLDER } from '../content/load-content';
import { openTokenBook } from '../content/token-book';
import type { Dictionary } from '../dictionary/dictionary';
import { sendText } from '../http/send';
import { sendFile } from '../http/send-file';
import type { Speech } from './speech';
import { toUtterance } from './utterance';

export const SPEECH_PATH = '/speech';
export const PREVIEW_PATH = '/audio-previews';

export const speechUrl = (origin: string, name: string) => `${origin}${SPEECH_PATH}/${name}.mp3`;

export async function answerSpeech(
  speech: Speech,
  request: IncomingMessage,
  response: ServerResponse,
  url: URL,
): Promise<void> {
  const [, name = ''] = /^\/speech\/([0-9a-f]+)\.mp3$/.exec(url.pathname) ?? [];
  await sendSound(speech, name, request, response, 'public, max-age=31536000, immutable');
}

/** Every voice says the same few sentences, so that learners can compare. */
export async function answerPreview(
  { speech, dictionary }: { speech: Speech; dictionary: Dictionary },
  request: IncomingMessage,
  response: ServerResponse,
  url: URL,
): Promise<void> {
  const voice = ARTICLE_AUDIO_SPEAKER_IDS.find((id) => url.pathname === `${PREVIEW_PATH}/${id}.mp3`);
  if (!voice) return sendText(response, 404, 'No such voice');
  const utterance = toUtterance(await readPreviewTokens(), dictionary.accentOf);
  await sendSound(speech, await speech.name(utterance, voice), request, response, 'no-cache');
}

async function sendSound(
  speech: Speech,
  name: string,
  request: IncomingMessage,
  response: ServerResponse,
  cacheControl: string,
): Promise<void> {
  const path = await speech.findFile(name);
  const isSent = path !== null && (await sendFile(request, response, path, cacheControl));
  if (!isSent) sendText(response, 404, 'No such sound');
}

async function readPreviewTokens() {
  const book = await openTokenBook(join(CONTENT_FOLDER, 'tokens/voice-preview.json'));
  const { tokens } = await book.read({ text: ARTICLE_AUDIO_PREVIEW_TEXT, line: 1 });
  await book.close();
  return tokens;
}
