import { appHandoffRoute, handoffTargets, SENTENCE_BUILDER_WORD, type ToolTargetId } from '@wendle/common';
import { router } from 'expo-router';
import { View } from 'react-native';
import { Chip } from '@/components/shared/button/chip';
import type { AppIconName } from '@/components/shared/icon/app-icon';
import { useT } from '@/i18n';
import { useFeatureGate } from '../../auth/use-feature-gate';
import { getDictionaryTool, type ToolKey } from '../../tools/dictionary-tools';

interface Practice {
  tool: ToolKey;
  icon: AppIconName;
  label: 'sentence' | 'typing';
}

const PRACTICES: Partial<Record<ToolTargetId, Practice>> = {
  'sentence-builder': { tool: 'sentence', icon: 'pen-2', label: 'sentence' },
  typing: { tool: 'typing', icon: 'keyboard', label: 'typing' },
};

interface VocabularyPracticeRowProps {
  written: string;
  /** The reading that was chosen, where a word has several. */
  reading?: string;
}

/** What can be done with the word of a page. */
export function VocabularyPracticeRow({ written, reading }: VocabularyPracticeRowProps) {
  const { dictionary, sentenceBuilder } = useT();
  const { requireMember } = useFeatureGate();
  const payload = { kind: 'words', words: [written], reading } as const;
  const targets = handoffTargets('word-page', payload).flatMap((target) => {
    const practice = PRACTICES[target];
    if (!practice || getDictionaryTool(practice.tool)?.coming) return [];
    return target === 'sentence-builder' && !SENTENCE_BUILDER_WORD.test(written)
      ? []
      : { target, ...practice };
  });
  if (targets.length === 0) return null;

  const open = (target: ToolTargetId) => {
    const route = appHandoffRoute(target, payload, 'word-page');
    if (!route) return;
    const go = () => router.push(route);
    if (target === 'sentence-builder') requireMember(dictionary.gates.sentence, go);
    else go();
  };
  return (
    <View role="group" aria-label={sentenceBuilder.practice.title} className="mt-4 flex-row flex-wrap gap-2">
      {targets.map(({ target, icon, label }) => (
        <Chip key={target} icon={icon} label={sentenceBuilder.practice[label]} onPress={() => open(target)} />
      ))}
    </View>
  );
}
