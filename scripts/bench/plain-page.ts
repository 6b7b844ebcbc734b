import { spawn } from 'node:child_process';
import { mkdtempSync } from 'node:fs';
import { rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Readable, Writable } from 'node:stream';

interface Message {
  id?: number;
  method?: string;
  params?: object;
  result?: unknown;
  error?: { message: string };
}

export interface PlainPage {
  /** A command of the browser's debugging protocol, and its answer as the protocol describes it. */
  send<Answer>(method: string, params?: object): Promise<Answer>;
  onEvent(listener: (method: string, params: object) => void): void;
  close(): Promise<void>;
}

/**
 * An empty page in a browser of its own, spoken to directly. A test's browser watches its pages for much more,
 * which is work that would be measured, too.
 */
export async function openPlainPage(executable: string): Promise<PlainPage> {
  const profile = mkdtempSync(join(tmpdir(), 'wendle-bench-'));
  const browser = spawn(
    executable,
    ['--headless', '--no-sandbox', '--no-first-run', '--remote-debugging-pipe', `--user-data-dir=${profile}`],
    { stdio: ['ignore', 'ignore', 'ignore', 'pipe', 'pipe'] },
  );
  const ended = new Promise((resolve) => browser.once('exit', resolve));
  const [commands, answers] = browser.stdio.slice(3) as unknown as [Writable, Readable];

  const waiting = new Map<number, (answer: Message) => void>();
  const listeners = new Set<Parameters<PlainPage['onEvent']>[0]>();
  let rest = '';
  answers.setEncoding('utf8').on('data', (piece: string) => {
    const messages = (rest + piece).split('\0');
    rest = messages.pop() ?? '';
    for (const text of messages) {
      const message: Message = JSON.parse(text);
      if (message.id) waiting.get(message.id)?.(message);
      else for (const listener of listeners) listener(message.method ?? '', message.params ?? {});
    }
  });

  let lastId = 0;
  const sendTo = async <Answer>(sessionId: string | undefined, method: string, params: object = {}) => {
    lastId += 1;
    const id = lastId;
    const { result, error } = await new Promise<Message>((resolve) => {
      waiting.set(id, resolve);
      commands.write(`${JSON.stringify({ id, method, params, sessionId })}\0`);
    });
    waiting.delete(id);
    if (error) throw new Error(`${method}: ${error.message}`);
    return result as Answer;
  };

  const target = await sendTo<{ targetId: string }>(undefined, 'Target.createTarget', { url: 'about:blank' });
  const { sessionId } = await sendTo<{ sessionId: string }>(undefined, 'Target.attachToTarget', {
    ...target,
    flatten: true,
  });
  return {
    // Tracing belongs to the browser, everything else to the page.
    send: (method, params) => sendTo(method.startsWith('Tracing') ? undefined : sessionId, method, params),
    onEvent: (listener) => listeners.add(listener),
    async close() {
      // The program may be a script that started the browser: to end that alone would leave the browser behind.
      await sendTo(undefined, 'Browser.close');
      await ended;
      // Helpers of the browser may end, and write, a moment later.
      await rm(profile, { recursive: true, force: true, maxRetries: 20 });
    },
  };
}
