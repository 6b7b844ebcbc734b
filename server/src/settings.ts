import { resolve } from 'node:path';
import { StartError } from './start-error';

export interface Settings {
  /** 0 lets the system choose a free one. */
  port: number;
  /** Everything that the server keeps: its database, uploads and made files. */
  dataFolder: string;
  /** The browser build. */
  appFolder: string;
  /** Sites besides the server's own whose pages may call it, such as the development server of the app. */
  origins: string[];
}

const ROOT = resolve(import.meta.dirname, '../..');

export function readSettings(environment: NodeJS.ProcessEnv): Settings {
  return {
    port: readPort(environment.WENDLE_PORT || '4777'),
    dataFolder: resolve(ROOT, environment.WENDLE_DATA || '.data'),
    appFolder: resolve(ROOT, environment.WENDLE_APP || 'app/dist'),
    origins: (environment.WENDLE_ORIGINS ?? 'http://localhost:8081')
      .split(',')
      .filter((text) => text.trim() !== '')
      .map(readOrigin),
  };
}

function readPort(text: string): number {
  const port = Number(text);
  if (!/^\d+$/.test(text) || port > 65_535) {
    throw new StartError(`WENDLE_PORT is "${text}". Set it to a port number, or to 0 for any free port.`);
  }
  return port;
}

function readOrigin(text: string): string {
  const origin = URL.canParse(text) ? new URL(text).origin : 'null';
  if (origin === 'null') {
    throw new StartError(
      `WENDLE_ORIGINS holds "${text}". List origins such as http://localhost:8081, separated by commas.`,
    );
  }
  return origin;
}
