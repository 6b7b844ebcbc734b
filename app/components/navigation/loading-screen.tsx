/*
 * Fills the space with a centred loading indicator and announces the wait to assistive technology
 * through its role and label.
 */
import { View } from 'react-native';
import { LoadingIndicator } from '@/components/shared/status/loading-indicator';
import { getMessages } from '@/i18n';

export function LoadingScreen() {
  return (
    <View
      className="flex-1 items-center justify-center bg-app dark:bg-app-dark"
      role="progressbar"
      aria-label={getMessages().common.loading}
    >
      <LoadingIndicator size="large" />
    </View>
  );
}
