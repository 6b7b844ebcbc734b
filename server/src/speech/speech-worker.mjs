// A worker thread starts without the loader of the thread that made it. The library comes first, since the
// loader would spend seconds on rewriting it.
import '@breezystack/lamejs';
import { register } from 'tsx/esm/api';

register();
await import('./speech-orders.ts');
