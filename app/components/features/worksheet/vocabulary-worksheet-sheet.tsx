import { isWorksheetText, type WorksheetWord } from '@wendle/common/writing-worksheet';
import { useState } from 'react';
import { type GestureResponderEvent, View } from 'react-native';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { SheetBody } from '@/components/shared/sheet/sheet';
import { SheetHeader } from '@/components/shared/sheet/sheet-header';
import { SwipeDismissDrawer } from '@/components/shared/sheet/swipe-dismiss-drawer';
import { Skeleton, SkeletonGroup } from '@/components/shared/status/skeleton';
import { StateView } from '@/components/shared/status/state-view';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { shareAnchorOptions } from '@/lib/share-anchor';
import { useSingleRun } from '@/lib/use-single-run';
import { useWindowSize } from '@/platform/safe-area';
import { exportWorksheetPdf, type WorksheetExportMode } from './export-worksheet-pdf';
import { WorksheetPages } from './worksheet-pages';
import { useWritingWorksheet } from './writing-worksheet-query';

interface VocabularyWorksheetSheetProps {
  /** Those that can't be written by hand are left out. */
  words: readonly WorksheetWord[];
  visible: boolean;
  onClose: () => void;
}

/** Shows the pages on which words are practised by hand, and makes a PDF of them. */
export function VocabularyWorksheetSheet({ words, visible, onClose }: VocabularyWorksheetSheetProps) {
  const { height } = useWindowSize();
  const writable = words.filter(({ text }) => isWorksheetText(text));
  return (
    <SwipeDismissDrawer
      visible={visible && writable.length > 0}
      height={SHARE_OF_WINDOW * height}
      swipeToDismiss={false}
      onClose={onClose}
    >
      {({ close }) => <WorksheetContent words={writable} onClose={close} />}
    </SwipeDismissDrawer>
  );
}

const SHARE_OF_WINDOW = 0.9;

function WorksheetContent({ words, onClose }: { words: readonly WorksheetWord[]; onClose: () => void }) {
  const { worksheet: texts, topicStudy } = useT();
  const { data: worksheet, isPending, isError, refetch } = useWritingWorksheet(words);
  const { running, failure, run } = useSingleRun();
  const [scrolled, setScrolled] = useState(0);
  const [first] = words;
  const handleExport = (event: GestureResponderEvent, mode?: WorksheetExportMode) => {
    const anchor = shareAnchorOptions(event);
    if (worksheet) run((signal) => exportWorksheetPdf(worksheet, signal, anchor, mode));
  };
  return (
    <>
      <SheetHeader
        title={
          words.length === 1 && first ? texts.title(first.text) : topicStudy.worksheet.titleMany(words.length)
        }
        onClose={onClose}
      />
      <SheetBody
        fills
        onScrolled={setScrolled}
        footer={
          <View className="gap-3">
            {failure !== null && (
              <Text
                role="alert"
                className="text-[13px] text-danger leading-[19px] dark:text-danger-mode-dark"
              >
                {texts.exportFailed}
              </Text>
            )}
            <View className="flex-row gap-3">
              <ChunkyButton
                className="flex-1"
                label={running ? texts.exporting : texts.export}
                icon="share-social-outline"
                loading={running}
                disabled={!worksheet}
                onPress={handleExport}
              />
              <ChunkyButton
                variant="outline"
                label={topicStudy.handout.print}
                icon="document-text-outline"
                disabled={!worksheet || running}
                onPress={(event) => handleExport(event, 'print')}
              />
            </View>
          </View>
        }
      >
        <Text className="px-5 text-[13px] text-muted leading-[20px] dark:text-muted-dark">
          {texts.description}
        </Text>
        {worksheet && <WorksheetPages pages={worksheet.pages} scrolled={scrolled} />}
        {isPending && (
          <SkeletonGroup label={texts.preparing} className="gap-4 px-5 pt-5">
            <Skeleton height={40} />
            <Skeleton height={240} />
          </SkeletonGroup>
        )}
        {isError && (
          <StateView
            tone="warning"
            icon="document-text-outline"
            title={texts.unavailable}
            detail={texts.unavailableDetail}
            actionLabel={texts.retry}
            onAction={refetch}
          />
        )}
      </SheetBody>
    </>
  );
}
