import { Linking } from 'react-native';
import { refuseOtherSchemes } from './link-schemes';

/** Hands a web, mail, telephone, message or store address to the system. Rejects any other, and when no app opens it. */
export const openLink = async (url: string): Promise<void> => {
  refuseOtherSchemes(url);
  await Linking.openURL(url);
};
