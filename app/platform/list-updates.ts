import { requestIdle } from './idle';

const LATEST_MS = 200;

/**
 * When a browser's lists draw their further rows. Their own package waits for an idle moment, which never comes
 * while a busy phone moves something: the list then ended with its first rows.
 */
export default {
  runAfterInteractions: (task: () => void) => ({ cancel: requestIdle(task, LATEST_MS) }),
};
