import { useWindowSize } from '@/platform/safe-area';
import { type WindowClass, windowClassForWidth } from './window-class';

export const useWindowClass = (): WindowClass => windowClassForWidth(useWindowSize().width);
