import type { WordImage } from '@wendle/common/contract';
import { speechRequestForText } from '@wendle/common/speech-client';
import { router } from 'expo-router';
import { memo, useMemo } from 'react';
import { View } from 'react-native';
import { IconButton } from '@/components/shared/button/icon-button';
import { GroupedList } from '@/components/shared/list/grouped-list';
import { Pressable } from '@/components/shared/press/pressable';
import { AudioButton } from '@/components/shared/sound/audio-button';
import { type Speech, useSpeech } from '@/components/shared/sound/use-speech';
import { LoadFailed } from '@/components/shared/status/load-failed';
import { ListCardSkeleton } from '@/components/shared/status/skeleton-shapes';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import type { DailyWord } from '@/lib/articles/daily-vocabulary';
import { readingLabel } from '@/lib/reading-label';
import { useWordImages } from '../dictionary/word-images';
import { WordThumb } from '../dictionary/word-thumb';
import { useLearningState } from '../learning/learning-state';
import { useSavedWords } from '../learning/saved';
import { useDailyWords } from './use-daily-words';

/** The words of the day, to open, hear and save. */
export const DailyWords = memo(function DailyWords() {
  const texts = useT().vocabulary.hub.daily;
  const { data: words, isError, refetch } = useDailyWords();
  const pictures = useDailyPictures(words);
  const speech = useSpeech();
  return (
    <View className="mb-7">
      <View className="mb-3 flex-row items-center gap-3">
        <Text role="heading" className="min-w-0 flex-1 font-bold text-[18px] text-ink dark:text-ink-dark">
          {texts.title}
        </Text>
        <IconButton
          size="compact"
          name="refresh-outline"
          accessibilityLabel={texts.refresh}
          onPress={refetch}
        />
      </View>
      {words?.length ? (
        <GroupedList>
          {words.map((word, index) => (
            <DailyWordRow
              key={`${word.word}-${word.id ?? index}`}
              word={word}
              picture={pictures.get(word.word, word.reading)}
              speech={speech}
            />
          ))}
        </GroupedList>
      ) : words || isError ? (
        <LoadFailed compact texts={texts} onRetry={refetch} />
      ) : (
        <ListCardSkeleton rows={5} withIcon={false} label={texts.loading} />
      )}
    </View>
  );
});

export function useDailyPictures(words: readonly DailyWord[] = []) {
  const asked = useMemo(() => words.map(({ word, reading }) => ({ text: word, reading })), [words]);
  return useWordImages(asked);
}

export const openDailyWord = ({ word }: DailyWord): void =>
  router.push({ pathname: '/vocabulary/[text]', params: { text: word } });

/** The same word is the same clip wherever the day's words are shown. */
export const dailyClip = ({ word, reading, audioUrl }: DailyWord, { statusOf, toggle }: Speech) => ({
  status: statusOf(`daily-${word}`),
  onPress: () => void toggle(`daily-${word}`, speechRequestForText(word, reading), audioUrl),
});

interface DailyWordRowProps {
  word: DailyWord;
  picture?: WordImage;
  speech: Speech;
}

function DailyWordRow({ word: daily, picture, speech }: DailyWordRowProps) {
  const texts = useT().vocabulary.hub.daily;
  const { toggleWordBookmark } = useLearningState();
  const { id, word, reading, meaning, audioUrl } = daily;
  const isSaved = useSavedWords().has(word);
  const label = readingLabel(word, reading);
  const save = () => {
    const details = { reading, definitionEn: meaning, audioUrl, sourceVocabularyId: id };
    toggleWordBookmark(word, details, isSaved);
  };
  return (
    <View className="min-h-[64px] flex-row items-center gap-2 pr-3">
      <Pressable
        role="button"
        aria-label={texts.open(`${word} ${label}`.trim())}
        accessibilityHint={meaning}
        onPress={() => openDailyWord(daily)}
        className="min-w-0 flex-1 flex-row items-center gap-3 py-2.5 pl-4 rounded-card -outline-offset-2 active:opacity-70"
      >
        {picture && <WordThumb word={word} image={picture} size={44} />}
        <View className="min-w-0 flex-1">
          <Text numberOfLines={1} className="leading-[25px]">
            <Text lang="ja" className="font-bold text-[17px] text-ink dark:text-ink-dark">
              {word}
            </Text>
            {label !== '' && (
              <Text lang="ja" className="text-[13px] text-brand dark:text-brand-light">{`  ${label}`}</Text>
            )}
          </Text>
          <Text numberOfLines={1} className="text-[13px] text-muted leading-[19px] dark:text-muted-dark">
            {meaning}
          </Text>
        </View>
      </Pressable>
      <AudioButton size="sm" label={texts.play(word)} {...dailyClip(daily, speech)} />
      <IconButton
        size="compact"
        name={isSaved ? 'bookmark' : 'bookmark-outline'}
        active={isSaved}
        accessibilityLabel={isSaved ? texts.unsave(word) : texts.save(word)}
        onPress={save}
      />
    </View>
  );
}
