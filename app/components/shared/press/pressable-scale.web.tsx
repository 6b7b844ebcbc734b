import { useState } from 'react';
import { EASE_IN_OUT } from '@/platform/ease-curves';
import { EasedView } from '@/platform/eased-view';
import { PRESS_DIMMING, PRESS_IN_MS, PRESS_OUT_MS, PRESS_SHRINKING } from './press-motion';
import { Pressable } from './pressable';
import type { PressableScaleProps } from './pressable-scale';

const fillStyle = { flex: 1 };

/** The browser itself moves it: until a press it costs no more than any card. */
export function PressableScale({
  className,
  surfaceStyle,
  fill = false,
  children,
  onPressIn,
  onPressOut,
  ...rest
}: PressableScaleProps) {
  const [pressed, setPressed] = useState(false);
  return (
    <Pressable
      {...rest}
      // The focus ring follows the card's corners.
      className="rounded-card"
      style={fill && fillStyle}
      onPressIn={(event) => {
        setPressed(true);
        onPressIn?.(event);
      }}
      onPressOut={(event) => {
        setPressed(false);
        onPressOut?.(event);
      }}
    >
      <EasedView
        opacity={pressed ? 1 - PRESS_DIMMING : 1}
        scale={pressed ? 1 - PRESS_SHRINKING : 1}
        duration={pressed ? PRESS_IN_MS : PRESS_OUT_MS}
        curve={EASE_IN_OUT}
        className={className}
        style={[fill && fillStyle, surfaceStyle]}
      >
        {children}
      </EasedView>
    </Pressable>
  );
}
