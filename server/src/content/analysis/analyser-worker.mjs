// A worker thread starts without the loader of the thread that made it. The library comes first, since the
// loader would rewrite it.
import 'kuromoji';
import { register } from 'tsx/esm/api';

register();
await import('./analyser-orders.ts');
