/*
 * Draws a text as one plain element when it is only read, and leaves it to the toolkit's Text
 * otherwise. A context tells whether a text stands within another: there it becomes a span that
 * inherits colour, font and alignment, and elsewhere a div. The div opens that context for its
 * children unless they are a mere string.
 */
import { type ReactNode, use } from 'react';
import { StyleSheet } from 'react-native-web';
import ToolkitText from 'react-native-web/dist/exports/Text/index';
import TextAncestorContext from 'react-native-web/dist/exports/Text/TextAncestorContext';
import { type ElementProps, needsToolkit, ownStyle, plainElement } from './plain-element.web';

interface TextProps extends ElementProps {
  children?: ReactNode;
  numberOfLines?: number;
}

/** The toolkit's text in one element where it is only read, as most of a page's are. */
export function Text(props: TextProps) {
  // `in` asks whether the property is there, not what it holds, so even `onPress={undefined}` goes
  // to the toolkit.
  if (needsToolkit(props) || 'onPress' in props || 'selectable' in props)
    return <ToolkitText {...props} style={ownStyle(props)} />;

  const { numberOfLines: lines = 0, children } = props;
  // 3 lines give a clamp of 3 with its box style, 1 gives the single-line style, and 0 gives
  // false, which cuts nothing.
  const cut =
    lines > 1 ? [{ WebkitLineClamp: lines }, styles.textMultiLine] : lines === 1 && styles.textOneLine;
  // `use` may be called after an early return, which `useContext` may not. A text within another
  // needs no provider of its own, since the context already holds for its children.
  if (use(TextAncestorContext)) return plainElement('span', props, [styles.textHasAncestor$raw, cut]);
  const element = plainElement('div', props, [styles.text$raw, cut], 'auto');
  // Texts within this one look to it; one without any spares the page a component.
  return typeof children === 'string' ? (
    element
  ) : (
    <TextAncestorContext value={true}>{element}</TextAncestorContext>
  );
}

Text.displayName = 'Text';

export default Text;

const text = {
  backgroundColor: 'transparent',
  border: '0 solid black',
  boxSizing: 'border-box',
  color: 'black',
  display: 'inline',
  font: '14px System',
  listStyle: 'none',
  margin: 0,
  padding: 0,
  position: 'relative',
  textAlign: 'start',
  textDecoration: 'none',
  whiteSpace: 'pre-wrap',
  wordWrap: 'break-word',
};

/** The toolkit's own, which it doesn't give away. */
const styles = StyleSheet.create({
  text$raw: text,
  textHasAncestor$raw: {
    ...text,
    color: 'inherit',
    font: 'inherit',
    textAlign: 'inherit',
    whiteSpace: 'inherit',
  },
  textOneLine: {
    maxWidth: '100%',
    overflow: 'hidden',
    textOverflow: 'ellipsis',
    whiteSpace: 'nowrap',
    wordWrap: 'normal',
  },
  textMultiLine: {
    display: '-webkit-box',
    maxWidth: '100%',
    overflow: 'clip',
    textOverflow: 'ellipsis',
    WebkitBoxOrient: 'vertical',
  },
});
