import { useLocalSearchParams } from 'expo-router';
import { View } from 'react-native';
import { StackScreen } from '@/components/shared/layout/stack-screen';
import { Skeleton, SkeletonGroup } from '@/components/shared/status/skeleton';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { useAuthState } from '@/lib/auth-state';
import { WordSignInCard } from '../word-sign-in-card';
import { VocabularyDetailContent } from './vocabulary-detail-content';
import { readWordRoute } from './word-route';

/** The full dictionary entry of a word. Guests see the word alone. */
export function VocabularyDetailScreen() {
  const route = readWordRoute(useLocalSearchParams<'/vocabulary/[text]'>());
  const { status } = useAuthState();
  const { title } = useT().vocabulary.detail;
  if (status === 'authenticated') return <VocabularyDetailContent {...route} />;
  const { text } = route;
  return (
    <StackScreen title={text || title} japanese={text}>
      <View className="gap-5">
        <Text
          lang="ja"
          selectable
          className="font-bold text-[34px] text-ink leading-[44px] dark:text-ink-dark"
        >
          {text}
        </Text>
        {status === 'loading' ? (
          <SkeletonGroup className="gap-2.5">
            <Skeleton width={180} height={16} />
            <Skeleton width={240} height={14} />
          </SkeletonGroup>
        ) : (
          <WordSignInCard word={text} gate="vocabulary_detail" />
        )}
      </View>
    </StackScreen>
  );
}
