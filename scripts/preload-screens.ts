import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const SCREENS = /^later-screens-\w+\.js$/;

/**
 * An address that leads past the first page needs further screens at once: the page asks for their code beside
 * the app's own, not after it.
 */
export function preloadLaterScreens(buildFolder: string): void {
  const folder = '_expo/static/js/web';
  const file = readdirSync(join(buildFolder, folder)).find((name) => SCREENS.test(name));
  if (!file) throw new Error('The build has no file for the later screens');
  const page = join(buildFolder, 'index.html');
  const script = `<script>
      if (location.pathname !== '/')
        document.head.append(
          Object.assign(document.createElement('link'), { rel: 'preload', as: 'script', href: '/${folder}/${file}' }),
        );
    </script>`;
  writeFileSync(
    page,
    readFileSync(page, 'utf8').replace('</head>', () => `${script}</head>`),
  );
}
