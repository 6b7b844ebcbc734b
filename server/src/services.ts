import { type Auth, createAuth } from './auth/create-auth';
import { createOutbox, type Outbox } from './auth/outbox';
import { type Database, openDatabase } from './database/open-database';
import type { Settings } from './settings';

/** What one running server holds and every part of it may use. */
export interface Services {
  settings: Settings;
  database: Database;
  outbox: Outbox;
  auth: Auth;
}

export async function openServices(settings: Settings): Promise<Services> {
  const database = openDatabase(settings.dataFolder);
  const outbox = createOutbox(database);
  return { settings, database, outbox, auth: await createAuth(database, outbox, settings.origins) };
}
