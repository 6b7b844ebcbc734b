/** What recognises gestures on everything within it. */
export { GestureHandlerRootView as GestureRoot } from 'react-native-gesture-handler';
