import { Children, type ReactNode, use } from 'react';
import { StyleSheet } from 'react-native-web';
import TextAncestorContext from 'react-native-web/dist/exports/Text/TextAncestorContext';
import ToolkitView from 'react-native-web/dist/exports/View/index';
import { type ElementProps, needsToolkit, ownStyle, plainElement } from './plain-element.web';

/** The toolkit's view in one element where it is a box and no more, as most of a page's are. */
export function View(props: ElementProps) {
  if (__DEV__) warnOfBareText(props.children as ReactNode);
  if (needsToolkit(props)) return <ToolkitView {...props} style={ownStyle(props)} />;
  return plainElement('div', props, [styles.view$raw, use(TextAncestorContext) && styles.inline]);
}

View.displayName = 'View';

export default View;

/** A browser shows it. A phone ends there. */
function warnOfBareText(children: ReactNode): void {
  for (const child of Children.toArray(children))
    if (child !== '' && (typeof child === 'string' || typeof child === 'number'))
      console.error(
        `"${child}" stands directly in a <View>. Phones take texts and numbers in a <Text> alone.`,
      );
}

/** The toolkit's own, which it doesn't give away. */
const styles = StyleSheet.create({
  view$raw: {
    alignContent: 'flex-start',
    alignItems: 'stretch',
    backgroundColor: 'transparent',
    border: '0 solid black',
    boxSizing: 'border-box',
    display: 'flex',
    flexBasis: 'auto',
    flexDirection: 'column',
    flexShrink: 0,
    listStyle: 'none',
    margin: 0,
    minHeight: 0,
    minWidth: 0,
    padding: 0,
    position: 'relative',
    textDecoration: 'none',
    zIndex: 0,
  },
  inline: { display: 'inline-flex' },
});
