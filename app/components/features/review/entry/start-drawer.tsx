import type { VocabularySessionCount, VocabularySessionKind } from '@wendle/common';
import type { VocabularyOverviewCard } from '@wendle/common/contract';
import { useState } from 'react';
import { View } from 'react-native';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { SegmentedControl } from '@/components/shared/button/segmented-control';
import { ToneIcon } from '@/components/shared/icon/tone-icon';
import { Sheet } from '@/components/shared/sheet/sheet';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { reviewModeTips } from '../lesson/review-mode-tips';
import { APP_REVIEW_MODES, type AppReviewMode, reviewModeLabel } from '../review-modes';
import type { ReviewStartRequest } from '../review-request';
import { BatchSizeControl } from '../round/batch-size-control';
import { availableWords, collectionTitle, startForCard } from './collection';

interface StartDrawerProps {
  /** The collection to study; null while the drawer is closed. */
  card: VocabularyOverviewCard | null;
  kind: VocabularySessionKind;
  onClose: () => void;
  /** Called once the drawer has gone. */
  onStart: (request: ReviewStartRequest) => void;
}

const WIDTH = 460;

/** How a collection is to be studied. The choices stay for the next one. */
export function StartDrawer({ card, kind, onClose, onStart }: StartDrawerProps) {
  const messages = useT();
  const { common, review, widePages } = messages;
  const [count, setCount] = useState<VocabularySessionCount>(10);
  const [mode, setMode] = useState<AppReviewMode>('choice');
  const request = card && availableWords(card, kind) > 0 ? startForCard(card, kind, count, mode) : null;
  return (
    <Sheet
      visible={card !== null}
      onClose={onClose}
      title={card ? collectionTitle(card, widePages.vocab) : ''}
      closeButton
      closeLabel={common.close}
      wideWidth={WIDTH}
      className="gap-3"
    >
      {({ close }) => (
        <>
          <Label text={widePages.vocab.mode} />
          <SegmentedControl
            fit="content"
            options={APP_REVIEW_MODES.map((value) => ({ value, label: reviewModeLabel(messages, value) }))}
            value={mode}
            onChange={setMode}
          />
          <View className="gap-2 py-1">
            {reviewModeTips(messages, mode).map(({ key, icon, tone, text }) => (
              <View key={key} className="flex-row items-center gap-3">
                <ToneIcon size="sm" icon={icon} tone={tone} />
                <Text className="min-w-0 flex-1 text-[13px] text-muted leading-[19px] dark:text-muted-dark">
                  {text}
                </Text>
              </View>
            ))}
          </View>
          <Label text={review.intro.batch} />
          <BatchSizeControl value={count} onChange={setCount} />
          <ChunkyButton
            size="lg"
            icon="play-solid"
            className="mt-3"
            label={kind === 'learn' ? review.startLearn : review.start}
            disabled={!request}
            onPress={async () => {
              await close();
              if (request) onStart(request);
            }}
          />
        </>
      )}
    </Sheet>
  );
}

const Label = ({ text }: { text: string }) => (
  <Text className="font-semibold text-[13px] text-ink dark:text-ink-dark">{text}</Text>
);
