import { View } from 'react-native';
import { goHome } from '@/components/shared/layout/go-home';
import { StateView } from '@/components/shared/status/state-view';
import { useT } from '@/i18n';
import { useSafeAreaInsets } from '@/platform/safe-area';

export function NotFoundScreen() {
  const { title, detail, home } = useT().notFound;
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View
      className="flex-1 justify-center bg-app dark:bg-app-dark"
      style={{ paddingTop: top, paddingBottom: bottom }}
    >
      <StateView
        icon="help-circle-outline"
        title={title}
        detail={detail}
        actionLabel={home}
        onAction={goHome}
      />
    </View>
  );
}
