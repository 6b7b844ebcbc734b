/*
 * Lists key words as rows in which the text opens the word, one button speaks it and another saves
 * it. The rows keep no state: saved follows from the set of saved words, and the audio status from
 * the one speech object they share. A press goes back to the caller with the whole item.
 */
import type { KeyVocabularyItem } from '@wendle/common/contract';
import { speechRequestForText } from '@wendle/common/speech-client';
import { View } from 'react-native';
import { IconButton } from '@/components/shared/button/icon-button';
import { ROW_DIVIDER_CLASS } from '@/components/shared/list/grouped-list';
import { Pressable } from '@/components/shared/press/pressable';
import { AudioButton } from '@/components/shared/sound/audio-button';
import type { Speech } from '@/components/shared/sound/use-speech';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';
import { readingLabel } from '@/lib/reading-label';

interface KeyVocabularyListProps {
  items: readonly KeyVocabularyItem[];
  /**
   * Matched by displayText and not by item id, so two items with the same text are saved or
   * unsaved together.
   */
  savedWords: ReadonlySet<string>;
  /**
   * Shared by all rows and asked by item id, which lets a row tell its own playback from
   * another's.
   */
  speech: Speech;
  onOpenWord: (item: KeyVocabularyItem) => void;
  onToggleBookmark: (item: KeyVocabularyItem) => void;
}

/**
 * The speech object and the two callbacks travel as actions to each row unchanged. The result is a
 * bare array without a wrapper, so spacing and scrolling are up to the parent.
 */
export function KeyVocabularyList({ items, savedWords, ...actions }: KeyVocabularyListProps) {
  return items.map((item, index) => (
    <KeyWordRow
      key={item.id}
      item={item}
      divided={index > 0}
      saved={savedWords.has(item.displayText)}
      {...actions}
    />
  ));
}

interface KeyWordRowProps extends Pick<KeyVocabularyListProps, 'speech' | 'onOpenWord' | 'onToggleBookmark'> {
  item: KeyVocabularyItem;
  /**
   * False for the first row only, so three words get two dividers, between the rows and not above
   * them.
   */
  divided: boolean;
  saved: boolean;
}

/**
 * The two buttons are siblings of the pressable text, not children, so playing or saving a word
 * does not also open it.
 */
function KeyWordRow({ item, divided, saved, speech, onOpenWord, onToggleBookmark }: KeyWordRowProps) {
  const text = useT().readerScreen.keyWords;
  // The definition for this context goes before the general one, and an empty text counts as
  // missing.
  const { id, displayText, reading, definitionEn, contextDefinitionEn, audioUrl } = item;
  // An empty label means there is no reading to show, and its text is left out altogether.
  const label = readingLabel(displayText, reading);
  return (
    <View className={cn('flex-row items-center gap-2 py-2.5', divided && ROW_DIVIDER_CLASS)}>
      <Pressable
        role="button"
        aria-label={text.open(displayText)}
        onPress={() => onOpenWord(item)}
        className="min-h-11 min-w-0 flex-1 justify-center gap-0.5"
      >
        <View className="flex-row flex-wrap items-baseline gap-x-2">
          <Text lang="ja" className="text-[17px] font-bold text-ink dark:text-ink-dark">
            {displayText}
          </Text>
          {label !== '' && (
            <Text lang="ja" className="text-[13px] text-muted dark:text-muted-dark">
              {label}
            </Text>
          )}
        </View>
        <Text numberOfLines={2} className="text-[13px] leading-[19px] text-muted dark:text-muted-dark">
          {contextDefinitionEn || definitionEn}
        </Text>
      </Pressable>
      <AudioButton
        label={text.play(displayText)}
        status={speech.statusOf(id)}
        onPress={() => speech.toggle(id, speechRequestForText(displayText, reading), audioUrl)}
      />
      <IconButton
        size="small"
        name={saved ? 'bookmark' : 'bookmark-outline'}
        active={saved}
        accessibilityLabel={saved ? text.unsave(displayText) : text.save(displayText)}
        onPress={() => onToggleBookmark(item)}
      />
    </View>
  );
}
