import type { RefObject } from 'react';
import { type ScrollView, TextInput, type View } from 'react-native';

/** A scroll view and, where the system needs it, the view that holds its content. */
export interface ScrollHost {
  view: RefObject<ScrollView | null>;
  content: RefObject<View | null>;
}

/** Tells where the app's focused text input lies in a scroll view's content, if there is one. */
export function measureFocusedInput(
  { content }: ScrollHost,
  onMeasured: (place: { inputY: number; inputHeight: number }) => void,
): void {
  if (!content.current) return;
  TextInput.State.currentlyFocusedInput()?.measureLayout(
    content.current,
    (_x, inputY, _width, inputHeight) => onMeasured({ inputY, inputHeight }),
    () => {},
  );
}
