import { createElement, type ReactElement } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { unstable_createElement as createToolkitElement } from 'react-native-web';
import * as forwarded from 'react-native-web/dist/modules/forwardedProps';

export type ElementProps = Record<string, unknown> & { className?: string; style?: StyleProp<TextStyle> };

/** The properties that reach the page; all others mean something on phones alone. */
const { ref: _, ...known }: Record<string, true> = Object.assign(
  { lang: true, onScroll: true, onWheel: true, pointerEvents: true },
  ...Object.values(forwarded),
);

/**
 * Whether the toolkit's own element must be drawn, with its hooks and observers: it measures, takes touches over
 * from others and leads to addresses. The names decide, not the values, so that none changes its kind.
 */
export function needsToolkit(props: object): boolean {
  for (const name in props)
    if (name === 'onLayout' || name === 'ref' || name === 'href' || name.includes('Responder')) return true;
  return false;
}

export const ownStyle = ({ className, style }: ElementProps) => [
  className !== undefined && stylesOf(className),
  style,
];

/** The toolkit takes class names in this form among its styles, and settles the same ones but once. */
function stylesOf(names: string): object {
  const known = classStyles.get(names);
  if (known) return known;
  const style = { $$css: true, names };
  classStyles.set(names, style);
  return style;
}

const classStyles = new Map<string, object>();

/** One element of the page, with the toolkit's roles and ways of styling over the given ground. */
export function plainElement(
  tag: 'div' | 'span',
  props: ElementProps,
  ground: StyleProp<TextStyle>,
  dir?: 'auto',
): ReactElement {
  const kept: Record<string, unknown> = {};
  for (const name in props) if (name in known) kept[name] = props[name];
  kept.style = [ground, ownStyle(props)];
  const element = createToolkitElement(tag, kept);
  // Handed to the toolkit, the direction would bring two further components with each text.
  const direction = props.lang === undefined ? dir : 'ltr';
  return direction ? createElement(element.type, { dir: direction, ...element.props }) : element;
}
