import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import {
  LOGO_PART_NAMES,
  LOGO_PARTS,
  LOGO_TILE_RADIUS,
  LOGO_VIEW_BOX,
  type LogoPart,
} from '../app/components/navigation/launch/logo-artwork';
import { lightColors } from '../app/components/shared/theme/theme-tokens';
import { rootFolder } from './run';

/** Draws the app's icons from its logo. Run it after a change of the artwork: `npx tsx scripts/draw-icons.ts`. */
const folder = join(rootFolder, 'app/assets/icon');

/** What is left of the mark where it is drawn too small for its inner strokes. */
const outline: readonly LogoPart[] = ['leftLeg', 'rightLeg', 'pageLow', 'pageTop'];

const middle = LOGO_VIEW_BOX / 2;
const { logoTile, logoMark } = lightColors;

const icons = [
  { name: 'app-icon', side: 1024, drawing: tile(0) + mark() },
  { name: 'logo', side: 512, drawing: tile(LOGO_TILE_RADIUS) + mark() },
  // Launchers cut a shape of their own out of the middle two thirds.
  { name: 'adaptive-foreground', side: 1024, drawing: mark({ scale: 0.64 }) },
  { name: 'adaptive-monochrome', side: 1024, drawing: mark({ scale: 0.64, color: '#FFFFFF' }) },
  { name: 'notification', side: 96, drawing: mark({ scale: 1.6, color: '#FFFFFF', parts: outline }) },
  {
    name: 'favicon',
    side: 48,
    drawing: tile(LOGO_TILE_RADIUS) + mark({ scale: 1.3, parts: outline }),
  },
];

mkdirSync(folder, { recursive: true });
for (const { name, side, drawing } of icons) {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${side}" height="${side}" viewBox="0 0 ${LOGO_VIEW_BOX} ${LOGO_VIEW_BOX}">${drawing}</svg>\n`;
  writeFileSync(join(folder, `${name}.svg`), svg);
  await sharp(Buffer.from(svg))
    .png({ compressionLevel: 9, palette: true })
    .toFile(join(folder, `${name}-${side}.png`));
}

function tile(radius: number): string {
  return `<rect width="${LOGO_VIEW_BOX}" height="${LOGO_VIEW_BOX}" rx="${radius}" fill="${logoTile}"/>`;
}

function mark({ scale = 1, color = logoMark, parts = LOGO_PART_NAMES } = {}): string {
  const paths = parts.map((part) => `<path d="${LOGO_PARTS[part]}"/>`).join('');
  return `<g fill="${color}" transform="translate(${middle} ${middle}) scale(${scale}) translate(${-middle} ${-middle})">${paths}</g>`;
}
