/*
 * Asks for a new email address, requests its verification and then switches the drawer to a
 * confirmation that names the address. The form checks the shape of the input first, and problems
 * are reported as toasts. Because a request can outlast the drawer, each closing starts a new
 * visit number, and an answer changes the drawer's state only if its visit is still the current
 * one.
 */
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { TextField } from '@/components/shared/field/text-field';
import { StateView } from '@/components/shared/status/state-view';
import { appToast } from '@/components/shared/toast/app-toast';
import { getMessages, useT } from '@/i18n';
import { isEmailTaken } from '@/lib/auth-errors';
import { mobileAuth } from '@/lib/mobile-auth';
import { SettingsDrawer } from '../settings-drawer';
import { showAccountError } from './show-account-error';

const EMAIL_SHAPE = /^\S+@\S+\.\S+$/;

export function ChangeEmailDrawer({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const { settings, common } = useT();
  const texts = settings.email;
  const [email, setEmail] = useState('');
  const [sent, setSent] = useState(false);
  const [busy, setBusy] = useState(false);
  // A ref and not state, because a running request must read the present number and not the one
  // from the render that started it.
  const visit = useRef(0);

  useEffect(() => {
    if (visible) return;
    // Makes answers still under way count as late. The effect also runs at a first render with the
    // drawer closed, which does no harm.
    visit.current += 1;
    setEmail('');
    setSent(false);
    setBusy(false);
  }, [visible]);

  const sendVerification = async () => {
    // The keyboard's send key calls this function too, so the button's loading state alone
    // wouldn't stop a second request.
    if (busy) return;
    if (!EMAIL_SHAPE.test(email.trim())) {
      appToast.warning(texts.invalid);
      return;
    }
    setBusy(true);
    // If a request starts in visit 1 and the drawer closes, the counter goes to 2; the late answer
    // then compares 2 with 1 and leaves the new form alone.
    const startedIn = visit.current;
    // Closed meanwhile, the drawer opens anew with empty fields.
    const isOpen = () => visit.current === startedIn;
    try {
      await mobileAuth.changeEmail(email);
      if (isOpen()) setSent(true);
      // Shown even when the drawer was closed meanwhile, as the message was sent all the same. The
      // texts are fetched after the wait, so they follow a language changed during it.
      appToast.success(getMessages().settings.email.sent);
    } catch (error) {
      const messages = getMessages();
      if (isEmailTaken(error)) {
        appToast.warning(messages.settings.email.taken);
        // The finally block still runs after this return and frees the form.
        return;
      }
      showAccountError(error, messages.settings.email.failed, messages.common.retryLater);
    } finally {
      // Without the check, a late answer would end the busy state of a newer request.
      if (isOpen()) setBusy(false);
    }
  };

  return (
    <SettingsDrawer
      title={texts.title}
      subtitle={sent ? texts.sentSubtitle : texts.subtitle}
      visible={visible}
      onClose={onClose}
    >
      {({ close }) =>
        sent ? (
          <View className="gap-4">
            <SurfaceCard>
              <StateView
                compact
                tone="success"
                icon="checkmark-circle"
                title={texts.sentTo}
                detail={email.trim()}
              />
            </SurfaceCard>
            <ChunkyButton size="lg" label={common.done} onPress={close} />
          </View>
        ) : (
          <View className="gap-4">
            <TextField
              label={texts.newEmail}
              value={email}
              onChangeText={setEmail}
              placeholder="name@example.com"
              autoCapitalize="none"
              autoCorrect={false}
              keyboardType="email-address"
              autoComplete="email"
              textContentType="emailAddress"
              returnKeyType="send"
              blurOnSubmit={false}
              onSubmitEditing={sendVerification}
            />
            <ChunkyButton
              size="lg"
              icon="chatbubble-ellipses-outline"
              label={texts.send}
              accessibilityLabel={busy ? texts.sending : undefined}
              loading={busy}
              onPress={sendVerification}
            />
          </View>
        )
      }
    </SettingsDrawer>
  );
}
