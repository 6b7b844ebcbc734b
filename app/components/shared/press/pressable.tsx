import { type ComponentProps, useRef } from 'react';
import { type GestureResponderEvent, Pressable as ToolkitPressable } from 'react-native';
import { choiceProps } from '@/platform/choice-props';
import { isPressSuppressed, pressGuardNow } from './press-guard';

export type PressableProps = ComponentProps<typeof ToolkitPressable>;

type PressHandler = (event: GestureResponderEvent) => void;

/** The toolkit's pressable, deaf to presses that were really drags. */
export function Pressable({ onPressIn, onPress, onLongPress, ...rest }: PressableProps) {
  const pressedInAt = useRef<number | undefined>(undefined);

  const guarded = (handler: PressHandler | null | undefined): PressHandler | undefined => {
    if (!handler) return undefined;
    return (event) => {
      if (!isPressSuppressed(pressedInAt.current)) handler(event);
    };
  };

  return (
    <ToolkitPressable
      {...rest}
      {...choiceProps(rest)}
      onPressIn={(event) => {
        pressedInAt.current = pressGuardNow();
        onPressIn?.(event);
      }}
      onPress={guarded(onPress)}
      onLongPress={guarded(onLongPress)}
    />
  );
}
