import { type ReactNode, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { StackScreenLayoutProvider } from '@/components/shared/layout/stack-screen-layout';
import { useScreenFocused } from '@/components/shared/layout/use-screen-focused';
import { useWebLayout, WebContainer } from '@/components/shared/layout/web-columns';
import { WEB_LAYOUT } from '@/components/shared/layout/web-layout';
import { useWindowSize } from '@/platform/safe-area';
import { ProfileAchievements } from '../../achievements/profile-achievements';
import { useAchievementUnlocks } from '../../achievements/use-achievement-unlocks';
import { useAchievements } from '../../achievements/use-achievements';
import { HelpFeedbackSheet } from '../../feedback/help-feedback-sheet';
import { FavoritesBody } from '../../learning/articles/favorites-screen';
import { LearningHistoryBody } from '../../learning/articles/learning-history-screen';
import { useSettingsPanel } from '../../settings/use-settings-panel';
import { WordBookPanel } from '../../word-book/word-book-screen';
import { AccountBoard } from '../board/account-board';
import { ProfileEditPanel } from '../edit/profile-edit-screen';
import { useIdentity } from '../use-identity';
import { useLearningSidebar } from '../use-learning-sidebar';
import { useProfileLinks } from '../use-profile-links';
import { IdentityCard } from './identity-card';
import { ProfileNavigation, ProfileNavigationStrip } from './profile-navigation';
import type { ProfileSection } from './profile-sections';

const LOW_WINDOW = 600;

/** The ring of a focused field needs so much beside it. */
const RING = 4;
/** The page has its margins already. */
const FLUSH_LAYOUT = { containerWidth: 0, contentWidth: 0, gutter: RING, maxWidth: 99_999 };

/** The learner's own page in wide windows, with the lists and the settings in place. */
export function ProfileWebScreen({ active }: { active: boolean }) {
  const { twoColumns, gutter, gap } = useWebLayout();
  const { height } = useWindowSize();
  const [selected, setSelected] = useState<ProfileSection>('board');
  const [helpShown, setHelpShown] = useState(false);
  const settings = useSettingsPanel();
  const { signedIn } = settings;
  const identity = useIdentity(signedIn);
  const { stats, loading } = useLearningSidebar(active);
  const achievements = useAchievements(signedIn && active);
  useAchievementUnlocks(achievements.data?.items, useScreenFocused() && active);
  const { openAchievements } = useProfileLinks();

  const identityCard = (
    <IdentityCard signedIn={signedIn} identity={identity} onEdit={() => setSelected('profile')} />
  );
  // On a phone that is held sideways the card would leave no room for the sections.
  const cardScrolls = !twoColumns && height < LOW_WINDOW;

  const margin = (twoColumns ? 0 : gutter) - RING;
  // A section of its own starts at its top.
  const scrolling = (content: ReactNode) => (
    <ScrollView
      key={selected}
      showsVerticalScrollIndicator={false}
      className="min-w-0 flex-1"
      style={{ marginHorizontal: margin }}
      contentContainerStyle={{ paddingTop: twoColumns ? 20 : 16, paddingBottom: 40, paddingHorizontal: RING }}
    >
      {content}
    </ScrollView>
  );
  /** One that scrolls by itself. */
  const panel = (content: ReactNode) => (
    <View key={selected} className="min-w-0 flex-1 pt-3" style={{ marginHorizontal: margin }}>
      <StackScreenLayoutProvider layout={FLUSH_LAYOUT}>{content}</StackScreenLayoutProvider>
    </View>
  );
  const sections: Record<ProfileSection, () => ReactNode> = {
    board: () =>
      scrolling(
        <>
          {cardScrolls && <View className="mb-5">{identityCard}</View>}
          <AccountBoard
            level={identity.level}
            sidebar={stats}
            loading={loading}
            signedIn={signedIn}
            columns={twoColumns ? 3 : 2}
            after={
              signedIn && (
                <ProfileAchievements
                  items={achievements.data?.items}
                  unlockedCount={achievements.data?.unlockedCount ?? 0}
                  total={achievements.data?.total ?? 0}
                  loading={achievements.isPending}
                  signedIn
                  onOpenAll={openAchievements}
                />
              )
            }
          />
        </>,
      ),
    wordBook: () => panel(<WordBookPanel />),
    favorites: () => panel(<FavoritesBody />),
    history: () => panel(<LearningHistoryBody />),
    profile: () => panel(<ProfileEditPanel />),
    settings: () => scrolling(settings.sections),
  };
  return (
    <View className="flex-1 bg-app dark:bg-app-dark">
      {twoColumns ? (
        <WebContainer className="flex-1 flex-row" style={{ gap }}>
          <ScrollView
            showsVerticalScrollIndicator={false}
            style={{ width: WEB_LAYOUT.accountNav, flexGrow: 0, flexShrink: 0 }}
            contentContainerStyle={{ paddingTop: 20, paddingBottom: 40, gap: 20 }}
          >
            {identityCard}
            <ProfileNavigation
              selected={selected}
              onSelect={setSelected}
              onOpenHelp={() => setHelpShown(true)}
            />
          </ScrollView>
          {sections[selected]()}
        </WebContainer>
      ) : (
        <>
          <View className="gap-3 pt-4" style={{ paddingHorizontal: gutter }}>
            {!cardScrolls && identityCard}
            <ProfileNavigationStrip selected={selected} onSelect={setSelected} />
          </View>
          {sections[selected]()}
        </>
      )}
      {settings.drawers}
      <HelpFeedbackSheet visible={helpShown} onClose={() => setHelpShown(false)} />
    </View>
  );
}
