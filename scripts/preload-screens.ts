import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

/** Screens that shared links open, with their files' names. */
const LINKED_SCREENS = [
  { path: '/article/', file: 'article-reader-screen' },
  { path: '/blog/', file: 'blog-post-screen' },
  { path: '/vocabulary/', file: 'vocabulary-detail-screen' },
];

/** Lets the page ask for the code of the screen in its address beside the app's own, not after it. */
export function preloadLinkedScreens(buildFolder: string): void {
  const files = readdirSync(join(buildFolder, '_expo/static/js/web'));
  const screens = LINKED_SCREENS.map(({ path, file }) => {
    const found = files.find((name) => name.startsWith(`${file}-`) && name.endsWith('.js'));
    if (!found) throw new Error(`The build has no file for ${file}`);
    return [path, `/_expo/static/js/web/${found}`];
  });
  const page = join(buildFolder, 'index.html');
  const script = `<script>
      for (const [path, href] of ${JSON.stringify(screens)})
        if (location.pathname.startsWith(path))
          document.head.append(Object.assign(document.createElement('link'), { rel: 'preload', as: 'script', href }));
    </script>`;
  writeFileSync(
    page,
    readFileSync(page, 'utf8').replace('</head>', () => `${script}</head>`),
  );
}
