import { View } from 'react-native';
import { CachedNotice } from '@/components/shared/list/cached-notice';

/** Over the top of the page, where the lists beside it have theirs: nothing moves as it comes and goes. */
export function KeptPlanNotice() {
  return (
    <View className="absolute top-1 w-full items-center" pointerEvents="none">
      <View>
        <CachedNotice />
      </View>
    </View>
  );
}
