import { AccessibilityInfo } from 'react-native';

/** Has a screen reader say a text that nothing on the screen leads it to. */
export const announce = (text: string): void => AccessibilityInfo.announceForAccessibility(text);
