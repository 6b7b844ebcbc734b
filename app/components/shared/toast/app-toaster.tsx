import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets, useWindowSize } from '@/platform/safe-area';
import { WithLaterCode } from '../layout/with-later-code';
import { useDrawerLayer } from '../sheet/drawer-layer';
import { ToastCard } from './toast-card';
import { toastPresenter } from './toast-presenter';

const TOP_GAP = 12;
const WIDE_WINDOW = 468;
const COLUMN_WIDTH = 420;

/**
 * Draws the shown toast at the top of the window: one host at the root of the app, and one in each open
 * drawer, whose window covers the root host.
 */
export function AppToaster({ layer = 'root' }: { layer?: 'root' | 'drawer' }) {
  const openDrawers = useDrawerLayer()?.openCount ?? 0;
  const toast = useSyncExternalStore(
    toastPresenter.subscribe,
    toastPresenter.getShown,
    toastPresenter.getShown,
  );
  const { top } = useSafeAreaInsets();
  const { width } = useWindowSize();
  if (layer === 'root' && openDrawers > 0) return null;
  return (
    <View style={[styles.host, { top: top + TOP_GAP }]}>
      <View style={[styles.column, { width: width > WIDE_WINDOW ? COLUMN_WIDTH : '100%' }]}>
        {toast && (
          <WithLaterCode key={toast.id} onGiveUp={() => toastPresenter.dismiss(toast.id)}>
            {() => <ToastCard toast={toast} />}
          </WithLaterCode>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  host: { position: 'absolute', left: 0, right: 0, alignItems: 'center', pointerEvents: 'box-none' },
  column: { pointerEvents: 'box-none' },
});
