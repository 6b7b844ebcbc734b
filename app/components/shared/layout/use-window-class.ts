import { useWindowDimensions } from 'react-native';
import { type WindowClass, windowClassForWidth } from './window-class';

export const useWindowClass = (): WindowClass => windowClassForWidth(useWindowDimensions().width);
