import { copyFileSync, existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

/**
 * The browser build's typefaces: the packages' slices under the family names that the app asks for.
 * A browser fetches only the slices whose characters a page shows.
 */
const faces = [
  { family: 'Resource-Han-Rounded-JP-Regular', name: 'm-plus-rounded-1c', weight: 400 },
  { family: 'Resource-Han-Rounded-JP-Medium', name: 'm-plus-rounded-1c', weight: 500 },
  { family: 'Resource-Han-Rounded-CN-Regular', name: 'noto-sans-sc', weight: 400 },
  { family: 'Resource-Han-Rounded-CN-Medium', name: 'noto-sans-sc', weight: 500 },
  { family: 'Fredoka-Regular', name: 'fredoka', weight: 400 },
  { family: 'Fredoka-Medium', name: 'fredoka', weight: 500 },
];

const appPackage = createRequire(new URL('../app/package.json', import.meta.url));
const target = fileURLToPath(new URL('../app/public/fonts/', import.meta.url));
const styleSheet = join(target, 'fonts.css');

/** Copies the slices and writes the style sheet that names them; done once an installation. */
export function writeBrowserFonts(): void {
  if (existsSync(styleSheet)) return;
  mkdirSync(target, { recursive: true });
  writeFileSync(styleSheet, faces.map(copyFace).join('\n'));
}

function copyFace({ family, name, weight }: (typeof faces)[number]): string {
  const packageFolder = dirname(appPackage.resolve(`@fontsource/${name}/package.json`));
  const rules = readFileSync(join(packageFolder, `${weight}.css`), 'utf8').matchAll(/@font-face \{[^}]*\}/g);
  return [...rules]
    .map(([rule]) => {
      const file = /files\/([\w.-]+\.woff2)/.exec(rule)?.[1];
      const range = /unicode-range: ([^;]+);/.exec(rule)?.[1];
      if (!file || !range) throw new Error(`The font package ${name} lists a face without file or range`);
      copyFileSync(join(packageFolder, 'files', file), join(target, file));
      return `@font-face{font-family:"${family}";font-display:swap;src:url(${file}) format("woff2");unicode-range:${range}}`;
    })
    .join('\n');
}
