import { View } from 'react-native';
import { useAuthDrawer } from '@/components/features/auth/auth-drawer-context';
import type { LearningSidebarStats } from '@/components/features/profile/use-learning-sidebar';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { UNKNOWN_FIGURE } from '@/lib/content-format';

interface StreakCardProps {
  signedIn: boolean;
  stats: LearningSidebarStats | null;
  loading: boolean;
}

const cardClasses =
  'gap-1 rounded-card border border-line bg-elevated p-3.5 dark:border-line-dark dark:bg-elevated-dark';

/** The reader's streak; a guest is offered to start one by signing in. */
export function StreakCard({ signedIn, ...streak }: StreakCardProps) {
  return signedIn ? <Streak {...streak} /> : <SignInOffer />;
}

function Streak({ stats, loading }: Omit<StreakCardProps, 'signedIn'>) {
  const { wideNav, widePages } = useT();
  const failed = !stats && !loading;
  const title = failed ? widePages.home.streak : wideNav.streakDays(stats?.streak.current ?? 0);
  const readToday = stats?.streak.checkedInToday ? wideNav.readToday : wideNav.notReadToday;
  // A streak that couldn't be read isn't lost.
  const detail = failed ? UNKNOWN_FIGURE : readToday;
  return (
    <View accessible role="group" aria-label={`${title}. ${detail}`} className={cardClasses}>
      <CardTexts title={title} detail={detail} />
    </View>
  );
}

function SignInOffer() {
  const { signInTitle, signInDetail } = useT().wideNav;
  const { openAuthDrawer } = useAuthDrawer();
  return (
    <Pressable
      role="button"
      aria-label={`${signInTitle}. ${signInDetail}`}
      onPress={openAuthDrawer}
      className={`${cardClasses} active:opacity-70`}
    >
      <CardTexts title={signInTitle} detail={signInDetail} />
    </Pressable>
  );
}

function CardTexts({ title, detail }: { title: string; detail: string }) {
  return (
    <>
      <View className="flex-row items-center gap-2">
        <AppIcon name="flame-outline" size={18} color="brandDark" />
        <Text
          numberOfLines={1}
          maxFontSizeMultiplier={1.2}
          className="flex-1 font-bold text-[15px] text-ink dark:text-ink-dark"
        >
          {title}
        </Text>
      </View>
      <Text
        numberOfLines={2}
        maxFontSizeMultiplier={1.2}
        className="text-[12px] text-muted dark:text-muted-dark"
      >
        {detail}
      </Text>
    </>
  );
}
