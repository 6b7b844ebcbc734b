import { View } from 'react-native';
import { StackScreen } from '@/components/shared/layout/stack-screen';
import { LoadFailed } from '@/components/shared/status/load-failed';
import { useT } from '@/i18n';

/** In the place of an article that can't be opened. */
export function ArticleErrorState({ onRetry }: { onRetry: () => void }) {
  const { screenTitle, title, detail, retry } = useT().articleError;
  return (
    <StackScreen title={screenTitle} scroll={false}>
      <View className="flex-1 justify-center pb-16">
        <LoadFailed texts={{ loadFailed: title, loadFailedDetail: detail, retry }} onRetry={onRetry} />
      </View>
    </StackScreen>
  );
}
