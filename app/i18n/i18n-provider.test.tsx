import { act, render, screen } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import type { UiLanguageRecord, UiLanguageStore } from '@/lib/ui-language-store';
import { getActiveLocale, getLocaleTag, type I18nValue, useI18n } from '.';
import { I18nProvider } from './i18n-provider';

const device = vi.hoisted(() => ({ languageTag: 'en-US' }));
vi.mock('@/platform/localization', () => ({
  getLocales: () => [device],
  useLocales: () => [device],
}));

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

function changing(change: () => Promise<void>): Promise<void> {
  let outcome = Promise.resolve();
  act(() => {
    outcome = change();
  });
  return outcome;
}
