import { router } from 'expo-router';
import { ScrollView, View } from 'react-native';
import { headerLeadingPadding } from '@/components/shared/layout/content-column';
import { useWindowControlsInset } from '@/components/shared/layout/window-controls';
import { spacing } from '@/components/shared/theme/theme-tokens';
import { useI18n } from '@/i18n';
import { formatNextReview } from '@/lib/format-next-review';
import { useStableCallback } from '@/lib/use-stable-callback';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { useFeatureGate } from '../auth/use-feature-gate';
import { HubTools } from '../tools/hub-tools';
import { TopicShelf } from '../topics/list/topic-shelf';
import { DailyWords } from './daily-words';
import { DictionarySearchEntry } from './dictionary-search-entry';
import { HubSection } from './hub-section';
import { HubSignInCard } from './hub-sign-in-card';
import { LearnLevels } from './learn-levels';
import { MyWordsCard } from './my-words-card';
import { openToolEditor, openWordBook } from './open-from-hub';
import { ReviewStrip } from './review-strip';
import { useLearnLevel } from './use-learn-level';
import { useVocabularyHub } from './use-vocabulary-hub';

/** The tab bar floats over the end of the page. */
const TAB_BAR_SPACE = 112;

export function VocabularyPhoneScreen() {
  const { messages, localeTag } = useI18n();
  const texts = messages.vocabulary.hub;
  const { top } = useSafeAreaInsets();
  const { leading } = useWindowControlsInset();
  const { requireSignIn } = useFeatureGate();
  const hub = useVocabularyHub();
  const startReview = useStableCallback(() => router.push(hub.reviewHref));
  const signIn = useStableCallback(() => void requireSignIn(texts.signedOut));
  const learnLevel = useLearnLevel();
  return (
    <View className="flex-1 bg-app dark:bg-app-dark" style={{ paddingTop: top }}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingTop: 12, paddingBottom: TAB_BAR_SPACE }}
      >
        <View
          className="mb-5"
          style={{ paddingLeft: headerLeadingPadding(spacing.page, leading), paddingRight: spacing.page }}
        >
          <DictionarySearchEntry />
        </View>
        <View className="mb-7 gap-3 px-5">
          {hub.signedIn ? (
            <>
              <ReviewStrip
                state={hub.review}
                nextReviewLabel={formatNextReview(hub.nextReviewAt, messages.wordBook.nextReview, localeTag)}
                onStart={startReview}
              />
              <MyWordsCard stats={hub.stats} onOpen={openWordBook} />
            </>
          ) : (
            <HubSignInCard onSignIn={signIn} />
          )}
        </View>
        <HubSection title={texts.learn.title} subtitle={texts.learn.subtitle} headClassName="px-5">
          <LearnLevels
            signedIn={hub.signedIn}
            levels={hub.levels}
            loading={hub.levelsLoading}
            onRetry={hub.retryLevels}
            onLearn={learnLevel}
          />
        </HubSection>
        <TopicShelf />
        <View className="px-5">
          <DailyWords />
          <HubSection
            title={texts.tools.title}
            action={{
              label: texts.tools.edit,
              accessibilityLabel: texts.tools.editLabel,
              onPress: openToolEditor,
            }}
          >
            <HubTools />
          </HubSection>
        </View>
      </ScrollView>
    </View>
  );
}
