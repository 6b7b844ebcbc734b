import { readSettings } from './settings';
import { StartError } from './start-error';
import { startServer } from './start-server';

try {
  const server = await startServer(readSettings(process.env));
  console.log(`Wendle runs at ${server.address}`);
  for (const signal of ['SIGINT', 'SIGTERM'] as const) {
    process.once(signal, () => server.close().then(() => process.exit(0)));
  }
} catch (error) {
  if (!(error instanceof StartError)) throw error;
  console.error(error.message);
  process.exitCode = 1;
}
