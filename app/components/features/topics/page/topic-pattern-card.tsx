/*
 * Shows one sentence pattern with its meaning, a note and its examples, each of which can be
 * played. The card keeps no state: the player that is passed in plays an example under a key and
 * reports the status under the same key.
 */
import type { TopicDetail } from '@wendle/common/contract';
import { View } from 'react-native';
import { ExampleSentence } from '@/components/shared/ruby/example-sentence';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import type { TopicLinePlayer } from './topic-page-state';
import { TopicPanel, TopicProse } from './topic-prose';

interface TopicPatternCardProps {
  pattern: TopicDetail['patterns'][number];
  /**
   * The pattern's place in the topic's list. It isn't displayed but goes into the keys, so two
   * cards on one page need different numbers.
   */
  index: number;
  player: TopicLinePlayer;
}

export function TopicPatternCard({
  pattern: { pattern, meaning, note, examples },
  index,
  player,
}: TopicPatternCardProps) {
  const { playLine } = useT().vocabularyTopics.detail;
  return (
    <TopicPanel className="gap-3">
      <View>
        <Text
          selectable
          lang="ja"
          className="font-bold text-[18px] text-brand leading-[27px] dark:text-brand-light"
        >
          {pattern}
        </Text>
        <Text className="mt-0.5 font-semibold text-[14px] text-ink leading-[21px] dark:text-ink-dark">
          {meaning}
        </Text>
        <TopicProse text={note} className="mt-1 text-muted dark:text-muted-dark" />
      </View>
      {examples.map(({ ja, reading, tokens, translation }, place) => {
        // The second example of the first pattern is "pattern-0-1". Both numbers are needed, since
        // each card counts its examples from 0 and the player is shared between cards.
        const key = `pattern-${index}-${place}`;
        return (
          <ExampleSentence
            key={key}
            text={ja}
            tokens={tokens}
            translation={translation}
            audioLabel={playLine(ja)}
            audioStatus={player.statusOf(key)}
            onPlay={() => player.play(key, ja, reading)}
          />
        );
      })}
    </TopicPanel>
  );
}
