/*
 * Draws a conversation as speech bubbles, with one switch that shows or hides the translations of
 * all its lines. The side of a bubble follows from the order in which the speakers first appear,
 * not from the line's own position. Sound belongs to the player that is passed in: each line has a
 * key, under which it is played and its status is read back.
 */
import type { TopicDetail } from '@wendle/common/contract';
import { useState } from 'react';
import { View } from 'react-native';
import { PillSwitch } from '@/components/shared/button/pill-switch';
import { Pressable } from '@/components/shared/press/pressable';
import { ExampleSentence } from '@/components/shared/ruby/example-sentence';
import { Badge } from '@/components/shared/status/badge';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';
import type { TopicLinePlayer } from './topic-page-state';
import { TopicProse } from './topic-prose';

/**
 * The contract lets a topic go without a dialogue, so a caller has to check for one before it
 * renders this.
 */
type Dialogue = NonNullable<TopicDetail['dialogue']>;

/** The topic's short conversation: every second speaker answers from the right. */
export function TopicDialogue({ dialogue, player }: { dialogue: Dialogue; player: TopicLinePlayer }) {
  const { level, scene, lines } = dialogue;
  const texts = useT().vocabularyTopics.detail;
  // Translations are visible at first. The switch reaches only the lines; the scene above them
  // stays as it is.
  const [translated, setTranslated] = useState(true);
  // A Set keeps the order of first insertion, so this lists each speaker once, by first
  // appearance. Lines by A, B, A and C give A, B, C.
  const speakers = [...new Set(lines.map(({ speaker }) => speaker))];
  return (
    <View className="gap-3">
      <View className="flex-row flex-wrap items-center gap-x-3 gap-y-1">
        <Text role="heading" className="font-bold text-[18px] text-ink dark:text-ink-dark">
          {texts.dialogueTitle}
        </Text>
        <Badge label={texts.dialogueLevel(level)} tone="success" />
        <Pressable
          role="switch"
          aria-label={texts.showTranslation}
          aria-checked={translated}
          hitSlop={8}
          onPress={() => setTranslated(!translated)}
          className="ml-auto flex-row items-center gap-2 active:opacity-70"
        >
          <Text className="text-[13px] text-muted dark:text-muted-dark">{texts.showTranslation}</Text>
          <PillSwitch on={translated} />
        </Pressable>
      </View>
      <TopicProse text={scene} className="text-muted dark:text-muted-dark" />
      {lines.map(({ speaker, ja, reading, tokens, translation }, index) => {
        // play and statusOf must get the same key, or a line would not show its own status. The
        // index keeps two lines with equal text apart, and the prefix keeps them apart from the
        // pattern sentences, which may share the player.
        const key = `dialogue-${index}`;
        // Going by A, B, C from above, A at 0 is on the left, B at 1 on the right and C at 2 on
        // the left again. A speaker keeps that side even when speaking twice in a row.
        const answers = speakers.indexOf(speaker) % 2 === 1;
        return (
          <View
            key={key}
            className={cn(
              'w-[88%] rounded-card px-4 pt-2.5 pb-3',
              answers
                ? 'self-end bg-brand-soft dark:bg-brand-soft-dark'
                : 'self-start border border-line bg-elevated dark:border-line-dark dark:bg-elevated-dark',
            )}
          >
            <Text lang="ja" className="mb-1 font-bold text-[12px] text-brand-dark dark:text-brand-light">
              {speaker}
            </Text>
            <ExampleSentence
              text={ja}
              tokens={tokens}
              translation={translated ? translation : undefined}
              audioLabel={texts.playLine(ja)}
              audioStatus={player.statusOf(key)}
              onPlay={() => player.play(key, ja, reading)}
            />
          </View>
        );
      })}
    </View>
  );
}
