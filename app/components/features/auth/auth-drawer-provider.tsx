import { type ReactNode, useEffect, useMemo, useRef, useState } from 'react';
import { View } from 'react-native';
import { WithLaterCode } from '@/components/shared/layout/with-later-code';
import { DrawerLayerProvider } from '@/components/shared/sheet/drawer-layer';
import { appToast } from '@/components/shared/toast/app-toast';
import { AppToaster } from '@/components/shared/toast/app-toaster';
import { getMessages } from '@/i18n';
import { useStoreReviewBlocker } from '@/state/store-review-blockers';
import { useLaunchDeferred } from '@/state/use-launch-deferred';
import { AuthDrawerContext, type AuthDrawerControls } from './auth-drawer-context';
import { AuthDrawerPanel } from './auth-drawer-panel';

/** The drawer slides in first. */
const PROMPT_DELAY_MS = 350;
const PROMPT_DURATION_MS = 5_000;

/** The app's one place to sign in, which any screen may open. */
export function AuthDrawerProvider({ children }: { children: ReactNode }) {
  const [visible, setVisible] = useState(false);
  const prompt = useRef<{ timer?: ReturnType<typeof setTimeout>; toastId?: string }>({});
  const prepared = useLaunchDeferred(visible);
  useStoreReviewBlocker('auth-drawer', visible);

  const controls = useMemo<AuthDrawerControls>(() => {
    const cancelPrompt = () => {
      const { timer, toastId } = prompt.current;
      clearTimeout(timer);
      if (toastId) appToast.dismiss(toastId);
      prompt.current = {};
    };
    return {
      openAuthDrawer: () => setVisible(true),
      closeAuthDrawer() {
        cancelPrompt();
        setVisible(false);
      },
      promptLogin(title, detail) {
        cancelPrompt();
        setVisible(true);
        prompt.current.timer = setTimeout(() => {
          const { defaultTitle, defaultDetail } = getMessages().auth.gate;
          prompt.current.toastId = appToast.info(title ?? defaultTitle, {
            description: detail ?? defaultDetail,
            duration: PROMPT_DURATION_MS,
          });
        }, PROMPT_DELAY_MS);
      },
    };
  }, []);
  useEffect(() => () => clearTimeout(prompt.current.timer), []);

  return (
    <AuthDrawerContext value={controls}>
      <View className="flex-1">
        <DrawerLayerProvider>
          {children}
          {prepared && (
            <WithLaterCode wanted={visible} onGiveUp={controls.closeAuthDrawer}>
              {() => <AuthDrawerPanel visible={visible} onClose={controls.closeAuthDrawer} />}
            </WithLaterCode>
          )}
          <AppToaster />
        </DrawerLayerProvider>
      </View>
    </AuthDrawerContext>
  );
}
