import type { KeyVocabularyItem } from '@wendle/common/contract';
import { useWindowDimensions } from 'react-native';
import { KeyboardAwareScrollView } from '@/components/shared/keyboard/keyboard-aware-scroll-view';
import { SheetHeader } from '@/components/shared/sheet/sheet-header';
import { SwipeDismissDrawer } from '@/components/shared/sheet/swipe-dismiss-drawer';
import { useSheetBottomInset } from '@/components/shared/sheet/use-drawer-presentation';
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

const SHEET_HEIGHT = 0.82;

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
  const { height } = useWindowDimensions();
  const speech = useSpeech(onBeforeSpeak);
  const paddingBottom = useSheetBottomInset();
  const saved = items.filter(({ displayText }) => savedWords.has(displayText)).length;
  return (
    <SwipeDismissDrawer
      visible={visible}
      onClose={onClose}
      accessibilityLabel={text.close}
      maxHeight={height * SHEET_HEIGHT}
    >
      {({ close }) => (
        <>
          <SheetHeader title={text.title} subtitle={text.summary(items.length, saved)} />
          <KeyboardAwareScrollView
            className="shrink"
            contentContainerClassName="px-5"
            contentContainerStyle={{ paddingBottom }}
          >
            <KeyVocabularyList
              items={items}
              savedWords={savedWords}
              speech={speech}
              onToggleBookmark={onToggleBookmark}
              onOpenWord={(item) => {
                close();
                onOpenWord(item);
              }}
            />
          </KeyboardAwareScrollView>
        </>
      )}
    </SwipeDismissDrawer>
  );
}
