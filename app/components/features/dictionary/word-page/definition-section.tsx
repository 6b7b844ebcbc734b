import type { PrimaryLanguageCode } from '@wendle/common';
import type { VocabularyDetail, VocabularyPronunciation } from '@wendle/common/contract';
import { speechRequestForText } from '@wendle/common/speech-client';
import { View } from 'react-native';
import { ROW_DIVIDER_CLASS } from '@/components/shared/list/grouped-list';
import { Pressable } from '@/components/shared/press/pressable';
import { AudioStatusIcon } from '@/components/shared/sound/audio-status-icon';
import type { Speech } from '@/components/shared/sound/use-speech';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';
import { definitionsFor } from './definitions-for';
import { DetailSection } from './detail-section';

interface DefinitionSectionProps {
  detail: VocabularyDetail;
  speech: Speech;
  language: PrimaryLanguageCode;
}

/** A list that is longer can be folded away. */
const LONG_LIST = 6;

/** What the word means, reading by reading. */
export function DefinitionSection({ detail, speech, language }: DefinitionSectionProps) {
  const { meaning } = useT().vocabulary.detail;
  const blocks = detail.pronunciations
    .map((pronunciation) => ({ pronunciation, lines: definitionsFor(pronunciation, language) }))
    .filter(({ lines }) => lines.length > 0);
  if (blocks.length === 0) return null;
  const lineCount = blocks.reduce((sum, { lines }) => sum + lines.length, 0);
  return (
    <DetailSection title={meaning} icon="book-outline" collapsible={lineCount > LONG_LIST}>
      {blocks.map(({ pronunciation, lines }, index) => (
        <View
          key={pronunciation.reading}
          className={cn('gap-1.5', index > 0 && cn('mt-3 pt-3', ROW_DIVIDER_CLASS))}
        >
          {detail.pronunciations.length > 1 && (
            <ReadingButton pronunciation={pronunciation} detail={detail} speech={speech} />
          )}
          {lines.map((line, position) => (
            <View key={line} className="flex-row">
              <Text className="w-6 text-[14px] text-subtle leading-[24px] dark:text-subtle-dark">
                {`${position + 1}.`}
              </Text>
              <Text
                selectable
                className="min-w-0 flex-1 text-[15px] text-ink leading-[24px] dark:text-ink-dark"
              >
                {line}
              </Text>
            </View>
          ))}
        </View>
      ))}
    </DetailSection>
  );
}

interface ReadingButtonProps extends Pick<DefinitionSectionProps, 'detail' | 'speech'> {
  pronunciation: VocabularyPronunciation;
}

function ReadingButton({ pronunciation: { reading, isDefault }, detail, speech }: ReadingButtonProps) {
  const { playReading, common } = useT().vocabulary.detail;
  const clip = `reading:${reading}`;
  const status = speech.statusOf(clip);
  return (
    <Pressable
      role="button"
      aria-label={playReading(reading)}
      aria-busy={status === 'loading' || undefined}
      hitSlop={{ top: 8, bottom: 8 }}
      onPress={() =>
        speech.toggle(clip, speechRequestForText(detail.written, reading), isDefault ? detail.audioUrl : null)
      }
      className="flex-row items-center gap-1.5 self-start rounded-pill bg-brand-soft px-3 py-1.5 active:opacity-70 dark:bg-brand-soft-dark"
    >
      <AudioStatusIcon status={status} size={14} color="brandDark" />
      <Text lang="ja" className="font-semibold text-[14px] text-brand-dark dark:text-brand-light">
        {reading}
      </Text>
      {isDefault && <Text className="text-[11px] text-muted dark:text-muted-dark">{common}</Text>}
    </Pressable>
  );
}
