import { useEffect, useState } from 'react';
import { View, type ViewProps } from 'react-native';
import { cn } from '../theme/cn';

/** So soon a press was still meant for what stood in this place before. */
const LATE_PRESS_MS = 500;

/** Around buttons that come where others were: deaf to touch and mouse at first, but not to the keyboard. */
export function LatePressGuard({ className, ...props }: ViewProps) {
  const [takesPresses, setTakesPresses] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setTakesPresses(true), LATE_PRESS_MS);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View
      {...props}
      // Android would leave out a plain view, and move all within it, as soon as it takes presses.
      collapsable={false}
      className={cn(className, !takesPresses && 'pointer-events-none')}
    />
  );
}
