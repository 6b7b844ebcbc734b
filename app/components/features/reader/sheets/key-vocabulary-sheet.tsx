/*
 * Shows the article's key words in a sheet, with the total and the number already saved in the
 * subtitle. The speech object is made here and passed to the list, so the rows share one player
 * state, and onBeforeSpeak reaches it from the caller.
 */
import type { KeyVocabularyItem } from '@wendle/common/contract';
import { Sheet } from '@/components/shared/sheet/sheet';
import { useSpeech } from '@/components/shared/sound/use-speech';
import { useT } from '@/i18n';
import { KeyVocabularyList } from './key-vocabulary-list';

interface KeyVocabularySheetProps {
  visible: boolean;
  onClose: () => void;
  items: readonly KeyVocabularyItem[];
  savedWords: ReadonlySet<string>;
  onToggleBookmark: (item: KeyVocabularyItem) => void;
  onOpenWord: (item: KeyVocabularyItem) => void;
  onBeforeSpeak: () => void;
}

export function KeyVocabularySheet({
  visible,
  onClose,
  items,
  savedWords,
  onToggleBookmark,
  onOpenWord,
  onBeforeSpeak,
}: KeyVocabularySheetProps) {
  const text = useT().readerScreen.keyWords;
  const speech = useSpeech(onBeforeSpeak);
  // Counts items and not the set: with 8 key words and 30 saved words, of which 3 are among the 8,
  // the subtitle gets 8 and 3.
  const saved = items.filter(({ displayText }) => savedWords.has(displayText)).length;
  return (
    <Sheet
      visible={visible}
      onClose={onClose}
      title={text.title}
      subtitle={text.summary(items.length, saved)}
      closeLabel={text.close}
      share={0.82}
    >
      {({ close }) => (
        <KeyVocabularyList
          items={items}
          savedWords={savedWords}
          speech={speech}
          onToggleBookmark={onToggleBookmark}
          onOpenWord={(item) => {
            // Closes before the word opens, so that the sheet is not left standing over the page
            // that follows.
            close();
            onOpenWord(item);
          }}
        />
      )}
    </Sheet>
  );
}
