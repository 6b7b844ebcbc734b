import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import { join } from 'node:path';
import { ANDROID_LATEST_APK_PATH } from '@wendle/common';
import { answerToolSound, TOOL_SOUND_PATH } from './ai-tools/tool-sounds';
import { AUTH_PATH } from './auth/create-auth';
import { createAuthHandler } from './auth/handle-auth';
import { createRefusals } from './auth/refusals';
import { PICTURE_FOLDER } from './content/load-content';
import { closeDatabase } from './database/open-database';
import { answerHandout, HANDOUT_PATH } from './handouts/handouts';
import { allowOrigins } from './http/allow-origins';
import { isCutConnection } from './http/cut-connection';
import { BodyTooLargeError } from './http/read-body';
import { requestOrigin } from './http/request-origin';
import { sendHtml, sendText } from './http/send';
import { sendFile } from './http/send-file';
import { answerPicture, pictureCache, RESIZED_PATH } from './media/pictures';
import { answerStrokes, STROKES_PATH } from './media/strokes';
import { answerVideo, VIDEO_PATH } from './media/videos';
import { answerWordPicture, WORD_PICTURE_PATH } from './media/word-pictures';
import { answerAppBuild } from './pages/app-build';
import { answerOutbox } from './pages/outbox-page';
import { PLAIN_PAGES } from './pages/plain-pages';
import { appAddress } from './pages/shared-addresses';
import { router } from './procedures/router';
import { answerConsent, takeEvents } from './reports/analytics';
import { ERROR_REPORT_PATH, takeErrorReport } from './reports/error-reports';
import { createRpcHandler, RPC_PATH } from './rpc/handle-rpc';
import { openServices, type Services } from './services';
import type { Settings } from './settings';
import { answerPreview, answerSpeech, PREVIEW_PATH, SPEECH_PATH } from './speech/speech-files';
import { explainRefusal, StartError } from './start-error';

export interface RunningServer {
  address: string;
  close(): Promise<void>;
}

/** One server on the loopback address, with data of its own. */
export async function startServer(settings: Settings): Promise<RunningServer> {
  const services = await openServices(settings).catch((error) => {
    throw explainRefusal(error, settings.dataFolder) ?? error;
  });
  const answer = createAnswer(services);
  const server = createServer((request, response) => {
    answer(request, response).catch((error) => answerFailure(error, request, response));
  });

  await new Promise<void>((resolve, reject) => {
    server.once('error', (error: NodeJS.ErrnoException) => reject(explainListenError(error, settings.port)));
    server.listen(settings.port, '127.0.0.1', resolve);
  });
  await services.toolJobs.resume();
  const address = server.address();
  const port = typeof address === 'object' && address ? address.port : settings.port;

  return {
    address: `http://localhost:${port}`,
    async close() {
      const closed = new Promise((resolve) => server.close(resolve));
      server.closeAllConnections();
      await closed;
      const jobsEnd = services.toolJobs.close();
      await services.speech.close();
      await services.analyser.close();
      await jobsEnd;
      await services.handouts.close();
      await closeDatabase(services.database, settings.dataFolder);
      services.releaseFolder();
    },
  };
}

type Answer = (request: IncomingMessage, response: ServerResponse, url: URL) => unknown;

function createAnswer(services: Services) {
  const { settings, database, auth, outbox, speech, wordPictures } = services;
  const pictureFolders = { pictures: PICTURE_FOLDER, uploads: join(settings.dataFolder, 'uploads') };
  const answerPictures: Answer = (...call) => answerPicture(pictureFolders, pictureCache(settings), ...call);

  /** What stands at a path and below it; the first that fits answers. */
  const routes: [path: string, answer: Answer][] = [
    [RPC_PATH, createRpcHandler(services, router)],
    [AUTH_PATH, createAuthHandler(auth, createRefusals(services))],
    [ERROR_REPORT_PATH, (request, response) => takeErrorReport(database, request, response)],
    ['/api', (_, response) => sendText(response, 404, 'Not found')],
    [STROKES_PATH, (_, response, url) => answerStrokes(response, url)],
    // The page that shows strokes has the path of their files.
    [
      '/strokes',
      (request, response, url) =>
        url.pathname === '/strokes'
          ? answerAppBuild(settings.appFolder, request, response, url)
          : sendText(response, 404, 'Not found'),
    ],
    ['/pictures', answerPictures],
    ['/uploads', answerPictures],
    [WORD_PICTURE_PATH, (...call) => answerWordPicture(wordPictures, pictureCache(settings), ...call)],
    [RESIZED_PATH, answerPictures],
    [VIDEO_PATH, answerVideo],
    [SPEECH_PATH, (...call) => answerSpeech(speech, ...call)],
    [TOOL_SOUND_PATH, (...call) => answerToolSound(services, ...call)],
    [PREVIEW_PATH, (...call) => answerPreview(services, ...call)],
    [HANDOUT_PATH, (...call) => answerHandout(services, ...call)],
    ['/consent', (_, response) => answerConsent(response)],
    ['/batch', (request, response) => takeEvents(database, request, response)],
    ['/dev/outbox', (...call) => answerOutbox(outbox, ...call)],
    ['/dev/outbox.json', (...call) => answerOutbox(outbox, ...call)],
    [ANDROID_LATEST_APK_PATH, (request, response) => answerPackage(settings, request, response)],
    ...Object.entries(PLAIN_PAGES).map(([path, html]): [string, Answer] => [
      path,
      (_, response) => sendHtml(response, 200, html),
    ]),
  ];

  return async (request: IncomingMessage, response: ServerResponse): Promise<void> => {
    if (allowOrigins(request, response, settings.origins)) return;
    const url = readUrl(request);
    if (!url) return sendText(response, 400, 'Bad request');
    const route = routes.find(([path]) => url.pathname === path || url.pathname.startsWith(`${path}/`));
    if (route) {
      await route[1](request, response, url);
      return;
    }
    const address = appAddress(url.pathname);
    if (address) response.writeHead(302, { location: address + url.search }).end();
    else await answerAppBuild(settings.appFolder, request, response, url);
  };
}

/** The package to install on a phone, once one was built and put into the data folder. */
async function answerPackage(
  settings: Settings,
  request: IncomingMessage,
  response: ServerResponse,
): Promise<void> {
  const isSent = await sendFile(
    request,
    response,
    join(settings.dataFolder, 'android/latest.apk'),
    'no-cache',
  );
  if (!isSent) sendText(response, 404, 'There is no package yet');
}

function readUrl(request: IncomingMessage): URL | null {
  const path = request.url ?? '/';
  return path.startsWith('/') && URL.canParse(requestOrigin(request) + path)
    ? new URL(requestOrigin(request) + path)
    : null;
}

function answerFailure(error: unknown, request: IncomingMessage, response: ServerResponse): void {
  if (isCutConnection(error)) return;
  const isTooLarge = error instanceof BodyTooLargeError;
  if (!isTooLarge) console.error(`${request.method} ${JSON.stringify(request.url)} failed:`, error);
  if (response.headersSent) response.destroy();
  else sendText(response, isTooLarge ? 413 : 500, isTooLarge ? 'Too large' : 'Something went wrong');
}

function explainListenError(error: NodeJS.ErrnoException, port: number): Error {
  if (error.code !== 'EADDRINUSE') return error;
  return new StartError(
    `Port ${port} is in use. Stop the program that uses it, or set WENDLE_PORT to another port.`,
  );
}
