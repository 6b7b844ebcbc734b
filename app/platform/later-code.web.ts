import { reloadServedApp } from './reload-served-app';

/** Holds what the first page does without. A build in one piece names none. */
const file = document.currentScript?.dataset.laterCode;

let here = !file;
let coming: Promise<void> | null = null;
let tell = (_retry: () => void) => {};
let recovering = false;

export const isLaterCodeHere = (): boolean => here;

/** Rejects when the code can't be had. */
export async function bringLaterCode(): Promise<void> {
  if (here) return;
  coming ??= load().finally(() => {
    coming = null;
  });
  await coming;
}

/** Tells that something the learner did needs code that can't be had. */
export function whenCodeIsMissing(tellOfIt: (retry: () => void) => void): void {
  tell = tellOfIt;
}

async function load(): Promise<void> {
  const script = document.createElement('script');
  script.src = file ?? '';
  const loaded = new Promise<boolean>((resolve) => {
    script.onload = () => resolve(true);
    script.onerror = () => resolve(false);
  });
  document.head.append(script);
  here = (await loaded) || here;
  if (here) return;
  script.remove();
  await reloadServedApp();
  throw new Error('The later code did not come');
}

/** A tap can be quicker than the file. The module that it needs must be there when this returns. */
function loadAtOnce(module: number): void {
  // Files of their own, such as the languages, are first looked for here.
  if (module >= 0) return;
  const request = new XMLHttpRequest();
  request.open('GET', file ?? '', false);
  try {
    request.send();
    if (request.status !== 200) throw new Error(`The later code was answered with ${request.status}`);
  } catch (error) {
    if (!recovering) recover();
    throw error;
  }
  const script = document.createElement('script');
  script.text = request.responseText;
  document.head.append(script);
  here = true;
}

/** A module that has failed stays so until the page opens anew. */
function recover(): void {
  recovering = true;
  bringLaterCode().then(
    () => location.reload(),
    () => tell(recover),
  );
}

if (file) __registerSegment(0, loadAtOnce);
