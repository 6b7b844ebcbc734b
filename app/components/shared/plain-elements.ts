/**
 * For pages that draw hundreds of elements at once. In a browser these are bare: they only take styles,
 * children and what the document itself knows.
 */
export { Text as PlainText, View as PlainView } from 'react-native';
