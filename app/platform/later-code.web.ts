import { reloadServedApp } from './reload-served-app';

interface Answers {
  retry: () => void;
  giveUp: () => void;
}

/** What the bundler calls the error when a file of its own doesn't come. */
const MISSING_CODE = 'AsyncRequireError';
/** A tap doesn't wait longer without a word. */
const LATE_MS = 8_000;

/** Holds what the first page does without. A build in one piece names none. */
const file = document.currentScript?.dataset.laterCode;

let here = !file;
let coming: Promise<void> | null = null;
let late: Promise<void> | null = null;
let tell = (_answers: Answers) => {};
let recovering = false;
const unanswered: Answers[] = [];

export const isLaterCodeHere = (): boolean => here;

/** Rejects when the code can't be had. */
export async function bringLaterCode(): Promise<void> {
  if (here) return;
  coming ??= load().finally(() => {
    coming = null;
  });
  await coming;
}

export function openWithLaterCode({ open, giveUp }: { open: () => void; giveUp: () => void }): () => void {
  let waits = true;
  const end = (then: () => void) => () => {
    if (waits) then();
    waits = false;
  };
  const wait = () => {
    let asked = false;
    const ask = () => {
      if (waits && !asked) askLearner({ retry: wait, giveUp: end(giveUp) });
      asked = true;
    };
    const timer = setTimeout(() => {
      late = coming;
      ask();
    }, LATE_MS);
    bringLaterCode()
      .then(end(open), ask)
      .finally(() => clearTimeout(timer));
  };
  wait();
  return end(() => {});
}

/** One question for all that a tap has asked for. */
function askLearner(answers: Answers): void {
  unanswered.push(answers);
  if (unanswered.length > 1) return;
  const answer = (name: keyof Answers) => {
    for (const waiting of unanswered.splice(0)) waiting[name]();
  };
  tell({
    retry() {
      // What hangs is asked for anew by a new page alone.
      if (coming && coming === late) reloadServedApp({ always: true });
      answer('retry');
    },
    giveUp: () => answer('giveUp'),
  });
}

/** Tells that something the learner did needs code that can't be had. */
export function whenCodeIsMissing(tellOfIt: (answers: Answers) => void): void {
  tell = tellOfIt;
}

export const isMissingCode = (error: unknown): boolean =>
  error instanceof Error && error.name === MISSING_CODE;

const missingCode = (message: string): Error => Object.assign(new Error(message), { name: MISSING_CODE });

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
  throw missingCode('The later code did not come');
}

/** What is used before anybody has waited for it. The module must be there when this returns. */
function loadAtOnce(module: number): void {
  // Files of their own, such as the languages, are first looked for here.
  if (module >= 0) return;
  const request = new XMLHttpRequest();
  request.open('GET', file ?? '', false);
  try {
    request.send();
  } catch {
    // The status tells.
  }
  if (request.status !== 200) {
    if (!recovering) recover();
    throw missingCode(`The later code was answered with ${request.status}`);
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
    () =>
      askLearner({
        retry: recover,
        giveUp() {
          recovering = false;
        },
      }),
  );
}

if (file) __registerSegment(0, loadAtOnce);
