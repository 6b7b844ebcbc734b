import type { ScrollViewProps } from 'react-native';
import { KeyboardAwareScrollView } from '@/components/shared/keyboard/keyboard-aware-scroll-view';
import { focusKeepingProps } from '@/platform/field-focus';
import { useLowWindow } from './use-stage-room';

/** Below the field stand what is wrong with the answer and the next kana. */
const FIELD_MARGIN = 96;
/** Where the word stands beside the field, and is higher. */
const LOW_FIELD_MARGIN = 32;

/** For a page on which somebody types: the field stays in sight with what is told of the answer. */
export const TypingScrollView = (props: ScrollViewProps) => (
  <KeyboardAwareScrollView
    followsInput
    focusedInputMargin={useLowWindow() ? LOW_FIELD_MARGIN : FIELD_MARGIN}
    showsVerticalScrollIndicator={false}
    {...focusKeepingProps}
    {...props}
  />
);
