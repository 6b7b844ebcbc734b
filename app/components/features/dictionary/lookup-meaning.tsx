import { View } from 'react-native';
import type { Speech } from '@/components/shared/sound/use-speech';
import { Skeleton, SkeletonGroup } from '@/components/shared/status/skeleton';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { furtherMeanings } from './further-meanings';
import { LookupExamples } from './lookup-examples';
import { LookupNotice } from './lookup-notice';
import { lookupPicture } from './lookup-picture';
import { LookupRelations } from './lookup-relations';
import { LookupSection } from './lookup-section';
import type { WordLookupState } from './use-word-lookup';
import { WordThumb } from './word-thumb';
import { WordTopicTags } from './word-topic-tags';

interface LookupMeaningProps {
  word: WordLookupState;
  expanded: boolean;
  speech: Speech;
  onOpenWord: (text: string) => void;
  onOpenTopic: (open: () => void) => void;
  onSignIn: () => void;
}

export function LookupMeaning({
  word,
  expanded,
  speech,
  onOpenWord,
  onOpenTopic,
  onSignIn,
}: LookupMeaningProps) {
  const text = useT().reader.lookup;
  const { detail, examples, examplesLoading, language, meaning, reading } = word;
  const picture = lookupPicture(detail, reading);
  return (
    <View className="gap-4">
      <View className="flex-row items-start gap-3">
        <View className="min-w-0 flex-1 gap-3">
          <Definition word={word} onSignIn={onSignIn} />
          <ContextMeaning word={word} />
        </View>
        {picture && <WordThumb word={word.text} image={picture} size={64} caption />}
      </View>
      <WordTopicTags text={word.text} onBeforeOpen={onOpenTopic} />
      <FurtherMeanings readings={furtherMeanings(detail, language, meaning)} />
      {expanded && (examples.length > 0 || examplesLoading) && (
        <LookupSection title={text.examples}>
          <LookupExamples examples={examples} term={word.text} speech={speech} />
        </LookupSection>
      )}
      <LookupRelations synonyms={word.synonyms} antonyms={word.antonyms} onOpenWord={onOpenWord} />
    </View>
  );
}

function Definition({ word, onSignIn }: Pick<LookupMeaningProps, 'word' | 'onSignIn'>) {
  const text = useT().reader.lookup;
  const { meaning, definitionState, lookupQuery } = word;
  if (meaning !== '') {
    return <Text className="text-[16px] text-ink leading-[25px] dark:text-ink-dark">{meaning}</Text>;
  }
  if (lookupQuery.isPending) {
    return (
      <SkeletonGroup label={text.loadingMeaning} className="gap-[9px] py-[4.5px]">
        <Skeleton width="92%" height={16} />
        <Skeleton width="64%" height={16} />
      </SkeletonGroup>
    );
  }
  if (definitionState === 'error') {
    return (
      <LookupNotice
        title={text.meaningFailed}
        detail={text.meaningFailedDetail}
        action={text.retry}
        onAction={() => lookupQuery.refetch()}
      />
    );
  }
  if (definitionState === 'needs-sign-in') {
    return (
      <LookupNotice
        title={text.signInGate.title}
        detail={text.needsSignInDetail}
        action={text.signIn}
        onAction={onSignIn}
      />
    );
  }
  return <Text className="text-[14px] text-muted dark:text-muted-dark">{text.noMeaning}</Text>;
}

/** What the word means where it was tapped. */
function ContextMeaning({ word }: { word: WordLookupState }) {
  const text = useT().reader.lookup;
  const meaning = word.lookup?.contextDefinitionEn || word.localContext;
  const isNews = meaning !== '' && meaning !== word.meaning;
  if (!isNews && !(meaning === '' && word.contextPending)) return null;
  return (
    <View className="gap-1 border-brand border-l-2 pl-3 dark:border-brand-mode-dark">
      <Text className="font-bold text-[11px] text-brand-dark tracking-[0.4px] dark:text-brand-light">
        {text.inContext}
      </Text>
      {isNews ? (
        <Text className="text-[14px] text-ink leading-[22px] dark:text-ink-dark">{meaning}</Text>
      ) : (
        <SkeletonGroup label={text.loadingMeaning} className="py-1">
          <Skeleton width="80%" />
        </SkeletonGroup>
      )}
    </View>
  );
}

function FurtherMeanings({ readings }: { readings: ReturnType<typeof furtherMeanings> }) {
  const { moreMeanings } = useT().reader.lookup;
  if (readings.length === 0) return null;
  return (
    <LookupSection title={moreMeanings}>
      {readings.map(({ reading, meanings }) => (
        <View key={reading} className="gap-1">
          {readings.length > 1 && (
            <Text lang="ja" className="font-semibold text-[13px] text-brand-dark dark:text-brand-light">
              {reading}
            </Text>
          )}
          {meanings.slice(0, MEANINGS_A_READING).map((meaning, index) => (
            <Text key={meaning} className="text-[14px] text-ink leading-[22px] dark:text-ink-dark">
              {`${index + 1}. ${meaning}`}
            </Text>
          ))}
        </View>
      ))}
    </LookupSection>
  );
}

const MEANINGS_A_READING = 4;
