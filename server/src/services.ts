import { type Auth, createAuth } from './auth/create-auth';
import { createOutbox, type Outbox } from './auth/outbox';
import { type Content, loadContent } from './content/load-content';
import { type Database, openDatabase } from './database/open-database';
import type { Settings } from './settings';
import { StartError } from './start-error';

/** What one running server holds and every part of it may use. */
export interface Services {
  settings: Settings;
  database: Database;
  outbox: Outbox;
  auth: Auth;
  content: Content;
}

export async function openServices(settings: Settings): Promise<Services> {
  const database = openDatabase(settings.dataFolder);
  const outbox = createOutbox(database);
  const content = await loadContent().catch((error: Error) => {
    throw new StartError(`A story can't be read: ${error.message}`);
  });
  return { settings, database, outbox, content, auth: await createAuth(database, outbox, settings) };
}
