/*
 * Shows the linked accounts and the signed-in devices of the user under two tabs, and lets a
 * device be signed out after a confirmation. Both lists are fetched together at each opening and
 * kept between openings. Signing out a device goes from its row through an alert to the server,
 * and only then is the session taken off the local list, without loading again.
 */
import type { DeviceSession, LinkedAccount } from '@wendle/common/contract';
import { type ReactNode, useEffect, useState } from 'react';
import { View } from 'react-native';
import { SegmentedControl } from '@/components/shared/button/segmented-control';
import type { AppIconName } from '@/components/shared/icon/app-icon';
import { GroupedList } from '@/components/shared/list/grouped-list';
import { ListCardSkeleton } from '@/components/shared/status/skeleton-shapes';
import { StateView } from '@/components/shared/status/state-view';
import { appToast } from '@/components/shared/toast/app-toast';
import { getMessages, useT } from '@/i18n';
import { useAuthState } from '@/lib/auth-state';
import { mobileRpc } from '@/lib/mobile-rpc';
import { useUserState } from '@/lib/use-user-state';
import { showAlert } from '@/platform/alert';
import { SettingsDrawer } from '../settings-drawer';
import { LinkedAccountRow } from './linked-account-row';
import { SessionRow } from './session-row';

/** How somebody can sign in to the account, and on which devices they have. */
export function SecurityDrawer({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const texts = useT().settings.securityDrawer;
  const [tab, setTab] = useState<'linked' | 'sessions'>('linked');
  // Passing visible lets the hook load on opening; the drawer itself starts no request.
  const { accounts, sessions, loading, forgetSession } = useSecurityDetails(visible);
  return (
    <SettingsDrawer title={texts.title} subtitle={texts.subtitle} visible={visible} onClose={onClose}>
      <View className="gap-4">
        <SegmentedControl
          options={[
            { value: 'linked', label: texts.linkedTab },
            { value: 'sessions', label: texts.sessionsTab },
          ]}
          value={tab}
          onChange={setTab}
        />
        {loading ? (
          <ListCardSkeleton rows={2} label={texts.loading} />
        ) : tab === 'linked' ? (
          <ListOrNote empty={accounts.length === 0} icon="link" note={texts.noLinkedAccounts}>
            {accounts.map((account) => (
              <LinkedAccountRow key={account.id} account={account} />
            ))}
          </ListOrNote>
        ) : (
          <ListOrNote empty={sessions.length === 0} icon="time-outline" note={texts.noSessions}>
            {sessions.map((session) => (
              <SessionRow
                key={session.id}
                session={session}
                onRevoke={() => confirmSignOut(session, forgetSession)}
              />
            ))}
          </ListOrNote>
        )}
      </View>
    </SettingsDrawer>
  );
}

interface ListOrNoteProps {
  /**
   * Decided by the caller from the length of its list, as the children alone are rendered nodes.
   */
  empty: boolean;
  icon: AppIconName;
  note: string;
  children: ReactNode;
}

const ListOrNote = ({ empty, icon, note, children }: ListOrNoteProps) =>
  empty ? <StateView compact icon={icon} title={note} /> : <GroupedList>{children}</GroupedList>;

const noDetails: { accounts: LinkedAccount[]; sessions: DeviceSession[] } = { accounts: [], sessions: [] };

/** Read anew at each opening; until then, and when that fails, what was known before. */
function useSecurityDetails(visible: boolean) {
  const userId = useAuthState().user?.id;
  const [details, setDetails] = useUserState(noDetails);
  // While this is true, a skeleton takes the place of the lists, even if earlier details are still
  // held.
  const [loading, setLoading] = useState(false);

  useEffect(() => {
    if (!visible || userId === undefined) return;
    // Belongs to one run of the effect. Closing the drawer or a change of user clears it, so an
    // answer for the former user can't land in the new one's details.
    let isWanted = true;
    setLoading(true);
    // Both lists arrive or neither does: if one request fails, the earlier details stay unchanged
    // and a single toast appears.
    Promise.all([mobileRpc.app.user.getLinkedAccounts(), mobileRpc.app.user.getSessions()])
      .then(([accounts, sessions]) => isWanted && setDetails({ accounts, sessions }))
      .catch(() => {
        // A failure that comes after closing is dropped without a toast.
        if (!isWanted) return;
        const { settings, common } = getMessages();
        appToast.error(settings.securityDrawer.loadFailed, { description: common.retryLater });
      })
      .finally(() => isWanted && setLoading(false));
    return () => {
      // An abandoned load doesn't reset loading either; the next opening sets it to true anyway
      // and resets it when done.
      isWanted = false;
    };
  }, [visible, userId, setDetails]);

  // Filters the latest state, so signing out two devices in quick succession removes both. An id
  // that is no longer listed changes nothing on screen.
  const forgetSession = (id: string) =>
    setDetails((current) => ({
      ...current,
      sessions: current.sessions.filter((session) => session.id !== id),
    }));
  return { ...details, loading, forgetSession };
}

/**
 * Runs outside the components, so it reads its texts through getMessages and not through a hook.
 */
function confirmSignOut({ id }: DeviceSession, onSignedOut: (sessionId: string) => void): void {
  const { settings, common } = getMessages();
  const { signOutTitle, signOutDetail, signOut } = settings.securityDrawer;
  const revoke = async () => {
    const { securityDrawer } = getMessages().settings;
    try {
      // Must succeed before the session leaves the list; on failure the row stays and can be tried
      // again.
      await mobileRpc.app.user.revokeSession({ sessionId: id });
      onSignedOut(id);
      appToast.success(securityDrawer.signedOut);
    } catch {
      appToast.error(securityDrawer.signOutFailed, { description: getMessages().common.retryLater });
    }
  };
  // Nothing is revoked before the destructive button is pressed; cancel has no handler.
  showAlert(signOutTitle, signOutDetail, [
    { text: common.cancel, style: 'cancel' },
    { text: signOut, style: 'destructive', onPress: revoke },
  ]);
}
