import type { VocabularyExample } from '@wendle/common/contract';
import { View } from 'react-native';
import { ROW_DIVIDER_CLASS } from '@/components/shared/list/grouped-list';
import { ExampleSentence } from '@/components/shared/ruby/example-sentence';
import type { Speech } from '@/components/shared/sound/use-speech';
import { Skeleton, SkeletonGroup } from '@/components/shared/status/skeleton';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';

interface LookupExamplesProps {
  examples: readonly VocabularyExample[];
  /** The word that they show. */
  term: string;
  speech: Speech;
}

const SHOWN_EXAMPLES = 3;

export function LookupExamples({ examples, term, speech }: LookupExamplesProps) {
  const { playExample } = useT().reader.lookup;
  if (examples.length === 0) {
    return (
      <SkeletonGroup className="gap-2.5">
        <Skeleton width="94%" height={18} />
        <Skeleton width="70%" height={13} />
      </SkeletonGroup>
    );
  }
  return (
    <View>
      {examples.slice(0, SHOWN_EXAMPLES).map(({ id, textJa, tokens, translationEn }, index) => (
        <View key={id} className={cn('pb-3', index > 0 && cn('pt-3', ROW_DIVIDER_CLASS))}>
          <ExampleSentence
            text={textJa}
            tokens={tokens}
            term={term}
            translation={translationEn}
            audioLabel={playExample}
            audioStatus={speech.statusOf(id)}
            onPlay={() => speech.toggle(id, { kind: 'example', exampleId: id })}
          />
        </View>
      ))}
    </View>
  );
}
