/** What icons and the logo are drawn from. */
export { Circle, G, Path, Rect, Svg } from 'react-native-svg';
