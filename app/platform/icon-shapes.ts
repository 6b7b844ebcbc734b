/** What icons are drawn from. */
export { Circle, G, Path, Svg } from 'react-native-svg';
