import { appHandoffRoute, handoffTargets, SENTENCE_BUILDER_WORD, type ToolTargetId } from '@wendle/common';
import type { VocabularyDetail } from '@wendle/common/contract';
import { isWorksheetText } from '@wendle/common/writing-worksheet';
import { router } from 'expo-router';
import { View } from 'react-native';
import { Chip } from '@/components/shared/button/chip';
import type { AppIconName } from '@/components/shared/icon/app-icon';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';
import { useFeatureGate } from '../../auth/use-feature-gate';
import { WordTopicTags } from '../word-topic-tags';

interface Practice {
  icon: AppIconName;
  label: 'sentence' | 'typing' | 'worksheet';
  takes: (written: string) => boolean;
}

const PRACTICES: Partial<Record<ToolTargetId, Practice>> = {
  'sentence-builder': {
    icon: 'pen-2',
    label: 'sentence',
    takes: (written) => SENTENCE_BUILDER_WORD.test(written),
  },
  typing: { icon: 'keyboard', label: 'typing', takes: () => true },
  worksheet: { icon: 'document-text-outline', label: 'worksheet', takes: isWorksheetText },
};

interface VocabularyPracticeRowProps {
  detail: VocabularyDetail;
  /** The reading that was chosen, where a word has several. */
  chosenReading?: string;
  onWorksheet: () => void;
  /** "inline" stands at the end of a wide page's heading, "row" below a phone's, with the word's topics. */
  variant?: 'row' | 'inline';
}

/** What can be done with the word of a page. */
export function VocabularyPracticeRow({
  detail: { written },
  chosenReading,
  onWorksheet,
  variant = 'row',
}: VocabularyPracticeRowProps) {
  const { dictionary, sentenceBuilder } = useT();
  const { requireMember } = useFeatureGate();
  const open = (target: ToolTargetId) => {
    if (target === 'worksheet') return onWorksheet();
    const route = appHandoffRoute(target, { ...payloadOf(written), reading: chosenReading }, 'word-page');
    if (!route) return;
    const go = () => router.push(route);
    if (target === 'sentence-builder') requireMember(dictionary.gates.sentence, go);
    else go();
  };
  const chips = practicesFor(written).map(({ target, icon, label }) => (
    <Chip key={target} icon={icon} label={sentenceBuilder.practice[label]} onPress={() => open(target)} />
  ));
  const practices = chips.length > 0 && (
    <View
      role="group"
      aria-label={sentenceBuilder.practice.title}
      className={cn('flex-row flex-wrap gap-2', variant === 'row' ? 'mt-4' : 'justify-end')}
    >
      {chips}
    </View>
  );
  if (variant === 'inline') return practices;
  return (
    <>
      {practices}
      <WordTopicTags text={written} className={practices ? 'mt-3' : 'mt-4'} />
    </>
  );
}

const payloadOf = (written: string) => ({ kind: 'words', words: [written] }) as const;

function practicesFor(written: string) {
  return handoffTargets('word-page', payloadOf(written)).flatMap((target) => {
    const practice = PRACTICES[target];
    return practice?.takes(written) ? { target, ...practice } : [];
  });
}
