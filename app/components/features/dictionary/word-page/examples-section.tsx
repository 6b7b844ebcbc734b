import type { VocabularyExample } from '@wendle/common/contract';
import { View } from 'react-native';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { ToneIcon } from '@/components/shared/icon/tone-icon';
import { ROW_DIVIDER_CLASS } from '@/components/shared/list/grouped-list';
import { Pressable } from '@/components/shared/press/pressable';
import { ExampleSentence } from '@/components/shared/ruby/example-sentence';
import type { Speech } from '@/components/shared/sound/use-speech';
import { Skeleton, SkeletonGroup } from '@/components/shared/status/skeleton';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';
import { DetailSection } from './detail-section';
import { useFold } from './use-fold';

interface ExamplesSectionProps {
  examples: readonly VocabularyExample[];
  loading: boolean;
  /** Examples are there for users only. */
  locked: boolean;
  /** The word that they show. */
  term: string;
  speech: Speech;
  onSignIn: () => void;
}

const FOLDED_EXAMPLES = 3;

export function ExamplesSection(props: ExamplesSectionProps) {
  const { examples, loading, locked } = props;
  const { examples: title } = useT().vocabulary.detail;
  if (examples.length === 0 && !loading && !locked) return null;
  return (
    <DetailSection title={title} icon="chatbubble-ellipses-outline" tone="success">
      {loading ? (
        <ExamplesSkeleton />
      ) : examples.length > 0 ? (
        <ExampleList {...props} />
      ) : (
        <LockedExamples onSignIn={props.onSignIn} />
      )}
    </DetailSection>
  );
}

function ExampleList({ examples, term, speech }: ExamplesSectionProps) {
  const { playExample } = useT().vocabulary.detail;
  const { visible, toggle } = useFold(examples, FOLDED_EXAMPLES);
  return (
    <>
      {visible.map(({ id, textJa, tokens, translationEn }, index) => (
        <View key={id} className={index > 0 ? cn('mt-3 pt-3', ROW_DIVIDER_CLASS) : undefined}>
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
      {toggle}
    </>
  );
}

const ExamplesSkeleton = () => (
  <SkeletonGroup label={useT().vocabulary.detail.preparingExamples}>
    {[0, 1].map((row) => (
      <View
        key={row}
        className={cn('flex-row items-center gap-3', row > 0 && cn('mt-3 pt-3', ROW_DIVIDER_CLASS))}
      >
        <View className="min-w-0 flex-1 gap-2">
          <Skeleton width="88%" height={20} />
          <Skeleton width="60%" height={12} />
          <Skeleton width="74%" height={14} />
        </View>
        <Skeleton round width={32} height={32} />
      </View>
    ))}
  </SkeletonGroup>
);

function LockedExamples({ onSignIn }: Pick<ExamplesSectionProps, 'onSignIn'>) {
  const { examplesLocked } = useT().vocabulary.detail;
  return (
    <Pressable role="button" onPress={onSignIn} className="flex-row items-center gap-3 active:opacity-70">
      <ToneIcon icon="lock-closed-outline" iconSize={18} tone="success" />
      <Text className="min-w-0 flex-1 text-[13px] text-ink dark:text-ink-dark">{examplesLocked}</Text>
      <AppIcon name="chevron-forward" size={17} color="subtle" />
    </Pressable>
  );
}
