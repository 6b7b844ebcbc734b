/*
 * Shows up to three words of the day beside the blog, each with its meaning, a way to its
 * vocabulary page and a button to hear it. The list loads the words and owns the one speech state,
 * which it passes to its rows. Each row finds its own status there through a clip id.
 */
import { speechRequestForText } from '@wendle/common/speech-client';
import { router } from 'expo-router';
import { View } from 'react-native';
import { SideSection } from '@/components/shared/layout/web-columns';
import { GroupedList } from '@/components/shared/list/grouped-list';
import { Pressable } from '@/components/shared/press/pressable';
import { JapaneseWordText } from '@/components/shared/ruby/japanese-word-text';
import { AudioButton } from '@/components/shared/sound/audio-button';
import { type Speech, useSpeech } from '@/components/shared/sound/use-speech';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import type { DailyWord } from '@/lib/articles/daily-vocabulary';
import { readingLabel } from '@/lib/reading-label';
import { useDailyWords } from '../vocabulary/use-daily-words';

/**
 * As many as there are labels in kinds below; a further word would get an empty label.
 */
const SHOWN_WORDS = 3;

/** The kanji, the word and the expression of the day. */
export function DailyVocabularyList() {
  const { blog, dictionary } = useT().widePages;
  const { data: words = [] } = useDailyWords();
  const speech = useSpeech();
  // Also the case until the words have loaded, so the section has no placeholder.
  if (words.length === 0) return null;
  // Matched to the words by position alone, so this order must follow the one in which
  // useDailyWords gives them.
  const kinds = [dictionary.characterOfDay, dictionary.wordOfDay, dictionary.idiomOfDay];
  return (
    <SideSection title={blog.dailyVocabulary}>
      <GroupedList>
        {words.slice(0, SHOWN_WORDS).map((word, index) => (
          <DailyWordRow key={`${word.word}-${index}`} word={word} kind={kinds[index] ?? ''} speech={speech} />
        ))}
      </GroupedList>
    </SideSection>
  );
}

interface DailyWordRowProps {
  word: DailyWord;
  kind: string;
  speech: Speech;
}

/**
 * The audio button stands beside the pressable area, not in it, so playing a word doesn't open its
 * page. The area's label already speaks the word and its reading, which is why the text inside is
 * not accessible by itself.
 */
function DailyWordRow({ word: { word, reading, meaning, audioUrl }, kind, speech }: DailyWordRowProps) {
  const { daily } = useT().vocabulary.hub;
  // The prefix keeps these clips apart from clips of the same word elsewhere that use another id.
  const clipId = `blog-daily-${word}`;
  return (
    <View className="flex-row items-center gap-3 px-4 py-3">
      <Pressable
        role="button"
        aria-label={`${kind}: ${word} ${readingLabel(word, reading)}`.trim()}
        onPress={() => router.push({ pathname: '/vocabulary/[text]', params: { text: word } })}
        className="min-w-0 flex-1 active:opacity-70"
      >
        <JapaneseWordText
          text={word}
          reading={reading}
          accessible={false}
          className="font-bold text-[20px] text-ink leading-[28px] dark:text-ink-dark"
        />
        <Text numberOfLines={2} className="mt-0.5 text-[13px] text-muted leading-[18px] dark:text-muted-dark">
          {meaning}
        </Text>
      </Pressable>
      <AudioButton
        size="sm"
        label={daily.play(word)}
        status={speech.statusOf(clipId)}
        onPress={() => speech.toggle(clipId, speechRequestForText(word, reading), audioUrl)}
      />
    </View>
  );
}
