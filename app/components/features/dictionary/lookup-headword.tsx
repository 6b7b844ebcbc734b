import { isEstimatedJlptLevel, JLPT_LEVEL_LABELS } from '@wendle/common';
import type { VocabularyDetail } from '@wendle/common/contract';
import { useContext } from 'react';
import { View } from 'react-native';
import { IconButton } from '@/components/shared/button/icon-button';
import { JapaneseWordText } from '@/components/shared/ruby/japanese-word-text';
import { DrawerTitleIdContext } from '@/components/shared/sheet/use-drawer-presentation';
import { Badge } from '@/components/shared/status/badge';
import { Skeleton } from '@/components/shared/status/skeleton';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import type { WordLookupState } from './use-word-lookup';

interface LookupHeadwordProps {
  word: WordLookupState;
  /** Shows a close button. */
  onClose?: () => void;
  closeLabel?: string;
}

export function LookupHeadword({ word, onClose, closeLabel }: LookupHeadwordProps) {
  const { reader: messages, vocabulary } = useT();
  const text = messages.lookup;
  const titleId = useContext(DrawerTitleIdContext);
  const { detail, local, hasCharacters, reading, readingPending } = word;
  return (
    <View className="flex-row items-start gap-3 px-5 pb-3">
      <View className="min-w-0 flex-1">
        <View
          className="flex-row items-end gap-2"
          // Room for the reading, which may come after the word.
          style={{ minHeight: hasCharacters ? 54 : 40 }}
        >
          <View id={titleId} className="shrink">
            <JapaneseWordText
              text={word.text}
              reading={reading}
              className="font-bold text-ink leading-[40px] dark:text-ink-dark"
              style={{ fontSize: word.text.length > LONG_WORD ? 24 : 30 }}
              readingClassName="text-[13px] text-brand dark:text-brand-light"
            />
          </View>
          {readingPending && <Skeleton className="mb-3" width={64} />}
        </View>
        <Origin word={word} />
      </View>
      <View className="max-w-[50%] items-end gap-1.5">
        <View className="flex-row flex-wrap items-center justify-end gap-1.5">
          {local && <Badge label={text.keyWord} tone="brand" size="md" />}
          {detail?.jlptLevel && <LevelBadge detail={detail} />}
          {onClose && (
            <IconButton
              size="compact"
              name="close"
              accessibilityLabel={closeLabel ?? text.close}
              onPress={onClose}
            />
          )}
        </View>
        {detail?.partOfSpeech && !word.functionWord && (
          <Text numberOfLines={1} className="text-[12px] text-muted dark:text-muted-dark">
            {vocabulary.detail.partOfSpeech(detail.partOfSpeech)}
          </Text>
        )}
      </View>
    </View>
  );
}

/** Longer ones are drawn smaller, so that they stay on one line beside their badges. */
const LONG_WORD = 6;

/** How the word stood in the text. */
function Origin({ word: { text, surface, inflections, functionWord } }: { word: WordLookupState }) {
  const messages = useT().reader.lookup;
  const className = 'text-[13px] text-muted leading-[19px] dark:text-muted-dark';
  if (surface === undefined) {
    return functionWord && <Text className={className}>{messages.functionWord}</Text>;
  }
  const labels = inflections.map((key) => messages.inflections[key]).join(' · ');
  return (
    <Text className={className}>
      <Text lang="ja" className="font-semibold text-ink dark:text-ink-dark">
        {surface}
      </Text>
      <Text>{` ← ${text}${labels && `（${labels}）`}`}</Text>
    </Text>
  );
}

function LevelBadge({ detail }: { detail: VocabularyDetail }) {
  const { estimatedLevel } = useT().vocabulary.detail;
  if (!detail.jlptLevel) return null;
  const label = JLPT_LEVEL_LABELS[detail.jlptLevel];
  return (
    <Badge label={isEstimatedJlptLevel(detail) ? estimatedLevel(label) : label} tone="success" size="md" />
  );
}
