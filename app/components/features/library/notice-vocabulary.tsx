import { useQuery } from '@tanstack/react-query';
import type { AbilityBand, PrimaryLanguageCode } from '@wendle/common';
import type { RandomWord } from '@wendle/common/contract';
import { speechRequestForText } from '@wendle/common/speech-client';
import { useRouter } from 'expo-router';
import { View } from 'react-native';
import { SideSection } from '@/components/shared/layout/web-columns';
import { GroupedList } from '@/components/shared/list/grouped-list';
import { Pressable } from '@/components/shared/press/pressable';
import { AudioButton } from '@/components/shared/sound/audio-button';
import { type Speech, useSpeech } from '@/components/shared/sound/use-speech';
import { Skeleton, SkeletonGroup } from '@/components/shared/status/skeleton';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { mobileRpc } from '@/lib/mobile-rpc';
import { readingLabel } from '@/lib/reading-label';
import { useLearningLanguage } from '@/lib/use-learning-language';

const WORD_LIMIT = 10;
const FRESH_MS = 30 * 60_000;

/** A handful of words of the chosen level. */
export function NoticeVocabulary({ band }: { band: AbilityBand | 'all' }) {
  const { library } = useT().widePages;
  const { data: words, isError } = useNoticeVocabulary(band, useLearningLanguage());
  const speech = useSpeech();
  if (!words && isError) return null;
  if (!words) {
    return (
      <SideSection title={library.vocabularyToNotice}>
        <NoticeVocabularySkeleton />
      </SideSection>
    );
  }
  return (
    <SideSection
      title={library.vocabularyToNotice}
      right={
        words.length > 0 && (
          <Text className="text-[11px] text-subtle dark:text-subtle-dark">
            {library.wordCount(words.length)}
          </Text>
        )
      }
    >
      <GroupedList>
        {words.map((word) => (
          <NoticeWordRow key={word.id} word={word} speech={speech} />
        ))}
      </GroupedList>
    </SideSection>
  );
}

const useNoticeVocabulary = (band: AbilityBand | 'all', language: PrimaryLanguageCode) =>
  useQuery({
    queryKey: ['library-notice-vocabulary', band, language],
    queryFn: ({ signal }) =>
      mobileRpc.app.vocabulary.random(
        { limit: WORD_LIMIT, language, ...(band === 'all' ? {} : { abilityBand: band }) },
        { signal },
      ),
    staleTime: FRESH_MS,
  });

function NoticeWordRow({ word, speech }: { word: RandomWord; speech: Speech }) {
  const { id, written, reading, definitionEn, audioUrl } = word;
  const { push } = useRouter();
  const { daily } = useT().vocabulary.hub;
  const label = readingLabel(written, reading);
  const clipId = `notice-${id}`;
  return (
    <View className="flex-row items-center gap-2 pr-3">
      <Pressable
        role="button"
        aria-label={`${written} ${label}`.trim()}
        accessibilityHint={definitionEn}
        onPress={() => push({ pathname: '/vocabulary/[text]', params: { text: written } })}
        className="min-w-0 flex-1 py-2.5 pl-4 rounded-card -outline-offset-2 active:opacity-70"
      >
        <View className="flex-row flex-wrap items-baseline gap-x-2">
          <Text lang="ja" className="font-bold text-[16px] text-ink dark:text-ink-dark">
            {written}
          </Text>
          {label !== '' && (
            <Text lang="ja" className="text-[12px] text-brand-dark dark:text-brand-light">
              {label}
            </Text>
          )}
        </View>
        <Text numberOfLines={1} className="mt-0.5 text-[12px] text-muted dark:text-muted-dark">
          {definitionEn}
        </Text>
      </Pressable>
      <AudioButton
        size="sm"
        label={daily.play(written)}
        status={speech.statusOf(clipId)}
        onPress={() => speech.toggle(clipId, speechRequestForText(written, reading), audioUrl)}
      />
    </View>
  );
}

function NoticeVocabularySkeleton() {
  return (
    <SkeletonGroup>
      <GroupedList>
        {Array.from({ length: 4 }, (_, row) => (
          <View key={row} className="gap-2 px-4 py-3">
            <Skeleton width="50%" height={15} />
            <Skeleton width="70%" height={11} />
          </View>
        ))}
      </GroupedList>
    </SkeletonGroup>
  );
}
