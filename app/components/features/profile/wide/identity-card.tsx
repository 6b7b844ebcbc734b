/*
 * Shows the avatar, name and email of a signed-in learner with a button to sign out, or an
 * invitation with a button to sign in. signedIn alone decides every variant. The upper part is
 * pressable as well: it leads to editing the profile or, for a guest, to the auth drawer, the same
 * place as the button below.
 */
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { useAuthState } from '@/lib/auth-state';
import { useAuthDrawer } from '../../auth/auth-drawer-context';
import { Avatar, Initial } from '../avatar';
import type { Identity } from '../use-identity';

interface IdentityCardProps {
  signedIn: boolean;
  /**
   * Must be given for a guest too, though nothing of it is then shown; the signed-out texts take
   * its place.
   */
  identity: Identity;
  /**
   * Called only while signed in.
   */
  onEdit: () => void;
}

/** Who is signed in and the way out, or the way in. */
export function IdentityCard({ signedIn, identity, onEdit }: IdentityCardProps) {
  const texts = useT().profile;
  // The button catches a rejection of signOut and drops it, so that it doesn't surface as an
  // unhandled one.
  const { signOut } = useAuthState();
  const { openAuthDrawer } = useAuthDrawer();
  // email can be null, in which case the second line of text stays empty. image is passed to
  // Avatar along with the initial of the name as its child.
  const { displayName, email, image } = identity;
  return (
    <SurfaceCard className="items-center gap-4 p-5">
      <Pressable
        role="button"
        aria-label={signedIn ? texts.editProfile(displayName) : texts.signedOut.action}
        onPress={signedIn ? onEdit : openAuthDrawer}
        className="max-w-full items-center active:opacity-70"
      >
        {signedIn ? (
          <Avatar image={image}>
            <Initial name={displayName} />
          </Avatar>
        ) : (
          <Avatar>
            <AppIcon name="person-outline" size={28} color="brandDark" />
          </Avatar>
        )}
        <Text
          numberOfLines={signedIn ? 1 : 2}
          className="mt-3 text-center font-bold text-[18px] text-ink dark:text-ink-dark"
        >
          {signedIn ? displayName : texts.signedOut.title}
        </Text>
        <Text
          numberOfLines={signedIn ? 2 : undefined}
          className="mt-1 text-center text-[13px] text-muted leading-[19px] dark:text-muted-dark"
        >
          {signedIn ? email : texts.signedOut.detail}
        </Text>
      </Pressable>
      {signedIn ? (
        <ChunkyButton
          size="sm"
          variant="outline"
          label={texts.signOut}
          onPress={() => signOut().catch(() => {})}
          className="w-full"
        />
      ) : (
        <ChunkyButton
          size="sm"
          label={texts.signedOut.action}
          onPress={openAuthDrawer}
          className="w-full py-2"
        />
      )}
    </SurfaceCard>
  );
}
