import { View } from 'react-native';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { useWordTopics } from '../../topics/topic-queries';
import { WordTopicTags } from '../word-topic-tags';

/** The topics of a word on a card of their own, in the rail of a wide page. */
export function WordTopicsCard({ text }: { text: string }) {
  const { title } = useT().vocabularyTopics.wordTopics;
  const { data: topics = [] } = useWordTopics(text);
  if (topics.length === 0) return null;
  return (
    <View className="mt-7 gap-3 rounded-card border border-line bg-elevated p-4 dark:border-line-dark dark:bg-elevated-dark">
      <Text role="heading" className="font-bold text-[15px] text-ink dark:text-ink-dark">
        {title}
      </Text>
      <WordTopicTags text={text} label={false} />
    </View>
  );
}
