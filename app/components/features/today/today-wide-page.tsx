import { memo } from 'react';
import { View } from 'react-native';
import { TodayPage } from './today-page';

export const TodayWidePage = memo(function TodayWidePage({ signedIn }: { signedIn: boolean }) {
  return (
    <View className="flex-1 bg-app pt-5 dark:bg-app-dark">
      <TodayPage signedIn={signedIn} />
    </View>
  );
});
