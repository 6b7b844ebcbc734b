/*
 * Writes the app's logo and its motion into the built `index.html` as plain SVG and CSS. The style
 * and the picture are put together as texts when this module loads, from the logo parts and motion
 * functions of the launch components. `addLaunchPicture` then sets the style at the end of the
 * head and the picture right behind the root element. Each layer of the picture names the
 * keyframes that move it.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import {
  LAUNCH_LOGO_SIZE,
  LOGO_PARTS,
  LOGO_TILE_RADIUS,
  LOGO_VIEW_BOX,
  type LogoPart,
} from '../../components/navigation/launch/logo-artwork';
import {
  breathScale,
  PAGE_TURN,
  PAGE_TURN_TIMES,
  type PageWindow,
  turnedPage,
} from '../../components/navigation/launch/motion-poses';
import { darkColors, lightColors } from '../../components/shared/theme/theme-tokens';

/** The browser draws straight lines between the moments at which the motion is computed. */
const MOMENTS = 40;

/**
 * Gives the CSS transform for a position in the motion, from 0 at its start to 1 at its end.
 */
type Pose = (position: number) => string;

const square = `<rect width="${LOGO_VIEW_BOX}" height="${LOGO_VIEW_BOX}" rx="${LOGO_TILE_RADIUS}" fill="${lightColors.logoTile}"/>`;

/**
 * Computed while the module loads. The functions further down can be called here because function
 * declarations are hoisted, but `MOMENTS` is a constant and must stand above.
 */
const style = `<style>
      #launch {
        position: fixed;
        inset: 0;
        display: grid;
        place-items: center;
        background: light-dark(${lightColors.app}, ${darkColors.app});
      }
      #launch > div {
        position: relative;
        width: ${LAUNCH_LOGO_SIZE}px;
        height: ${LAUNCH_LOGO_SIZE}px;
      }
      #launch div div {
        position: absolute;
        inset: 0;
        animation: ${PAGE_TURN_TIMES.introMs}ms linear infinite forwards;
      }
      #launch svg {
        position: absolute;
        fill: ${lightColors.logoMark};
      }
      ${writeMotion('launch-square', (position) => `scale(${round(breathScale(position))})`)}
      ${writeMotion('launch-page-low', turn(PAGE_TURN.pageLow))}
      ${writeMotion('launch-page-top', turn(PAGE_TURN.pageTop))}
      @media (prefers-reduced-motion: reduce) {
        #launch * {
          animation: none !important;
        }
      }
      @media (scripting: none) {
        #launch {
          display: none;
        }
      }
    </style>`;

const marks = drawMarks('leftLeg', 'rightLeg', 'innerDots', 'innerBar', 'innerBox');
const pages =
  drawLayer('launch-page-low', drawMarks('pageLow')) + drawLayer('launch-page-top', drawMarks('pageTop'));

/**
 * The pages lie inside the square's layer, so they swell with it while they turn by their own
 * motion.
 */
const picture = `<div id="launch" role="progressbar" aria-label="Loading"><div>${drawLayer('launch-square', square + marks, pages)}</div></div>`;

/** The page shows the app's logo in motion from its first moment on, while the app's code is on its way. */
export function addLaunchPicture(buildFolder: string): void {
  const page = join(buildFolder, 'index.html');
  const [head, body] = readFileSync(page, 'utf8').split('</head>');
  const root = '<div id="root"></div>';
  // Without a `</head>` the split leaves `body` undefined, which ends here too, before anything is
  // written.
  if (!body?.includes(root)) throw new Error('The page has no place for the launch picture');
  // A function gives the replacement because `replace` would read signs such as `$&` in a plain
  // text as patterns.
  writeFileSync(page, `${head}${style}</head>${body.replace(root, () => root + picture)}`);
}

function turn(page: PageWindow): Pose {
  return (position) => {
    const { scaleX, lift } = turnedPage(position, page);
    // `lift` is measured in the view box and must become pixels: with a logo of 100 pixels and a
    // view box of 50, a lift of 3 gives -6px. It is negated because CSS counts downwards.
    return `translateY(${round((-lift * LAUNCH_LOGO_SIZE) / LOGO_VIEW_BOX)}px) scaleX(${round(scaleX)})`;
  };
}

function writeMotion(name: string, pose: Pose): string {
  // One more than `MOMENTS`, so that both ends are there: 41 poses from 0% to 100%, with moment 1
  // at 2.5%.
  const poses = Array.from({ length: MOMENTS + 1 }, (_, moment) => {
    const position = moment / MOMENTS;
    return `${round(100 * position)}%{transform:${pose(position)}}`;
  });
  return `@keyframes ${name}{${poses.join('')}}`;
}

function drawMarks(...parts: LogoPart[]): string {
  return parts.map((part) => `<path d="${LOGO_PARTS[part]}"/>`).join('');
}

/** A browser moves boxes by itself while the page is busy, but no drawings. */
function drawLayer(motion: string, drawing: string, above = ''): string {
  // The stylesheet gives every layer the same timing, and only the name of the motion is set here.
  // `above` stands within the moving box, after the drawing, so it moves along and lies on top.
  return `<div style="animation-name:${motion}"><svg viewBox="0 0 ${LOGO_VIEW_BOX} ${LOGO_VIEW_BOX}">${drawing}</svg>${above}</div>`;
}

function round(value: number): number {
  // Three decimals keep the page short: 1.04863 becomes 1.049.
  return Math.round(value * 1000) / 1000;
}
