/*
 * Draws one word of a topic's list as a row with two modes. Normally a press opens the word, and
 * the row offers its picture, sound, bookmark and example; while words are being chosen, a press
 * toggles the word and a check mark shows its state. One press area fills the row behind the
 * contents, which let touches through where they have no button of their own. Selection, bookmark
 * and sound state belong to the parent; the row itself only remembers whether its example is
 * unfolded.
 */
import type { TopicWord } from '@wendle/common/contract';
import { memo, useState } from 'react';
import { View } from 'react-native';
import { IconButton } from '@/components/shared/button/icon-button';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { CardPiece } from '@/components/shared/list/card-piece';
import { Pressable } from '@/components/shared/press/pressable';
import { ExampleSentence } from '@/components/shared/ruby/example-sentence';
import { JapaneseWordText } from '@/components/shared/ruby/japanese-word-text';
import { AudioButton } from '@/components/shared/sound/audio-button';
import type { AudioStatus } from '@/components/shared/sound/audio-status-icon';
import { Badge } from '@/components/shared/status/badge';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';
import { readingLabel } from '@/lib/reading-label';
import { useWindowSize } from '@/platform/safe-area';
import { topicLevelMark } from '../topic-words';
import { TopicWordPicture } from './topic-word-picture';

interface TopicWordRowProps {
  word: TopicWord;
  saved: boolean;
  selecting: boolean;
  selected: boolean;
  /** The word for which the page was opened. */
  highlighted?: boolean;
  /**
   * Separate from `exampleStatus`, so that the buttons of the word and of its example each show
   * their own playback.
   */
  wordStatus: AudioStatus;
  exampleStatus: AudioStatus;
  first: boolean;
  last: boolean;
  /**
   * This and the callbacks below are given the word, so a parent can pass the same functions to
   * all its rows instead of making new ones for each.
   */
  onOpen: (word: TopicWord) => void;
  onToggleSelect: (word: TopicWord) => void;
  onPicture: (word: TopicWord) => void;
  onPlay: (word: TopicWord) => void;
  onPlayExample: (word: TopicWord) => void;
  onToggleSaved: (word: TopicWord) => void;
}

/**
 * Also part of the example's indent, which has to follow when this changes.
 */
const PICTURE_SIZE = 56;
/** Below it the level stands beside the word, so that the meaning's words stay whole. */
const ROOMY_WIDTH = 360;

/**
 * With memo a row renders again only when a prop, its own state or something its hooks read has
 * changed. Props are compared by identity, so a callback made anew on each render of the parent
 * would undo this.
 */
export const TopicWordRow = memo(function TopicWordRow(row: TopicWordRowProps) {
  const { word, selecting, highlighted = false, first, last, onPicture } = row;
  const { text, reading, meaning, partOfSpeechLabel, jlptLevel } = word;
  const roomy = useWindowSize().width >= ROOMY_WIDTH;
  // Made once and placed in one of two spots: within the line of the word, or at the right of the
  // texts. `roomy` lets only one of them show it.
  const level = <LevelMark level={jlptLevel} />;
  // RowPress comes first and so lies beneath its siblings. The texts are hidden from screen
  // readers because its label and hint already speak for them. While selecting, the picture gets
  // no handler, so that a touch on it falls through and toggles the word. The example stands
  // outside the press area, and selecting only hides it: unmounting would fold it up again.
  return (
    <CardPiece
      first={first}
      last={last}
      className={highlighted ? 'bg-brand-soft dark:bg-brand-soft-dark' : undefined}
    >
      <View>
        <RowPress {...row} />
        <View className="pointer-events-box-none flex-row items-center gap-3 p-3">
          {selecting && <CheckMark on={row.selected} />}
          <TopicWordPicture word={word} size={PICTURE_SIZE} onPress={selecting ? undefined : onPicture} />
          <View aria-hidden className="pointer-events-none min-w-0 flex-1">
            <View className="flex-row flex-wrap items-end gap-x-2">
              <JapaneseWordText
                text={text}
                reading={reading}
                className="font-bold text-[18px] text-ink leading-[26px] dark:text-ink-dark"
              />
              {partOfSpeechLabel && (
                <Text
                  numberOfLines={2}
                  className="mb-0.5 shrink text-[11px] text-subtle dark:text-subtle-dark"
                >
                  {partOfSpeechLabel}
                </Text>
              )}
              {!roomy && level}
            </View>
            <Text numberOfLines={2} className="text-[13px] text-muted leading-[19px] dark:text-muted-dark">
              {meaning}
            </Text>
          </View>
          {roomy && level}
          {!selecting && <WordButtons {...row} />}
        </View>
      </View>
      {word.example && (
        <View className={selecting ? 'hidden' : undefined}>
          <WordExample {...row} example={word.example} />
        </View>
      )}
    </CardPiece>
  );
});

