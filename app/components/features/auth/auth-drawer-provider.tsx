import { type ReactNode, useMemo, useState } from 'react';
import { View } from 'react-native';
import { WithLaterCode } from '@/components/shared/layout/with-later-code';
import { DrawerLayerProvider } from '@/components/shared/sheet/drawer-layer';
import { AppToaster } from '@/components/shared/toast/app-toaster';
import { getMessages } from '@/i18n';
import { useStoreReviewBlocker } from '@/state/store-review-blockers';
import { useLaunchDeferred } from '@/state/use-launch-deferred';
import { AuthDrawerContext, type AuthDrawerControls } from './auth-drawer-context';
import { AuthDrawerPanel } from './auth-drawer-panel';

/** The app's one place to sign in, which any screen may open. */
export function AuthDrawerProvider({ children }: { children: ReactNode }) {
  const [visible, setVisible] = useState(false);
  /** Stands in the drawer: a toast would cover its head, or the fields of a phone on its side. */
  const [reason, setReason] = useState<string>();
  const prepared = useLaunchDeferred(visible);
  useStoreReviewBlocker('auth-drawer', visible);

  const controls = useMemo<AuthDrawerControls>(() => {
    const open = (reason?: string) => {
      setReason(reason);
      setVisible(true);
    };
    return {
      openAuthDrawer: () => open(),
      closeAuthDrawer: () => setVisible(false),
      promptLogin(title, detail) {
        const { defaultTitle, defaultDetail } = getMessages().auth.gate;
        open(`${title ?? defaultTitle}\n${detail ?? defaultDetail}`);
      },
    };
  }, []);

  return (
    <AuthDrawerContext value={controls}>
      <View className="flex-1">
        <DrawerLayerProvider>
          {children}
          {prepared && (
            <WithLaterCode wanted={visible} onGiveUp={controls.closeAuthDrawer}>
              {() => <AuthDrawerPanel visible={visible} reason={reason} onClose={controls.closeAuthDrawer} />}
            </WithLaterCode>
          )}
          <AppToaster />
        </DrawerLayerProvider>
      </View>
    </AuthDrawerContext>
  );
}
