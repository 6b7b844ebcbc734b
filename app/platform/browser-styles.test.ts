import toolkitStyles from 'react-native-web/dist/exports/StyleSheet/index';
import { expect, it } from 'vitest';
import ours from './browser-styles.web';

type StyleSheet = typeof ours;
const theirs = toolkitStyles as unknown as StyleSheet;

const createPieces = ({ create }: StyleSheet) =>
  create({
    ground$raw: { display: 'flex', color: 'black' },
    box: { flex: 1, marginStart: 4, paddingHorizontal: 8 },
    tight: { paddingHorizontal: 2, textAlign: 'start' },
    pulse: { animationKeyframes: [{ from: { opacity: 0 }, to: { opacity: 1 } }] },
    deaf: { pointerEvents: 'box-none' },
  });
type Pieces = ReturnType<typeof createPieces>;

const worn: [string, (pieces: Pieces) => unknown][] = [
  ['the later of two', ({ ground$raw, box, tight }) => [ground$raw, box, tight]],
  ['one within lists, and nothing', ({ box, pulse }) => [[null, [box]], false, undefined, pulse]],
  [
    'own values over rules, and rules over own values',
    ({ box, tight }) => [box, { flex: 2, color: 'red' }, tight],
  ],
  ['class names', ({ deaf }) => [deaf, { $$css: true, names: 'flex-1 p-2' }]],
  [
    'values that only phones know',
    () => ({ elevation: 2, transform: [{ translateX: 3 }], marginVertical: 1 }),
  ],
];

it.each(worn)('settles %s as the toolkit does', (_name, wear) => {
  for (const writingDirection of ['ltr', 'rtl', undefined] as const) {
    const settled = ({ styles }: { styles: StyleSheet }) =>
      styles(wear(createPieces(styles)), { writingDirection });
    expect(settled({ styles: ours })).toEqual(settled({ styles: theirs }));
  }
});

it('brings the rules of a style when something first wears it', () => {
  const rules = () =>
    [...document.styleSheets]
      .flatMap((sheet) => [...sheet.cssRules])
      .filter(({ cssText }) => /41px/.test(cssText));
  const { wide } = ours.create({ wide: { width: 41 } });
  expect(rules()).toHaveLength(0);
  const [className] = ours([wide, ours.absoluteFill]);
  expect(rules()).toHaveLength(1);
  expect(className.split(' ')).toHaveLength(6);
});

it('flattens as the toolkit does', () => {
  const styles = [{ color: 'red' }, null, [false, { color: 'blue', flex: 1 }]];
  expect(ours.flatten(styles)).toEqual(theirs.flatten(styles));
  expect(ours.flatten(undefined)).toEqual({});
});
