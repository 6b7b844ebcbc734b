import { PixelRatio, useWindowDimensions } from 'react-native';

/** How much larger than drawn the system shows texts. */
export const getFontScale = (): number => PixelRatio.getFontScale();

export const useFontScale = (): number => useWindowDimensions().fontScale;
