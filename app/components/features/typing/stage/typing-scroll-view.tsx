import type { ScrollViewProps } from 'react-native';
import { KeyboardAwareScrollView } from '@/components/shared/keyboard/keyboard-aware-scroll-view';
import { useLowWindow } from './use-stage-room';

/** Below the field stand what is wrong with the answer and the next kana. */
const FIELD_MARGIN = 96;

/** For a page on which somebody types: the field stays in sight with what is told of the answer. */
export const TypingScrollView = (props: ScrollViewProps) => (
  <KeyboardAwareScrollView
    followsInput
    focusedInputMargin={useLowWindow() ? undefined : FIELD_MARGIN}
    showsVerticalScrollIndicator={false}
    {...props}
  />
);
