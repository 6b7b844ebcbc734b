import { useLocalSearchParams } from 'expo-router';
import { View } from 'react-native';
import { StackScreen } from '@/components/shared/layout/stack-screen';
import { useT } from '@/i18n';
import { SignInGate } from '../auth/sign-in-gate';
import { WordBookContent } from './word-book-content';
import { parseWordBookFilter, type WordBookFilter } from './word-book-filter';

export function WordBookScreen() {
  const { title, subtitle } = useT().wordBook;
  const { filter } = useLocalSearchParams<{ filter?: string | string[] }>();
  return (
    <StackScreen title={title} subtitle={subtitle} scroll={false}>
      <WordBookPanel initialFilter={parseWordBookFilter(filter)} />
    </StackScreen>
  );
}

/** The saved words without a header, also for a wider page. */
export const WordBookPanel = ({ initialFilter = 'all' }: { initialFilter?: WordBookFilter }) => (
  <View className="flex-1">
    <SignInGate {...useT().wordBook.gate} icon="word-book">
      <WordBookContent initialFilter={initialFilter} />
    </SignInGate>
  </View>
);