/**
 * A word without a level gets a badge too, in neutral colours.
 */
const LevelMark = ({ level }: { level: TopicWord['jlptLevel'] }) => (
  <View aria-hidden className="pointer-events-none">
    <Badge
      label={topicLevelMark(level)}
      tone={level ? 'success' : 'neutral'}
      className={level ? undefined : 'bg-surface dark:bg-surface-dark'}
    />
  </View>
);

/** Lies behind the row's own buttons: within another button no screen reader would find them. */
function RowPress({ word, selecting, selected, onOpen, onToggleSelect }: TopicWordRowProps) {
  const texts = useT().vocabularyTopics.detail;
  const { text, reading, meaning } = word;
  // What a screen reader meets changes with the mode: a checkbox with its state, or a button named
  // by word and reading with the meaning as its hint. If the reading label is empty, trim removes
  // the space left after the word.
  const naming = selecting
    ? ({ role: 'checkbox', 'aria-label': texts.selectWord(text), 'aria-checked': selected } as const)
    : ({
        role: 'button',
        'aria-label': texts.openWord(`${text} ${readingLabel(text, reading)}`.trim()),
        accessibilityHint: meaning,
      } as const);
  return (
    <Pressable
      {...naming}
      onPress={() => (selecting ? onToggleSelect(word) : onOpen(word))}
      className="absolute inset-0 -outline-offset-2 active:bg-surface dark:active:bg-surface-dark"
    />
  );
}

/**
 * Takes no touches itself. They go through to RowPress, so the toggling happens in one place.
 */
const CheckMark = ({ on }: { on: boolean }) => (
  <View
    className={cn(
      'pointer-events-none size-6 items-center justify-center rounded-full border',
      on
        ? 'border-brand bg-brand dark:border-brand-mode-dark dark:bg-brand-mode-dark'
        : 'border-line-strong dark:border-line-strong-dark',
    )}
  >
    {on && <AppIcon name="checkmark" size={16} color="onBrand" />}
  </View>
);

/**
 * A fragment, so that both buttons are direct children of the row and are spaced by its gap.
 */
function WordButtons({ word, saved, wordStatus, onPlay, onToggleSaved }: TopicWordRowProps) {
  const texts = useT().vocabularyTopics.detail;
  return (
    <>
      <AudioButton size="sm" label={texts.play(word.text)} status={wordStatus} onPress={() => onPlay(word)} />
      <IconButton
        size="compact"
        name={saved ? 'bookmark' : 'bookmark-outline'}
        active={saved}
        accessibilityLabel={saved ? texts.unsave(word.text) : texts.save(word.text)}
        onPress={() => onToggleSaved(word)}
      />
    </>
  );
}

function WordExample({
  word,
  example,
  exampleStatus,
  onPlayExample,
}: TopicWordRowProps & { example: NonNullable<TopicWord['example']> }) {
  const texts = useT().vocabularyTopics.detail;
  // Lives as long as the row is mounted, so a row that a list drops and mounts again comes back
  // folded. The sentence itself is only mounted while unfolded.
  const [expanded, setExpanded] = useState(false);
  // The indent is 12 + 56 + 12 = 80: the row's padding, the picture and the gap after it, so that
  // the example begins right below the word. It needn't allow for the check mark, since the
  // example is hidden while that shows.
  return (
    <View className="pr-4 pb-2.5" style={{ paddingLeft: 12 + PICTURE_SIZE + 12 }}>
      {expanded && (
        <ExampleSentence
          text={example.ja}
          tokens={example.tokens}
          term={word.text}
          translation={example.translation}
          audioLabel={texts.play(example.ja)}
          audioStatus={exampleStatus}
          onPlay={() => onPlayExample(word)}
        />
      )}
      <Pressable
        role="button"
        aria-label={expanded ? texts.hideExample : texts.showExample}
        aria-expanded={expanded}
        hitSlop={8}
        onPress={() => setExpanded(!expanded)}
        className="flex-row items-center gap-1 self-start py-1 active:opacity-70"
      >
        <Text className="font-semibold text-[12px] text-brand-dark dark:text-brand-light">
          {expanded ? texts.hideExample : texts.showExample}
        </Text>
        <AppIcon name={expanded ? 'chevron-up' : 'chevron-down'} size={13} color="brandDark" />
      </Pressable>
    </View>
  );
}
