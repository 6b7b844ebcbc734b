import { View } from 'react-native';
import { StateView } from '@/components/shared/status/state-view';

/** In the place of a screen that is still to be built. */
export function ComingScreen({ title }: { title: string }) {
  return (
    <View className="flex-1 justify-center bg-app dark:bg-app-dark">
      <StateView title={title} icon="book-outline" />
    </View>
  );
}
