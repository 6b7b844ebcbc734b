/*
 * Draws the same pieces of a page with our View and Text and with the toolkit's, and expects equal
 * elements from both. Each piece is a function that takes the two components, so both sides get
 * the same properties and children. Class names are tested apart from that comparison.
 */
import { render } from '@testing-library/react';
import type { ComponentType, ReactNode } from 'react';
import ToolkitText from 'react-native-web/dist/exports/Text/index';
import ToolkitView from 'react-native-web/dist/exports/View/index';
import { expect, it } from 'vitest';
import { Text } from './browser-text.web';
import { View } from './browser-view.web';

/**
 * Loose on purpose of the pieces: they pass properties such as `href` or `inert` to either set of
 * components without a type standing in the way.
 */
type Element = ComponentType<{ children?: ReactNode; style?: unknown; [property: string]: unknown }>;

/** The same piece of a page from our elements and from the toolkit's. */
const pieces: [string, (View: Element, Text: Element) => ReactNode][] = [
  ['a box', (View) => <View testID="box" pointerEvents="none" style={[{ flex: 1 }, null]} />],
  ['what only phones know', (View) => <View collapsable={false} hitSlop={4} accessible needsOffscreen />],
  [
    'roles and states',
    (View, Text) => (
      <View role="list" aria-busy aria-label="Words" inert>
        <Text role="heading" aria-level={2} id="title" accessibilityLabel="Title" />
      </View>
    ),
  ],
  ['a text in another language', (_, Text) => <Text lang="ja">猫</Text>],
  ['a text of one line', (_, Text) => <Text numberOfLines={1}>one</Text>],
  ['a text of two lines', (_, Text) => <Text numberOfLines={2}>{['one', 2]}</Text>],
  [
    'a box and texts within a text',
    (View, Text) => (
      <Text style={{ color: 'red' }}>
        one <Text style={{ fontWeight: '500' }}>two</Text>
        <View style={{ width: 3 }}>
          <Text>three</Text>
        </View>
      </Text>
    ),
  ],
  ['a text to press', (_, Text) => <Text onPress={() => {}}>more</Text>],
  ['a text to copy', (_, Text) => <Text selectable>copy</Text>],
  ['a link', (View) => <View href="/terms" />],
  ['a box that is measured', (View) => <View onLayout={() => {}} />],
];

it.each(pieces)('draws %s as the toolkit does', (_name, draw) => {
  // Each `render` makes a container of its own, so the two results can be compared side by side.
  const ours = render(draw(View as Element, Text as Element)).container;
  const theirs = render(draw(ToolkitView as Element, ToolkitText as Element)).container;
  // `isEqualNode` compares tags, attributes and children in depth. The order of attributes doesn't
  // matter, but the class text must agree to the letter. Both sides' HTML is the message when they
  // differ.
  expect(ours.isEqualNode(theirs), `${ours.innerHTML}\n${theirs.innerHTML}`).toBe(true);
});

it('gives the page its class names beside the toolkit’s', () => {
  // `\w+` leaves the toolkit's generated ending open; the page's own names must follow it
  // unchanged and in their order.
  expect(render(<View className="flex-1 dark:bg-ink" />).container.innerHTML).toMatch(
    /class="css-view-\w+ flex-1 dark:bg-ink"/,
  );
});
