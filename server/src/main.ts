import { readSettings } from './settings';
import { StartError } from './start-error';
import { startServer } from './start-server';

try {
  const server = await startServer(readSettings(process.env));
  // While the app is being built it has a server of its own, which shows each change.
  console.log(`Wendle runs at ${process.env.WENDLE_APP_ADDRESS ?? server.address}`);
  for (const signal of ['SIGINT', 'SIGTERM'] as const) {
    process.once(signal, () => server.close().then(() => process.exit(0)));
  }
} catch (error) {
  if (!(error instanceof StartError)) throw error;
  console.error(error.message);
  process.exitCode = 1;
}
