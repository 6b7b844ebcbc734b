import type { Ref } from 'react';
import { View } from 'react-native';
import { ExampleSentence } from '@/components/shared/ruby/example-sentence';
import type { Speech } from '@/components/shared/sound/use-speech';
import { Skeleton, SkeletonGroup } from '@/components/shared/status/skeleton';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { useLearningLanguageState } from '@/lib/use-learning-language';
import { useWordExamples } from '../../dictionary/use-word-examples';
import { REVIEW_EXAMPLES_STALE_MS } from '../audio/use-review-warmup';

interface ReviewExamplesProps {
  /** The word. */
  text: string;
  speech: Pick<Speech, 'toggle' | 'statusOf'>;
}

export function ReviewExamples({ ref, text, speech }: ReviewExamplesProps & { ref?: Ref<View> }) {
  const { word } = useT().review;
  return (
    <View ref={ref} className="mt-4 gap-2 self-stretch border-line border-t pt-3 dark:border-line-dark">
      <Text className="font-semibold text-[12px] text-muted dark:text-muted-dark">{word.examples}</Text>
      <FirstExample text={text} speech={speech} />
    </View>
  );
}

function FirstExample({ text, speech }: ReviewExamplesProps) {
  const { word } = useT().review;
  const { language, ready } = useLearningLanguageState();
  const { data, isError } = useWordExamples(text, language, ready, REVIEW_EXAMPLES_STALE_MS);
  if (!data && isError)
    return <Text className="text-[13px] text-danger dark:text-danger-mode-dark">{word.examplesFailed}</Text>;
  if (!data)
    return (
      <SkeletonGroup label={word.loadingExamples} className="gap-2">
        <Skeleton width="92%" height={18} />
        <Skeleton width="70%" height={14} />
      </SkeletonGroup>
    );
  const example = data.examples.find(({ textJa }) => textJa.trim() !== '');
  if (!example) return <Text className="text-[13px] text-muted dark:text-muted-dark">{word.noExamples}</Text>;
  const { id, textJa, tokens, translationEn } = example;
  return (
    <ExampleSentence
      text={textJa}
      tokens={tokens}
      translation={translationEn}
      audioLabel={word.playExample}
      audioStatus={speech.statusOf(id)}
      onPlay={() => speech.toggle(id, { kind: 'example', exampleId: id })}
    />
  );
}
