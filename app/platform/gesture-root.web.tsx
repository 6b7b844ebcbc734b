import { View } from 'react-native';

/** A browser needs none: each gesture listens on its own element. */
export const GestureRoot = View;
