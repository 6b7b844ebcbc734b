import { Linking } from 'react-native';

/** Hands an address to the system. Rejects when no app can open it. */
export const openLink = async (url: string): Promise<void> => {
  await Linking.openURL(url);
};
