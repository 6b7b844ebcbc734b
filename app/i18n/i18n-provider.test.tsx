import { act, render, screen } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import type { UiLanguageRecord, UiLanguageStore } from '@/lib/ui-language-store';
import { type AppLocale, getActiveLocale, getLocaleTag, getMessages, type I18nValue, useI18n } from '.';
import { I18nProvider } from './i18n-provider';

const device = vi.hoisted(() => ({ languageTag: 'en-US' }));
vi.mock('@/platform/localization', () => ({
  getLocales: () => [device],
  useLocales: () => [device],
}));

/** Languages that aren't here yet, as in a browser. */
const coming = vi.hoisted(() => new Map<string, Promise<void>>());
vi.mock('./language-texts', async (importOriginal) => {
  const whole = await importOriginal<typeof import('./language-texts')>();
  return {
    languageTexts: (locale: AppLocale) => (coming.has(locale) ? null : whole.languageTexts(locale)),
    bringLanguage: async (locale: AppLocale) => coming.get(locale),
  };
});

interface Write {
  record: UiLanguageRecord;
  settle: (succeeds: boolean) => Promise<void>;
}

let writes: Write[];
let i18n: I18nValue;
/** What code outside components found when the screen was drawn. */
let publishedWhileDrawing: string;

function Screen() {
  i18n = useI18n();
  publishedWhileDrawing = `${getActiveLocale()} ${getLocaleTag()}`;
  expect(getMessages()).toBe(i18n.messages);
  return <p>{i18n.messages.wideNav.review}</p>;
}

async function drawWith(record: Omit<UiLanguageRecord, 'version'>) {
  const store: UiLanguageStore = {
    load: async () => ({ version: 2, ...record }),
    save: (next) =>
      new Promise((resolve, reject) => {
        const settle = (succeeds: boolean) =>
          act(async () => (succeeds ? resolve() : reject(new Error('full'))));
        writes.push({ record: next, settle });
      }),
    guestLanguage: async () => record.guest,
    get: async () => record.ui,
  };
  const draw = () => (
    <I18nProvider store={store}>
      <Screen />
    </I18nProvider>
  );
  const { container, rerender } = render(draw());
  const blankAtFirst = container.innerHTML === '';
  await act(async () => {});
  return { blankAtFirst, redraw: () => rerender(draw()) };
}

beforeEach(() => {
  writes = [];
  coming.clear();
  device.languageTag = 'en-US';
  document.body.innerHTML = '';
});

test('nothing is drawn before the stored choice has loaded, then all in the learning language', async () => {
  const { blankAtFirst } = await drawWith({ ui: 'target', guest: 'ko' });
  expect(blankAtFirst).toBe(true);
  act(() => i18n.setLearningLanguage(i18n.guestLanguage));
  expect(screen.getByText('복습')).toBeTruthy();
  expect(publishedWhileDrawing).toBe('ko ko-KR');
});

test('the interface follows the device only when it is asked to', async () => {
  const { redraw } = await drawWith({ ui: 'system', guest: 'en' });
  device.languageTag = 'es-MX';
  redraw();
  expect(screen.getByText('Repaso')).toBeTruthy();

  act(() => void i18n.setPreference('target'));
  expect(screen.getByText('Review')).toBeTruthy();
  expect(i18n.systemLocale).toBe('es');
});

test('a change shows before it is stored, and is taken back when it can’t be', async () => {
  await drawWith({ ui: 'fr', guest: 'en' });
  const saved = expect(changing(() => i18n.setPreference('ko'))).rejects.toThrow('full');
  expect(i18n.locale).toBe('ko');
  await writes[0]?.settle(false);
  await saved;
  expect(i18n.locale).toBe('fr');
});

test('a failed change that another has overtaken takes nothing back', async () => {
  await drawWith({ ui: 'en', guest: 'en' });
  const first = expect(changing(() => i18n.setPreference('ko'))).rejects.toThrow('full');
  changing(() => i18n.setPreference('fr'));
  await writes[0]?.settle(false);
  await first;
  expect(i18n.locale).toBe('fr');
  await writes[1]?.settle(true);
  expect(i18n.locale).toBe('fr');
});

test.each([
  { firstIsStored: false, shown: 'ko en' },
  { firstIsStored: true, shown: 'ko fr' },
])('after changes that fail, what is stored is shown: $shown', async ({ firstIsStored, shown }) => {
  await drawWith({ ui: 'ko', guest: 'en' });
  const changes = [changing(() => i18n.setGuestLanguage('fr')), changing(() => i18n.setPreference('target'))];
  const outcome = Promise.allSettled(changes);
  expect(writes[1]?.record).toEqual({ version: 2, ui: 'target', guest: 'fr' });
  await writes[0]?.settle(firstIsStored);
  await writes[1]?.settle(false);
  await outcome;
  expect(`${i18n.preference} ${i18n.guestLanguage}`).toBe(shown);
});

test('a language on its way changes texts, locale and tag at once when it comes, and is stored then', async () => {
  await drawWith({ ui: 'fr', guest: 'en' });
  const arrive = letWait('ko');
  changing(() => i18n.setPreference('ko'));
  expect(`${i18n.preference} ${i18n.locale} ${i18n.requestedLocale} ${i18n.localeTag}`).toBe(
    'ko fr fr fr-FR',
  );
  expect(writes).toEqual([]);
  await arrive(true);
  expect(`${i18n.locale} ${i18n.requestedLocale} ${publishedWhileDrawing}`).toBe('ko ko ko ko-KR');
  expect(writes).toHaveLength(1);
});

test('a choice whose language doesn’t come is taken back, and one that was overtaken isn’t stored', async () => {
  await drawWith({ ui: 'fr', guest: 'en' });
  const arriveKorean = letWait('ko');
  const chosen = expect(changing(() => i18n.setPreference('ko'))).rejects.toThrow('offline');
  await arriveKorean(false);
  await chosen;
  expect(`${i18n.preference} ${i18n.locale}`).toBe('fr fr');

  const arriveSpanish = letWait('es');
  changing(() => i18n.setPreference('es'));
  changing(() => i18n.setPreference('zh'));
  await arriveSpanish(true);
  expect(i18n.locale).toBe('zh');
  expect(writes.map(({ record }) => record.ui)).toEqual(['zh']);
});

test('at the start English stands in for a language that doesn’t come', async () => {
  const arrive = letWait('ko');
  await drawWith({ ui: 'ko', guest: 'en' });
  expect(i18n.requestedLocale).toBe('en');
  await arrive(false);
  expect(`${i18n.locale} ${i18n.requestedLocale} ${publishedWhileDrawing}`).toBe('en ko en ko-KR');
  expect(screen.getByText('Review')).toBeTruthy();
});

/** Answers what lets the language come, or not. */
function letWait(locale: AppLocale): (comes: boolean) => Promise<void> {
  let settle = (_comes: boolean) => {};
  const arrival = new Promise<void>((resolve, reject) => {
    settle = (comes) => (comes ? resolve() : reject(new Error('offline')));
  });
  coming.set(locale, arrival);
  return (comes) =>
    act(async () => {
      if (comes) coming.delete(locale);
      settle(comes);
    });
}

function changing(change: () => Promise<void>): Promise<void> {
  let outcome = Promise.resolve();
  act(() => {
    outcome = change();
  });
  return outcome;
}
