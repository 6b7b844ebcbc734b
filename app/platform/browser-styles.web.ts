import * as compiler from 'react-native-web/dist/exports/StyleSheet/compiler/index';
import { createSheet } from 'react-native-web/dist/exports/StyleSheet/dom/index';
import { preprocess } from 'react-native-web/dist/exports/StyleSheet/preprocess';
import { styleq } from 'styleq';
import { localizeStyle } from 'styleq/transform-localize-style';

type Style = Record<string, unknown>;

/** What `create` was given, by the names that it got there. */
const names = new WeakMap<Style, string>();
const compiledStyles = new WeakMap<Style, Style>();
const sheet = createSheet();

const settle = styleq.factory({ transform: (style) => settleIn(style, false) });
const settleRightToLeft = styleq.factory({ transform: (style) => settleIn(style, true) });

/**
 * In place of the browser toolkit's style sheets, as every element asks for its class names and own style. A page
 * wears few of the styles that its modules bring: each becomes rules when something first wears it.
 */
function StyleSheet(
  styles: unknown,
  { writingDirection }: { writingDirection?: 'ltr' | 'rtl' } = {},
): [className: string, style: Style | null] {
  const isRTL = writingDirection === 'rtl';
  const [className, style] = isRTL ? settleRightToLeft(styles) : settle(styles);
  return [className, style && compiler.inline(style, isRTL)];
}

function settleIn(style: Style, isRTL: boolean): Style {
  if (style.$$css) return style;
  const name = names.get(style);
  if (name === undefined) return preprocess(style);
  return localizeStyle(compiledStyles.get(style) ?? compile(style, name), isRTL);
}

function compile(style: Style, name: string): Style {
  const [compiled, rules] = name.endsWith('$raw')
    ? compiler.classic(style, name.slice(0, -'$raw'.length))
    : compiler.atomic(preprocess(style));
  for (const [texts, weight] of rules) for (const text of texts) sheet.insert(text, weight);
  compiledStyles.set(style, compiled);
  return compiled;
}

function create<Styles extends Record<string, Style>>(styles: Styles): Styles {
  for (const [name, style] of Object.entries(styles)) if (style) names.set(style, name);
  return styles;
}

function flatten(...styles: unknown[]): Style {
  const flat: unknown[] = styles.flat(Number.POSITIVE_INFINITY);
  return Object.assign({}, ...flat.filter((style) => typeof style === 'object'));
}

const absoluteFillObject = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 };

export default Object.assign(StyleSheet, {
  ...create({ absoluteFill: { ...absoluteFillObject } }),
  absoluteFillObject,
  create,
  compose: (first: unknown, second: unknown) => [first, second],
  flatten,
  hairlineWidth: 1,
});
