import type { IncomingMessage, ServerResponse } from 'node:http';
import { promisify } from 'node:util';
import { gunzip } from 'node:zlib';
import { z } from 'zod';
import type { Database } from '../database/open-database';
import { parseJson } from '../http/parse-json';
import { readBody } from '../http/read-body';
import { sendJson } from '../http/send';

const batchSchema = z.object({ batch: z.array(z.looseObject({ event: z.string() })).max(1000) });

const MAX_BATCH_BYTES = 5 * 1024 * 1024;

export function answerConsent(response: ServerResponse): void {
  response.setHeader('cache-control', 'no-store');
  // What is counted stays on the learner's own machine.
  sendJson(response, 200, { consentRequired: false });
}

/** Keeps the events that the app counts, as its analytics package sends them. */
export async function takeEvents(database: Database, request: IncomingMessage, response: ServerResponse) {
  const body = await readBody(request, MAX_BATCH_BYTES);
  const isGzip = request.headers['content-encoding'] === 'gzip';
  const text = isGzip
    ? await promisify(gunzip)(body, { maxOutputLength: MAX_BATCH_BYTES }).catch(() => body)
    : body;
  const parsed = batchSchema.safeParse(parseJson(text));
  if (!parsed.success) return sendJson(response, 400, { status: 0 });
  const receivedAt = new Date().toISOString();
  const events = parsed.data.batch.map((event) => ({
    name: event.event,
    event: JSON.stringify(event),
    receivedAt,
  }));
  if (events.length > 0) await database.insertInto('analyticsEvent').values(events).execute();
  sendJson(response, 200, { status: 1 });
}
