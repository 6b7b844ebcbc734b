// A worker thread starts without the loader of the thread that made it. The libraries come first, since the
// loader would rewrite them.
import 'pdfkit';
import 'sharp';
import { register } from 'tsx/esm/api';

register();
await import('./handout-orders.ts');
