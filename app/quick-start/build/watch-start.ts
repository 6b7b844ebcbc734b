import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { LAUNCH_HARD_CAP_MS } from '../../components/navigation/launch/launch-deadlines';
import { unreachableTexts } from '../../components/navigation/unreachable-texts';
import { darkColors, lightColors } from '../../components/shared/theme/theme-tokens';
import { mapAppLocales } from '../../i18n/app-locales';
import { messagesFor } from '../../i18n/messages';

/** The page gets it with the note: a browser that has no note to style draws the first text sooner. */
const style = `
  #launch:has(+ #unreachable) > div {
    translate: 0 -120px;
  }
  #unreachable {
    position: fixed;
    inset: calc(50% - 36px) 24px auto;
    text-align: center;
    font: 13px/20px "Fredoka-Regular", "Resource-Han-Rounded-JP-Regular", system-ui, sans-serif;
    color: light-dark(${lightColors.muted}, ${darkColors.muted});
  }
  #unreachable h1 {
    margin: 0 0 6px;
    font: 17px/24px "Fredoka-Medium", "Resource-Han-Rounded-JP-Medium", system-ui, sans-serif;
    color: light-dark(${lightColors.ink}, ${darkColors.ink});
  }
  #unreachable p {
    margin: 0 0 24px;
  }
  #unreachable button {
    min-width: 160px;
    min-height: 48px;
    padding: 0 16px;
    border: 0;
    border-radius: 16px;
    font: 15px "Fredoka-Medium", "Resource-Han-Rounded-JP-Medium", system-ui, sans-serif;
    color: ${lightColors.onBrand};
    background: ${lightColors.brand};
    cursor: pointer;
  }
  #unreachable button:disabled {
    opacity: 0.5;
  }
`;

/** The page itself tells when a file of the start doesn't come: no code of the app is there to do so. */
export function watchStart(buildFolder: string): void {
  const page = join(buildFolder, 'index.html');
  const texts = mapAppLocales((locale) => {
    const messages = messagesFor(locale);
    return { ...unreachableTexts(messages), loading: messages.common.loading };
  });
  const script = readFileSync(new URL('start-watcher.js', import.meta.url), 'utf8')
    .replace('TEXTS', () => JSON.stringify(texts))
    .replace('STYLE', () => JSON.stringify(style))
    .replace('LIMIT_MS', String(LAUNCH_HARD_CAP_MS));
  // A script below the app's styles would wait for them, and they may be what is missing.
  writeFileSync(
    page,
    readFileSync(page, 'utf8').replace('</title>', (title) => `${title}<script>${script}</script>`),
  );
}
