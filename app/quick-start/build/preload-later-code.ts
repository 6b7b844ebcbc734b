import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const LATER = /^later-(code|screens)-\w+\.js$/;

/**
 * An address that leads past the first page needs further screens at once: the page asks for their code beside
 * the app's own, not after it.
 */
export function preloadLaterCode(buildFolder: string): void {
  const folder = '_expo/static/js/web';
  const files = readdirSync(join(buildFolder, folder)).filter((name) => LATER.test(name));
  if (files.length !== 2) throw new Error('The build lacks a file for the later code or screens');
  const page = join(buildFolder, 'index.html');
  const script = `<script>
      if (location.pathname !== '/')
        for (const href of ${JSON.stringify(files.map((file) => `/${folder}/${file}`))})
          document.head.append(Object.assign(document.createElement('link'), { rel: 'preload', as: 'script', href }));
    </script>`;
  writeFileSync(
    page,
    // Below the app's styles it would hold up the page until they are here.
    readFileSync(page, 'utf8').replace('</title>', (title) => `${title}${script}`),
  );
}
