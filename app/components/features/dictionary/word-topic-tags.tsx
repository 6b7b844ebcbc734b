import { View } from 'react-native';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { Pressable } from '@/components/shared/press/pressable';
import { Badge } from '@/components/shared/status/badge';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';
import { openTopic } from '../topics/open-topic';
import { useWordTopics } from '../topics/topic-queries';

interface WordTopicTagsProps {
  text: string;
  /** Whether the tags say what they are. */
  label?: boolean;
  /** Decides when a topic opens, such as after a sheet has closed. */
  onBeforeOpen?: (open: () => void) => void;
  className?: string;
}

const SHOWN_TOPICS = 3;

/** The topics of a word. Each opens with the word in view. */
export function WordTopicTags({
  text,
  label = true,
  onBeforeOpen = (open) => open(),
  className,
}: WordTopicTagsProps) {
  const messages = useT().vocabularyTopics.wordTopics;
  const { data: topics = [] } = useWordTopics(text);
  if (topics.length === 0) return null;
  return (
    <View className={cn('flex-row flex-wrap items-center gap-2', className)}>
      {label && (
        <View className="flex-row items-center gap-1.5">
          <AppIcon name="apps" size={13} color="muted" />
          <Text className="text-[12px] text-muted dark:text-muted-dark">{messages.title}</Text>
        </View>
      )}
      {topics.slice(0, SHOWN_TOPICS).map(({ slug, nameJa, name, core }) => (
        <Pressable
          key={slug}
          role="link"
          aria-label={messages.open(`${nameJa} ${name}`)}
          hitSlop={{ top: 6, bottom: 6 }}
          onPress={() => onBeforeOpen(() => openTopic(slug, text))}
          className="min-h-8 max-w-full flex-row items-center gap-1.5 rounded-pill bg-surface px-3 py-1 active:opacity-70 dark:bg-surface-dark"
        >
          <Text lang="ja" className="shrink font-semibold text-[13px] text-ink dark:text-ink-dark">
            {nameJa}
          </Text>
          {name !== '' && name !== nameJa && (
            <Text className="shrink text-[12px] text-muted dark:text-muted-dark">{name}</Text>
          )}
          {core && <Badge label={messages.core} tone="brand" size="xs" />}
        </Pressable>
      ))}
    </View>
  );
}
