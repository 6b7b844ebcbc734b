import { join } from 'node:path';
import { collectKnownTexts, type KnownTexts } from './ai-tools/comparison/known-texts';
import { createToolJobs, type ToolJobs } from './ai-tools/tool-jobs';
import { createWorkers } from './ai-tools/workers';
import { type Auth, createAuth } from './auth/create-auth';
import { createOutbox, type Outbox } from './auth/outbox';
import { type Analyser, createAnalyser } from './content/analysis/analyser';
import { readExampleSentences } from './content/example-sentences';
import { type Content, loadContent } from './content/load-content';
import type { ExampleSentence } from './content/read-examples';
import { claimFolder } from './database/claim-folder';
import { loadSecret } from './database/load-secret';
import { type Database, openDatabase } from './database/open-database';
import { type Dictionary, loadDictionary } from './dictionary/dictionary';
import { checkKeyWords } from './dictionary/key-word-meaning';
import { createHandouts, type Handouts } from './handouts/handouts';
import { readWordPictures, type WordPictures } from './media/word-pictures';
import type { Settings } from './settings';
import { createSpeech, type Speech } from './speech/speech';
import { StartError } from './start-error';
import { buildTopics, type Topic } from './topics/topics';

/** What one running server holds and every part of it may use. */
export interface Services {
  settings: Settings;
  /** Lets another server use the data folder. */
  releaseFolder(): void;
  database: Database;
  outbox: Outbox;
  auth: Auth;
  content: Content;
  /** The library's sentences, the easiest first. */
  sentences: readonly ExampleSentence[];
  analyser: Analyser;
  dictionary: Dictionary;
  wordPictures: WordPictures;
  topics: readonly Topic[];
  handouts: Handouts;
  speech: Speech;
  /** Texts whose translations are known. */
  knownTexts: KnownTexts;
  toolJobs: ToolJobs;
}

export async function openServices(settings: Settings): Promise<Services> {
  const releaseFolder = claimFolder(settings.dataFolder);
  const database = openDatabase(settings.dataFolder);
  const outbox = createOutbox(database);
  const refuseContent = (error: Error) => {
    throw new StartError(`The content can't be read: ${error.message}`);
  };
  const content = await loadContent().catch(refuseContent);
  const sentences = readExampleSentences(content);
  const analyser = createAnalyser([...sentences, ...content.samples]);
  const dictionary = await loadDictionary();
  await checkKeyWords(content, dictionary).catch(refuseContent);
  const wordPictures = await readWordPictures();
  const topics = await buildTopics(content, { dictionary, sentences }).catch(refuseContent);
  const speech = await createSpeech(
    join(settings.dataFolder, 'cache/speech'),
    await loadSecret(database, 'speech'),
  );
  const knownTexts = collectKnownTexts(content, dictionary);
  const toolJobs = createToolJobs(
    database,
    createWorkers({
      database,
      analyser,
      dictionary,
      speech,
      knownTexts,
      content,
      sentences,
    }),
  );
  const auth = await createAuth(database, outbox, settings);
  return {
    settings,
    releaseFolder,
    database,
    outbox,
    content,
    sentences,
    analyser,
    dictionary,
    wordPictures,
    topics,
    handouts: await createHandouts(database),
    speech,
    knownTexts,
    toolJobs,
    auth,
  };
}
