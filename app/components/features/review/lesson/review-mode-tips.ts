import type { AppIconName } from '@/components/shared/icon/app-icon';
import type { Tone } from '@/components/shared/theme/tone';
import type { Messages } from '@/i18n';
import type { AppReviewMode } from '../review-modes';

export interface ReviewModeTip {
  key: string;
  icon: AppIconName;
  tone: Tone;
  text: string;
}

/** How a way of practising works. */
export function reviewModeTips({ review, typing }: Messages, mode: AppReviewMode): ReviewModeTip[] {
  const { intro, modes } = review;
  switch (mode) {
    case 'order':
      return [
        { key: 'build', icon: 'reorder', tone: 'brand', text: modes.orderTipBuild },
        { key: 'retry', icon: 'undo', tone: 'info', text: modes.orderTipRetry },
        { key: 'fallback', icon: 'albums-outline', tone: 'accent', text: modes.orderTipFallback },
      ];
    case 'typing':
      return [
        { key: 'keyboard', icon: 'keyboard', tone: 'brand', text: typing.tipTypingKeyboard },
        { key: 'hints', icon: 'lightbulb-outline', tone: 'info', text: typing.tipTypingHints },
        { key: 'saved', icon: 'checkmark-circle-outline', tone: 'success', text: typing.tipTypingSaved },
      ];
    case 'dictation':
      return [
        { key: 'listen', icon: 'headphones', tone: 'brand', text: typing.tipDictationListen },
        { key: 'replay', icon: 'repeat', tone: 'info', text: typing.tipDictationReplay },
        { key: 'meaning', icon: 'eye-outline', tone: 'accent', text: typing.tipDictationMeaning },
      ];
    case 'choice':
      return [
        { key: 'choose', icon: 'target', tone: 'brand', text: intro.tipChoose },
        { key: 'retry', icon: 'undo', tone: 'info', text: intro.tipRetry },
        { key: 'easy', icon: 'star-solid', tone: 'accent', text: intro.tipEasy },
      ];
  }
}
