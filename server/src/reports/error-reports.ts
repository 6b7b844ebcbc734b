import type { IncomingMessage, ServerResponse } from 'node:http';
import { z } from 'zod';
import type { Database } from '../database/open-database';
import { parseJson } from '../http/parse-json';
import { readBody } from '../http/read-body';
import { sendJson } from '../http/send';

export const ERROR_REPORT_PATH = '/api/evlog/ingest';

const reportSchema = z.object({
  level: z.literal('error'),
  source: z.string(),
  path: z.string().optional(),
  error: z.object({ name: z.string(), message: z.string(), stack: z.string().optional() }),
  componentStack: z.string().optional(),
  isFatal: z.boolean().optional(),
  occurredAt: z.string(),
  repeats: z.number().optional(),
});

/** Keeps what went wrong in the app. Its texts come from anywhere, so they are printed quoted. */
export async function takeErrorReport(
  database: Database,
  request: IncomingMessage,
  response: ServerResponse,
) {
  const report = reportSchema.safeParse(parseJson(await readBody(request, 64 * 1024)));
  if (!report.success) return sendJson(response, 400, { message: 'This is no error report' });
  await database
    .insertInto('errorReport')
    .values({ report: JSON.stringify(report.data), receivedAt: new Date().toISOString() })
    .execute();
  const { source, path = '', error } = report.data;
  console.error(
    `The app reports an error: ${JSON.stringify({ source, path, name: error.name, message: error.message })}`,
  );
  sendJson(response, 202, {});
}
