import type { TopicWord } from '@wendle/common/contract';
import { View } from 'react-native';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { GroupedList } from '@/components/shared/list/grouped-list';
import { Pressable } from '@/components/shared/press/pressable';
import { AudioButton } from '@/components/shared/sound/audio-button';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { readingLabel } from '@/lib/reading-label';
import { WordThumb } from '../../dictionary/word-thumb';
import { useSaveTopicWords } from '../study/saved-topic-words';
import type { TopicPictureQuestion } from './picture-quiz';
import type { QuizVoice } from './topic-picture-quiz-sheet';
import type { PictureQuiz } from './use-picture-quiz';

interface QuizResultsProps {
  quiz: PictureQuiz;
  slug: string;
  voice: QuizVoice;
  onOpenWord: (word: TopicWord) => void;
}

export function QuizResults({ quiz: { questions, answers }, slug, voice, onOpenWord }: QuizResultsProps) {
  const texts = useT().topicStudy.quiz;
  const { save, pending } = useSaveTopicWords(slug);
  const missed = questions.filter((_, index) => !answers[index]?.correct).map(({ word }) => word);
  return (
    <View className="gap-4">
      <View className="items-center rounded-card bg-brand-soft px-5 py-7 dark:bg-brand-soft-dark">
        <Text
          role="heading"
          className="text-center font-bold text-[24px] text-ink leading-[32px] dark:text-ink-dark"
        >
          {texts.score(questions.length - missed.length, questions.length)}
        </Text>
        {missed.length === 0 && (
          <Text className="mt-1.5 text-center text-[14px] text-muted dark:text-muted-dark">
            {texts.perfect}
          </Text>
        )}
      </View>
      {missed.length > 0 && (
        <>
          <Text role="heading" className="font-bold text-[16px] text-ink dark:text-ink-dark">
            {texts.missed}
          </Text>
          <GroupedList>
            {missed.map((word) => (
              <MissedWord key={word.text} word={word} voice={voice} onOpen={onOpenWord} />
            ))}
          </GroupedList>
          <ChunkyButton
            size="sm"
            variant="outline"
            icon="bookmark-outline"
            label={texts.saveMissed}
            loading={pending}
            onPress={() => save(missed.map(({ text }) => text))}
          />
        </>
      )}
    </View>
  );
}

interface MissedWordProps {
  word: TopicPictureQuestion['word'];
  voice: QuizVoice;
  onOpen: (word: TopicWord) => void;
}

function MissedWord({ word, voice, onOpen }: MissedWordProps) {
  const { topicStudy, vocabularyTopics } = useT();
  const { text, reading, meaning, image } = word;
  const label = readingLabel(text, reading);
  return (
    <View className="flex-row items-center gap-3 pr-4">
      <Pressable
        role="button"
        aria-label={vocabularyTopics.detail.openWord(`${text} ${label}`.trim())}
        accessibilityHint={meaning}
        onPress={() => onOpen(word)}
        className="min-w-0 flex-1 flex-row items-center gap-3 py-2.5 pl-4 rounded-card -outline-offset-2 active:opacity-70"
      >
        <WordThumb word={text} image={image} size={44} />
        <View className="min-w-0 flex-1">
          <Text lang="ja" className="font-bold text-[16px] text-ink leading-[24px] dark:text-ink-dark">
            {text}
            {label !== '' && (
              <Text lang="ja" className="font-normal text-[13px] text-brand dark:text-brand-light">
                {`  ${label}`}
              </Text>
            )}
          </Text>
          <Text numberOfLines={1} className="text-[13px] text-muted dark:text-muted-dark">
            {meaning}
          </Text>
        </View>
      </Pressable>
      <AudioButton
        size="sm"
        label={topicStudy.quiz.play(text)}
        status={voice.statusOf(word)}
        onPress={() => voice.say(word)}
      />
    </View>
  );
}
