/*
 * Shows the words for one kana as a grouped list, once loading, failure and an empty answer have
 * been ruled out in that order. A row has two separate press targets: one opens the word's
 * dictionary page, the other plays its sound. The rows share the one speech object handed down by
 * the parent, and a row finds its own playback in it through an id built from word and reading.
 */
import type { KanaExample } from '@wendle/common/contract';
import { speechRequestForText } from '@wendle/common/speech-client';
import { router } from 'expo-router';
import { View } from 'react-native';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { GroupedList } from '@/components/shared/list/grouped-list';
import { Pressable } from '@/components/shared/press/pressable';
import { AudioButton } from '@/components/shared/sound/audio-button';
import type { Speech } from '@/components/shared/sound/use-speech';
import { Badge } from '@/components/shared/status/badge';
import { ListCardSkeleton } from '@/components/shared/status/skeleton-shapes';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { jlptLabel } from '@/lib/articles/jlpt-label';
import { readingLabel } from '@/lib/reading-label';
import { wordParams } from '../dictionary/word-params';

interface KanaExampleListProps {
  examples: readonly KanaExample[];
  pending: boolean;
  failed: boolean;
  onRetry: () => void;
  speech: Speech;
}

/** Words that are spelled with a kana. */
export function KanaExampleList({ examples, pending, failed, onRetry, speech }: KanaExampleListProps) {
  const { detail } = useT().kanaChart;
  // Pending is tested first, so the skeleton also shows when failed is true at the same time, for
  // example while a retry is running and the old failure is still set.
  if (pending) return <ListCardSkeleton rows={3} withIcon={false} label={detail.examplesLoading} />;
  if (failed) {
    return (
      <GroupedList>
        <Pressable
          role="button"
          onPress={onRetry}
          className="flex-row items-center gap-3 p-4 active:opacity-70"
        >
          <AppIcon name="refresh-outline" size={18} color="brand" />
          <Text className="min-w-0 flex-1 text-[14px] text-ink dark:text-ink-dark">
            {detail.examplesFailed}
          </Text>
        </Pressable>
      </GroupedList>
    );
  }
  // Neither pending nor failed holds here, so the empty text cannot stand in for a list that is
  // still loading or did not arrive.
  if (examples.length === 0) {
    return <Text className="text-[14px] text-muted dark:text-muted-dark">{detail.examplesEmpty}</Text>;
  }
  // Word and reading together form the key, so one spelling with two readings gives two rows. The
  // pair has to be unique within examples.
  return (
    <GroupedList>
      {examples.map((example) => (
        <ExampleRow key={`${example.word}-${example.reading}`} example={example} speech={speech} />
      ))}
    </GroupedList>
  );
}

/**
 * The word 花 with the reading はな gives "kana-word:花:はな". The reading is part of the id so that two
 * readings of one spelling do not share a playback state.
 */
const exampleSpeechId = ({ word, reading }: KanaExample): string => `kana-word:${word}:${reading}`;

interface ExampleRowProps {
  example: KanaExample;
  speech: Speech;
}

function ExampleRow({ example, speech }: ExampleRowProps) {
  const { detail, playWord, pause } = useT().kanaChart;
  const { word, reading, meaning, jlptLevel, vocabularyId, audioUrl } = example;
  // An empty label means there is no reading to add, and the row then shows the word alone.
  const label = readingLabel(word, reading);
  // The same id goes to statusOf and toggle. If the two differed, the button would show the state
  // of another clip than the one it starts.
  const clip = exampleSpeechId(example);
  // The audio button sits beside the Pressable and not inside it, so playing a word does not also
  // open its page. Either a vocabularyId or an audioUrl is enough to show it; without an audioUrl,
  // toggle still gets the request made from word and reading.
  return (
    <View className="flex-row items-center pr-3">
      <Pressable
        role="button"
        aria-label={detail.openWord(word)}
        onPress={() => router.push({ pathname: '/vocabulary/[text]', params: wordParams(word, reading) })}
        className="min-w-0 flex-1 px-4 py-3 rounded-card -outline-offset-2 active:opacity-70"
      >
        <View className="flex-row flex-wrap items-center gap-x-2">
          <Text lang="ja" className="font-bold text-[17px] text-ink leading-[25px] dark:text-ink-dark">
            {word}
          </Text>
          {label !== '' && (
            <Text lang="ja" className="text-[13px] text-brand-dark dark:text-brand-light">
              {label}
            </Text>
          )}
          {jlptLevel && <Badge size="xs" tone="brand" label={jlptLabel(jlptLevel)} />}
        </View>
        {meaning && (
          <Text numberOfLines={1} className="text-[13px] text-muted leading-[20px] dark:text-muted-dark">
            {meaning}
          </Text>
        )}
      </Pressable>
      {(vocabularyId || audioUrl) && (
        <AudioButton
          size="sm"
          variant="plain"
          label={playWord(word)}
          playingLabel={pause}
          status={speech.statusOf(clip)}
          onPress={() => speech.toggle(clip, speechRequestForText(word, reading), audioUrl)}
        />
      )}
    </View>
  );
}
