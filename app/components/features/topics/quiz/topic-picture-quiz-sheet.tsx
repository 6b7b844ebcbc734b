import type { TopicDetail, TopicWord } from '@wendle/common/contract';
import { speechRequestForText } from '@wendle/common/speech-client';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { LatePressGuard } from '@/components/shared/press/late-press-guard';
import { Sheet } from '@/components/shared/sheet/sheet';
import type { AudioStatus } from '@/components/shared/sound/audio-status-icon';
import { useSpeech } from '@/components/shared/sound/use-speech';
import { useT } from '@/i18n';
import { useWindowSize } from '@/platform/safe-area';
import { openWordPage } from '../open-topic';
import { QuizQuestion, quizLayoutFor } from './quiz-question';
import { QuizResults } from './quiz-results';
import { usePictureQuiz } from './use-picture-quiz';

/** Says the words of a quiz. */
export interface QuizVoice {
  say: (word: TopicWord) => void;
  statusOf: (word: TopicWord) => AudioStatus;
}

interface TopicPictureQuizSheetProps {
  detail: Pick<TopicDetail, 'slug' | 'nameJa' | 'words'>;
  visible: boolean;
  onClose: () => void;
}

/** Every opening is a new quiz. */
export const TopicPictureQuizSheet = ({ visible, ...quiz }: TopicPictureQuizSheetProps) =>
  visible ? <QuizSheet {...quiz} /> : null;

function QuizSheet({ detail, onClose }: Omit<TopicPictureQuizSheetProps, 'visible'>) {
  const texts = useT().topicStudy.quiz;
  const isTall = quizLayoutFor(useWindowSize().height) === 'tall';
  const quiz = usePictureQuiz(detail.words);
  const speech = useSpeech();
  const clipOf = ({ text }: TopicWord) => `topic-quiz:${detail.slug}:${text}`;
  const voice: QuizVoice = {
    say: (word) => speech.toggle(clipOf(word), speechRequestForText(word.text, word.reading), word.audioUrl),
    statusOf: (word) => speech.statusOf(clipOf(word)),
  };
  const { question, answer, index, questions } = quiz;
  const isLast = index === questions.length - 1;
  return (
    <Sheet
      visible
      fills
      closeButton
      share={0.92}
      title={`${texts.title} · ${detail.nameJa}`}
      japanese={detail.nameJa}
      subtitle={isTall ? texts.notRecorded : undefined}
      className="grow"
      contentContainerStyle={{ flexGrow: 1 }}
      onClose={onClose}
      footer={({ close }) =>
        question ? (
          <ChunkyButton label={isLast ? texts.results : texts.next} disabled={!answer} onPress={quiz.next} />
        ) : (
          <LatePressGuard className="flex-row gap-3">
            <ChunkyButton variant="outline" label={texts.close} onPress={close} className="flex-1" />
            <ChunkyButton icon="repeat" label={texts.again} onPress={quiz.again} className="flex-1" />
          </LatePressGuard>
        )
      }
    >
      {({ close }) =>
        question ? (
          <QuizQuestion quiz={quiz} question={question} voice={voice} />
        ) : (
          <QuizResults
            quiz={quiz}
            slug={detail.slug}
            voice={voice}
            onOpenWord={(word) => close().then(() => openWordPage(word))}
          />
        )
      }
    </Sheet>
  );
}
