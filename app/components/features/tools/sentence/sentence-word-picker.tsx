import type { JlptLevel } from '@wendle/common';
import { View } from 'react-native';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { IconButton } from '@/components/shared/button/icon-button';
import { SegmentedControl } from '@/components/shared/button/segmented-control';
import { SearchField } from '@/components/shared/field/search-field';
import { SheetBody } from '@/components/shared/sheet/sheet';
import { SheetHeader } from '@/components/shared/sheet/sheet-header';
import { SwipeDismissDrawer } from '@/components/shared/sheet/swipe-dismiss-drawer';
import { LoadingIndicator } from '@/components/shared/status/loading-indicator';
import { RetryRow } from '@/components/shared/status/retry-row';
import { Text } from '@/components/shared/text/text';
import { type Messages, useT } from '@/i18n';
import { useStableCallback } from '@/lib/use-stable-callback';
import { useWindowSize } from '@/platform/safe-area';
import { LevelChips } from './level-chips';
import { PickRow } from './pick-row';
import type { SentencePick } from './sentence-picks';
import { PICKER_TABS, type PickerTab, usePickerWords } from './use-picker-words';

const HEIGHT_SHARE = 0.82;
/** Below it, in points, the filters would leave no room for the words, and scroll with them. */
const LOW_WINDOW = 500;

interface PickerBodyProps {
  picks: readonly SentencePick[];
  max: number;
  /** Whose list shows first. */
  level: JlptLevel | undefined;
  onToggle: (item: SentencePick) => void;
  /** Gets the words on offer, to choose some of them. */
  onRandom: (items: readonly SentencePick[]) => void;
}

interface SentenceWordPickerProps extends PickerBodyProps {
  visible: boolean;
  onClose: () => void;
}

/** Words to build with, from the learner's own, a JLPT list or the dictionary. */
export function SentenceWordPicker({ visible, onClose, ...body }: SentenceWordPickerProps) {
  const { height } = useWindowSize();
  return (
    <SwipeDismissDrawer
      visible={visible}
      onClose={onClose}
      height={HEIGHT_SHARE * height}
      swipeToDismiss={false}
      wide="side"
      accessibilityLabel={useT().sentenceBuilder.picker.close}
    >
      {({ close }) => <PickerBody {...body} onClose={close} />}
    </SwipeDismissDrawer>
  );
}

function PickerBody({
  picks,
  max,
  level: firstLevel,
  onToggle,
  onRandom,
  onClose,
}: PickerBodyProps & { onClose: () => void }) {
  const { picked, picker: texts } = useT().sentenceBuilder;
  const words = usePickerWords(firstLevel);
  const { tab, level, group, groupCount, items, query } = words;
  const toggle = useStableCallback(onToggle);
  const isLow = useWindowSize().height < LOW_WINDOW;
  const chosen = new Set(picks.map(({ text }) => text));
  const hint = 'py-6 text-center text-[14px] leading-[21px] text-muted dark:text-muted-dark';
  const filters = (
    <View className="gap-3 px-5 pb-3">
      <SegmentedControl
        fit="content"
        value={tab}
        onChange={words.chooseTab}
        options={PICKER_TABS.map((value) => ({ value, label: texts.sources[value] }))}
      />
      {tab === 'jlpt' && <LevelChips label={texts.chooseLevel} level={level} onChange={words.chooseLevel} />}
      {tab === 'search' && (
        <SearchField
          value={words.search}
          onChange={words.setSearch}
          placeholder={texts.searchPlaceholder}
          label={texts.searchPlaceholder}
        />
      )}
      {groupCount > 1 && (
        <View className="flex-row items-center justify-between gap-3">
          <IconButton
            name="chevron-back"
            size="compact"
            accessibilityLabel={texts.previousGroup}
            disabled={group <= 1}
            onPress={() => words.setGroup(group - 1)}
          />
          <Text className="text-[14px] font-semibold text-ink dark:text-ink-dark">
            {texts.group(group, groupCount)}
          </Text>
          <IconButton
            name="chevron-forward"
            size="compact"
            accessibilityLabel={texts.nextGroup}
            disabled={group >= groupCount}
            onPress={() => words.setGroup(group + 1)}
          />
        </View>
      )}
    </View>
  );
  return (
    <>
      <SheetHeader
        title={texts.title}
        subtitle={picked(picks.length, max)}
        closeLabel={texts.close}
        onClose={onClose}
      />
      {!isLow && filters}
      <SheetBody
        fills
        footer={
          <View className="flex-row gap-3">
            <ChunkyButton
              variant="outline"
              icon="repeat"
              label={texts.random}
              disabled={items.length === 0 || picks.length >= max}
              onPress={() => onRandom(items)}
              className="flex-1"
            />
            <ChunkyButton label={texts.done(picks.length)} onPress={onClose} className="flex-1" />
          </View>
        }
      >
        {isLow && filters}
        <View className="px-5">
          {words.loading ? (
            <View className="items-center py-10">
              <LoadingIndicator />
            </View>
          ) : words.failed ? (
            <RetryRow texts={texts} onRetry={words.retry} />
          ) : items.length === 0 ? (
            <Text className={hint}>{emptyText(texts, tab, query)}</Text>
          ) : (
            items.map((item, index) => (
              <PickRow
                key={`${item.text}-${index}`}
                item={item}
                selected={chosen.has(item.text)}
                onToggle={toggle}
              />
            ))
          )}
          {tab === 'search' && query !== '' && !words.loading && !words.failed && (
            <Text className="py-3 text-center text-[12px] text-muted dark:text-muted-dark">
              {texts.notInDictionary}
            </Text>
          )}
        </View>
      </SheetBody>
    </>
  );
}

function emptyText(texts: Messages['sentenceBuilder']['picker'], tab: PickerTab, query: string): string {
  switch (tab) {
    case 'search':
      return query === '' ? texts.searchHint : texts.emptySearch;
    case 'bookmarks':
      return texts.emptyBookmarks;
    case 'mistakes':
      return texts.emptyMistakes;
    case 'jlpt':
      return texts.emptyList;
  }
}
