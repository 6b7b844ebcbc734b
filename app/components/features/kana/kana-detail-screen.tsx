import { useQuery } from '@tanstack/react-query';
import type { KanaEntry } from '@wendle/common';
import { router, useLocalSearchParams } from 'expo-router';
import { useLayoutEffect, useRef } from 'react';
import { type ScrollView, View } from 'react-native';
import { StackScreen } from '@/components/shared/layout/stack-screen';
import { AudioButton } from '@/components/shared/sound/audio-button';
import { type Speech, useSpeech } from '@/components/shared/sound/use-speech';
import { StateView } from '@/components/shared/status/state-view';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { mobileRpc } from '@/lib/mobile-rpc';
import { useLearningLanguageState } from '@/lib/use-learning-language';
import { StrokeSection } from '../strokes/stroke-section';
import { CardTitle } from './kana-card';
import { KanaChip } from './kana-chip';
import { KanaExampleList } from './kana-example-list';
import { KanaFactsCard } from './kana-facts-card';
import { KanaPagerNav, KanaRowCard } from './kana-neighbours';
import { KanaNotesCard } from './kana-notes-card';
import { KanaSimilarCard } from './kana-similar-card';
import { resolveKanaParam } from './resolve-kana-param';

export function KanaDetailScreen() {
  const { kana } = useLocalSearchParams<'/kana/[kana]'>();
  const entry = resolveKanaParam(kana);
  const { title, detail } = useT().kanaChart;
  if (entry) return <KanaDetail entry={entry} />;
  return (
    <StackScreen title={title}>
      <StateView
        icon="kana-chart"
        title={detail.notFoundTitle}
        detail={detail.notFoundDetail}
        actionLabel={title}
        onAction={() => router.replace('/kana')}
      />
    </StackScreen>
  );
}

const STALE_MS = 600_000;

/** Another kana takes the place of this one, so that the way back leads out of the kana. */
const openInPlace = (kana: string) => router.setParams({ kana });

function KanaDetail({ entry }: { entry: KanaEntry }) {
  const { title, detail } = useT().kanaChart;
  const { language, ready } = useLearningLanguageState();
  const { data, isPending, isError, refetch } = useQuery({
    queryKey: ['kana-detail', entry.kana, language],
    queryFn: ({ signal }) => mobileRpc.app.kana.detail({ kana: entry.kana, language }, { signal }),
    enabled: ready,
    staleTime: STALE_MS,
  });
  const speech = useSpeech();
  const scroller = useRef<ScrollView>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each kana is read from its top
  useLayoutEffect(() => scroller.current?.scrollTo({ y: 0, animated: false }), [entry.kana]);

  const cards = { entry, onOpenKana: openInPlace };
  return (
    <StackScreen title={title} subtitle={detail[entry.script]} scrollRef={scroller}>
      <View className="gap-6">
        <KanaHeading
          entry={entry}
          speech={speech}
          hasSound={data?.hasAudio ?? kanaHasSound(entry)}
          audioUrl={data?.audioUrl ?? null}
        />
        <View key={entry.kana} className="-mt-7">
          <StrokeSection text={entry.kana} />
        </View>
        <View className="gap-3">
          <CardTitle title={detail.examplesTitle} description={detail.examplesDescription} />
          <KanaExampleList
            examples={data?.examples ?? []}
            pending={isPending}
            failed={isError && data === undefined}
            onRetry={refetch}
            speech={speech}
          />
        </View>
        <KanaFactsCard {...cards} />
        <KanaNotesCard entry={entry} />
        <KanaSimilarCard {...cards} />
        <KanaRowCard {...cards} />
        <KanaPagerNav {...cards} />
      </View>
    </StackScreen>
  );
}

/** Small kana and the long mark are only heard within a word. */
const kanaHasSound = ({ group }: KanaEntry): boolean => group !== 'special';

const kanaSpeech = (kana: string) => ({ id: `kana:${kana}`, request: { kind: 'kana' as const, kana } });

interface KanaHeadingProps {
  entry: KanaEntry;
  speech: Speech;
  hasSound: boolean;
  audioUrl: string | null;
}

function KanaHeading({ entry, speech, hasSound, audioUrl }: KanaHeadingProps) {
  const { detail, pause } = useT().kanaChart;
  const { kana, script, group, romaji, counterpart } = entry;
  const { id, request } = kanaSpeech(kana);
  return (
    <View>
      <Text className="font-semibold text-[11px] text-brand-dark uppercase tracking-[1px] dark:text-brand-light">
        {`${detail[script]} · ${detail.groups[group]}`}
      </Text>
      <View className="flex-row items-center gap-4">
        <Text
          role="heading"
          lang="ja"
          className="font-bold text-[72px] text-ink leading-[96px] dark:text-ink-dark"
        >
          {kana}
        </Text>
        <Text className="min-w-0 flex-1 text-[30px] text-muted dark:text-muted-dark">{romaji}</Text>
        {hasSound && (
          <AudioButton
            label={detail.listen(kana)}
            playingLabel={pause}
            status={speech.statusOf(id)}
            onPress={() => speech.toggle(id, request, audioUrl)}
          />
        )}
      </View>
      {counterpart && (
        <View className="flex-row items-center gap-3">
          <Text className="text-[14px] text-muted dark:text-muted-dark">
            {script === 'hiragana' ? detail.counterpartKatakana : detail.counterpartHiragana}
          </Text>
          <KanaChip kana={counterpart} onPress={openInPlace} />
        </View>
      )}
    </View>
  );
}
