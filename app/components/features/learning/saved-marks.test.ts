/*
 * Tests the store of saved marks on its own, against a server whose answers the test releases one
 * by one. Two things are checked throughout: what the learner sees while a change is under way,
 * and which later or older reports may alter it. Moments from nextMoment give the order in which
 * things were asked for.
 */
import { expect, it, vi } from 'vitest';
import { createSavedMarks, nextMoment } from './saved-marks';

/** A server that flips a mark when the test lets it. */
function openServer(saved = false) {
  // One entry for each flip that hasn't been answered yet.
  const waiting: (() => void)[] = [];
  let isSaved = saved;
  const flip = vi.fn(
    () =>
      new Promise<boolean>((resolve) => {
        // The mark turns when the answer is released, not when the flip is asked for, so a test
        // can look at the time in between.
        waiting.push(() => {
          isSaved = !isSaved;
          resolve(isSaved);
        });
      }),
  );
  const answer = async () => {
    // A flip may start a little after change is called, so this waits until one is there to
    // answer.
    await vi.waitFor(() => expect(waiting).not.toEqual([]));
    waiting.shift()?.();
  };
  return { flip, answer, isSaved: () => isSaved };
}

it('shows a wish at once, and after it only what was asked for later', async () => {
  const marks = createSavedMarks();
  const server = openServer();
  const before = nextMoment();
  const saved = marks.change('猫', true, server.flip);
  expect(marks.get()).toEqual(new Set(['猫']));
  // Taken while the flip is still open. Reports from this moment or from the one before the wish
  // must lose to the confirmed mark.
  const meanwhile = nextMoment();
  await server.answer();
  expect(await saved).toBe(true);

  marks.take([['猫', false]], before);
  marks.take([['猫', false]], meanwhile);
  // The true says that the list is complete, so whatever it leaves out counts as not saved. Here
  // it is too old to have that effect; the same empty list with a new moment below clears the
  // mark.
  marks.takeList([], meanwhile, true);
  expect(marks.get()).toEqual(new Set(['猫']));
  marks.takeList([], nextMoment(), true);
  expect(marks.get()).toEqual(new Set());
});

it('asks once more where another device had changed the mark already', async () => {
  const marks = createSavedMarks();
  // The server starts out saved, so the first flip removes the mark and answers false. The second
  // brings back the wanted true.
  const server = openServer(true);
  const saved = marks.change('猫', true, server.flip);
  await server.answer();
  await server.answer();
  expect([await saved, server.isSaved(), marks.get().has('猫')]).toEqual([true, true, true]);
});

it('ends with the last of several quick presses, one flip at a time', async () => {
  const marks = createSavedMarks();
  const server = openServer();
  // The flips yield true, false and true; the fourth press already finds its wish fulfilled and
  // needs none. Each promise still answers with what its own press wanted.
  const answers = [true, false, true, true].map((wanted) => marks.change('猫', wanted, server.flip));
  for (const _ of [1, 2, 3]) {
    await server.answer();
    // Holds even after the second answer, when the server says false, because the last wish is
    // what is shown.
    expect(marks.get().has('猫')).toBe(true);
  }
  expect(await Promise.all(answers)).toEqual([true, false, true, true]);
  expect([server.isSaved(), server.flip.mock.calls.length]).toEqual([true, 3]);
});

it('goes back to what is known when the server can’t be told', async () => {
  const marks = createSavedMarks();
  marks.take([['猫', true]], nextMoment());
  // The wish shows at once, then the failed flip answers null and the mark returns to the saved
  // state known before.
  const removed = marks.change('猫', false, () => Promise.reject(new Error('offline')));
  expect(marks.get().has('猫')).toBe(false);
  expect([await removed, marks.get().has('猫')]).toEqual([null, true]);
});

it('keeps what a list that isn’t complete leaves out', () => {
  const marks = createSavedMarks();
  marks.take([['犬', true]], nextMoment());
  marks.takeList(['猫'], nextMoment(), false);
  expect(marks.get()).toEqual(new Set(['犬', '猫']));
});

it('takes nothing over from one user to the next', async () => {
  const marks = createSavedMarks();
  const server = openServer(true);
  const asked = nextMoment();
  const saved = marks.change('猫', true, server.flip);
  // The flip must have started before the store is cleared, or the test wouldn't cover an answer
  // that arrives for the former user.
  await vi.waitFor(() => expect(server.flip).toHaveBeenCalled());
  marks.clear();
  await server.answer();
  expect(await saved).toBeNull();
  marks.take([['犬', true]], asked);
  // The released answer is false although true was wanted, which would normally cause a second
  // flip. One call shows that clearing ended the change, and 犬 is ignored because its moment lies
  // before the clearing.
  expect([marks.get(), server.flip.mock.calls.length]).toEqual([new Set(), 1]);
});
