// A worker thread starts without the loader of the thread that made it. The two libraries come first, since the
// loader would spend seconds on rewriting them.
import '@breezystack/lamejs';
import '@echogarden/espeak-ng-emscripten';
import { register } from 'tsx/esm/api';

register();
await import('./speech-orders.ts');
