import { createEmitter } from '@/platform/emitter';

/** Tells only what came before what. */
type Moment = number;

/** A word's text or an article's id, and whether it is saved. */
export type SavedMark = readonly [item: string, saved: boolean];

interface Known {
  readonly saved: boolean;
  readonly asOf: Moment;
}

/** What the learner wants of an item; it shows until the server has answered. */
interface Wish {
  readonly saved: boolean;
  readonly answer: Promise<boolean | null>;
}

export type SavedMarks = ReturnType<typeof createSavedMarks>;

let latest: Moment = 0;

export function nextMoment(): Moment {
  latest += 1;
  return latest;
}

/** What one learner has saved, of words or of articles: the one place that knows, whoever told it. */
export function createSavedMarks() {
  const changes = createEmitter();
  const known = new Map<string, Known>();
  const wishes = new Map<string, Wish>();
  /** Items that aren't known were not saved at this moment. */
  let completeAsOf: Moment = 0;
  let clearedAt: Moment = 0;
  let saved: ReadonlySet<string> = new Set();

  const publish = () => {
    const next = new Set<string>();
    for (const [item, mark] of known) if (wishes.get(item)?.saved ?? mark.saved) next.add(item);
    for (const [item, wish] of wishes) if (wish.saved) next.add(item);
    if (next.size === saved.size && [...next].every((item) => saved.has(item))) return;
    saved = next;
    changes.emit();
  };

  /** What was changed or asked for later than this answer stays as it is. */
  const take = (marks: Iterable<SavedMark>, askedAt: Moment) => {
    for (const [item, isSaved] of marks) {
      const { asOf, saved: wasSaved } = known.get(item) ?? { asOf: completeAsOf, saved: false };
      if (asOf > askedAt) continue;
      // What is newly saved stands last.
      if (!wasSaved) known.delete(item);
      known.set(item, { saved: isSaved, asOf: askedAt });
    }
    publish();
  };

  return {
    /** The saved items; the same set until one of them changes. */
    get: () => saved,
    subscribe: changes.add,
    take,

    /** Takes a list of saved items; a complete one also tells that all others are not saved. */
    takeList(items: readonly string[], askedAt: Moment, isComplete: boolean): void {
      if (isComplete) {
        for (const [item, { asOf }] of known) if (asOf < askedAt) known.delete(item);
        completeAsOf = Math.max(completeAsOf, askedAt);
      }
      take(
        items.map((item) => [item, true]),
        askedAt,
      );
    },

    /**
     * Brings the server, which can only flip a mark, to what the learner wants. Answers the mark in force, or
     * null when the server couldn't be told.
     */
    change(item: string, wanted: boolean, flip: () => Promise<boolean>): Promise<boolean | null> {
      const startedAt = nextMoment();
      const earlier = wishes.get(item)?.answer;
      const flipOnce = async () => {
        // Whoever is here now is not the one who wanted it.
        if (clearedAt > startedAt) throw new Error('The account has changed');
        const isSaved = await flip();
        if (clearedAt < startedAt) take([[item, isSaved]], nextMoment());
        return isSaved;
      };
      const fulfil = async (): Promise<boolean | null> => {
        try {
          if ((await earlier) === wanted) return wanted;
          // The opposite means that another device had changed it already.
          return (await flipOnce()) === wanted ? wanted : await flipOnce();
        } catch {
          return null;
        } finally {
          if (wishes.get(item) === wish) {
            wishes.delete(item);
            publish();
          }
        }
      };
      const wish: Wish = { saved: wanted, answer: fulfil() };
      wishes.set(item, wish);
      publish();
      return wish.answer;
    },

    /** For another user: nothing of the former one's stays, nor what is still on its way. */
    clear(): void {
      known.clear();
      wishes.clear();
      clearedAt = nextMoment();
      completeAsOf = clearedAt;
      publish();
    },
  };
}
