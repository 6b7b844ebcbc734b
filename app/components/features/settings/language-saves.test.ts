/*
 * Exercises createLanguageSaves against an in-memory device and a profile whose saves hang until
 * the test answers them. start builds one mutable state object that the code under test and the
 * assertions share, so a test switches user or preference by assigning to it. The tests drive
 * select and check what is shown, what was sent and which callbacks ran.
 */
import { expect, test, vi } from 'vitest';
import { createLanguageSaves, type LanguageSituation } from './language-saves';

/** A device and a server that answer when they are told to. */
function start(userId: string | null, situation: Partial<LanguageSituation> = {}) {
  const seen: string[] = [];
  const answers: { resolve: () => void; reject: () => void }[] = [];
  const state: LanguageSituation = {
    owner: { userId },
    language: 'en',
    preference: 'ko',
    setPreference: async (preference) => {
      state.preference = preference;
    },
    setGuestLanguage: async (language) => {
      state.language = language;
    },
    ...situation,
  };
  // Plays the server's copy: an answered save moves it, and settle puts it back on screen. Read
  // after the overrides are spread in, so it starts from the test's own language.
  let keptLanguage = state.language;
  const onFailure = vi.fn();
  const onSavingChange = vi.fn();
  const saves = createLanguageSaves({
    getSituation: () => state,
    profile: {
      show: (_, language) => {
        state.language = language;
      },
      settle: (user) => {
        // A save may end after its user has left; without this check it would overwrite the next
        // user's language.
        if (user === state.owner.userId) state.language = keptLanguage;
      },
      async save(_, language) {
        seen.push(`save ${language}`);
        // `seen` has the entry by now, so a refused save is listed too, while keptLanguage moves
        // only after a resolve.
        await new Promise<void>((resolve, reject) => answers.push({ resolve, reject }));
        keptLanguage = language;
      },
    },
    onSavingChange,
    onFailure,
  });
  const answer = async (how: 'resolve' | 'reject') => {
    // A save starts some promise steps after select, so its resolver may not be there yet. The
    // oldest one is answered first.
    await vi.waitFor(() => expect(answers.length).toBeGreaterThan(0));
    answers.shift()?.[how]();
  };
  return { state, saves, seen, answer, onFailure, onSavingChange };
}

test("a guest's choice is kept on the device, and the interface follows it", async () => {
  const { state, saves, seen } = start(null);
  expect(await saves.select('fr')).toBe(true);
  expect(state).toMatchObject({ language: 'fr', preference: 'target' });
  expect(seen).toEqual([]);
});

test('a refused choice goes back to the last language that was kept', async () => {
  const { state, saves, seen, answer, onFailure, onSavingChange } = start('mio');
  const first = saves.select('zh');
  const second = saves.select('fr');
  expect(state.language).toBe('fr');
  await answer('resolve');
  await answer('reject');
  // The first is false although its save succeeded: 'fr' had replaced 'zh' as the newest choice by
  // then.
  expect([await first, await second]).toEqual([false, false]);
  expect(seen).toEqual(['save zh', 'save fr']);
  expect(state).toMatchObject({ language: 'zh', preference: 'target' });
  // The kept 'zh' save recorded 'target' along with it, so the refused 'fr' goes back to that pair
  // and not to 'en' and 'ko'.
  expect(onFailure.mock.calls).toEqual([[{ language: 'zh', preference: 'target' }]]);
  expect(onSavingChange).toHaveBeenLastCalledWith(null);
});

test('an interface language of its own comes back with the old language, unless it was changed since', async () => {
  for (const [changedTo, ends] of [
    [null, 'ko'],
    ['es', 'es'],
  ] as const) {
    const { state, saves, answer } = start('mio');
    const choice = saves.select('fr');
    expect(state.preference).toBe('target');
    // takeBack restores the old preference only while it still reads 'target', so 'es' survives
    // here.
    if (changedTo) state.preference = changedTo;
    await answer('reject');
    expect(await choice).toBe(false);
    expect(state).toMatchObject({ language: 'en', preference: ends });
  }
});

test('a guest hears when the device keeps nothing', async () => {
  const refuse = () => Promise.reject(new Error('full'));
  const { saves, onFailure } = start(null, { setPreference: refuse, setGuestLanguage: refuse });
  expect(await saves.select('fr')).toBe(false);
  expect(onFailure).toHaveBeenCalledOnce();
});

test('a save on its way touches nothing of the next user', async () => {
  const { state, saves, seen, answer, onFailure } = start('mio');
  const choice = saves.select('fr');
  const waiting = saves.waitForSave();
  // Runs before the queued save has got as far as the server, which is why `seen` stays empty.
  state.owner = { userId: null };
  state.language = 'es';
  expect(await choice).toBe(false);
  await expect(waiting).rejects.toThrow('Account changed while saving language');
  expect(state.language).toBe('es');
  expect(seen).toEqual([]);
  expect(onFailure).not.toHaveBeenCalled();

  // A new object with the same id counts as a new stay, since owners are compared by identity.
  state.owner = { userId: 'mio' };
  const next = saves.select('ko');
  await answer('resolve');
  expect(await next).toBe(true);
  await saves.waitForSave();
});
