import { useRef, useState } from 'react';
import { View } from 'react-native';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { ToneIcon } from '@/components/shared/icon/tone-icon';
import { useReportLaunchContent } from '@/components/shared/layout/use-report-launch-content';
import { useSeenOnce } from '@/components/shared/layout/use-seen-once';
import { SideSection } from '@/components/shared/layout/web-columns';
import { LoadFailed } from '@/components/shared/status/load-failed';
import { HeroCardSkeleton } from '@/components/shared/status/skeleton-shapes';
import { StateView } from '@/components/shared/status/state-view';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import type { ArticleSummary } from '@/lib/articles/article-summary';
import { useLocalDate } from '@/lib/use-local-date';
import { useNotificationState } from '@/state/notification-state';
import { useAuthPrompt } from '../../auth/use-auth-prompt';
import { useOpenArticle } from '../../library/use-open-article';
import { DailyWords } from '../../vocabulary/daily-words';
import { GuestLevelRow } from '../guest-level-row';
import { SetLevelDrawer } from '../set-level-drawer';
import { trackGuestPick, trackGuestPlanViewed } from '../track-guest-today';
import { type GuestHome, useGuestHome } from '../use-guest-home';
import { HomeFeed } from './home-feed';
import { NextToReadCard } from './next-to-read-card';
import { WideHomePage } from './wide-home-page';

const FEED_SHOWN = 8;

export function GuestWebHome() {
  const texts = useT().widePages.home;
  const home = useGuestHome();
  const { level, loading } = home;
  const [levelsShown, setLevelsShown] = useState(false);
  useReportLaunchContent(!loading);
  return (
    <>
      <WideHomePage
        hero={{ eyebrow: texts.welcome, title: texts.nextToRead, currentLevel: level }}
        main={<GuestReading home={home} />}
        side={
          <>
            <SideSection title={texts.streak}>
              <SignInPanel />
            </SideSection>
            <SideSection title={texts.recommend}>
              <GuestLevelRow
                level={level}
                activeLevel={home.activeLevel}
                onPress={() => setLevelsShown(true)}
              />
            </SideSection>
            <DailyWords />
          </>
        }
        refreshing={home.refreshing}
        onRefresh={home.refresh}
      />
      <SetLevelDrawer
        visible={levelsShown}
        selectedLevel={level}
        showTest={false}
        onSelect={(chosen) => {
          home.chooseLevel(chosen);
          setLevelsShown(false);
        }}
        onClose={() => setLevelsShown(false)}
      />
    </>
  );
}

function GuestReading({ home }: { home: GuestHome }) {
  const { articles: texts, today } = useT();
  const { pick, readToday } = home;
  const finishedToday = useNotificationState().guestReadDate === useLocalDate();
  const card = useRef<View>(null);
  useSeenOnce(card, () => trackGuestPlanViewed(finishedToday, readToday), pick.today !== null);

  const openArticle = useOpenArticle();
  const open = (article: ArticleSummary) => {
    trackGuestPick(article === pick.today ? 0 : Math.max(0, pick.more.indexOf(article)) + 1);
    openArticle(article);
  };
  if (home.loading) return <HeroCardSkeleton />;
  if (home.failed) return <LoadFailed texts={texts.list} onRetry={home.articles.refetch} />;
  if (!pick.today) return <StateView icon="book-outline" title={today.guest.empty} />;
  return (
    <View className="gap-6">
      <View ref={card} collapsable={false}>
        <NextToReadCard article={pick.today} kicker={today.guest.title} onPress={open} />
      </View>
      <HomeFeed articles={pick.more.slice(0, FEED_SHOWN)} onOpenArticle={open} />
    </View>
  );
}

function SignInPanel() {
  const { widePages, today } = useT();
  const { signInTitle, signInDetail } = widePages.home;
  const { promptLogin } = useAuthPrompt();
  return (
    <View className="items-start gap-3 rounded-card bg-brand-soft p-5 dark:bg-brand-soft-dark">
      <ToneIcon circle size="lg" icon="flame" className="bg-elevated dark:bg-elevated-dark" />
      <View>
        <Text className="font-bold text-[17px] text-ink dark:text-ink-dark">{signInTitle}</Text>
        <Text className="mt-1 text-[13px] text-muted leading-[19px] dark:text-muted-dark">
          {signInDetail}
        </Text>
      </View>
      <ChunkyButton
        label={today.guest.signIn}
        onPress={() => promptLogin(today.guest.signInTitle, today.guest.signInDetail)}
      />
    </View>
  );
}
