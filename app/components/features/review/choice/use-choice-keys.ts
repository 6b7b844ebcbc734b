import { useKeyCommands } from '@/components/shared/keyboard/key-commands';
import { useScreenFocused } from '@/components/shared/layout/use-screen-focused';
import type { Speech } from '@/components/shared/sound/use-speech';
import { useT } from '@/i18n';
import { wordClip } from '../audio/review-clips';
import type { RunningRound } from '../session/round-state';
import { isOptionOpen } from './option-state';

interface ChoiceKeys {
  round: RunningRound;
  speech: Pick<Speech, 'toggle'>;
  onAnswer: (optionId: string) => void;
  onNext: () => void;
}

const CODE_OF_A = 97;

/** Letters and numbers choose an answer, Return goes on, Space says the word. */
export function useChoiceKeys({ round, speech, onAnswer, onNext }: ChoiceKeys): void {
  const { keys } = useT().widePages;
  const { question } = round.session;
  const optionKeys = (keyOf: (index: number) => string) =>
    question.options.map(({ id }, index) => ({
      input: keyOf(index),
      title: keys.choose(index + 1),
      onPress: () => {
        if (isOptionOpen(id, round)) onAnswer(id);
      },
    }));
  useKeyCommands(
    [
      ...optionKeys((index) => String.fromCharCode(CODE_OF_A + index)),
      ...optionKeys((index) => String(index + 1)),
      {
        input: 'enter',
        title: keys.next,
        onPress: () => {
          if (round.resolution && !round.advancing) onNext();
        },
      },
      {
        input: 'space',
        title: keys.play,
        onPress: () => {
          const clip = wordClip(question);
          speech.toggle(clip.id, clip.request, clip.audioUrl);
        },
      },
    ],
    { enabled: useScreenFocused() },
  );
}
