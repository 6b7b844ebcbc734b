import { type Ref, useEffect, useState } from 'react';
import { View, type ViewProps } from 'react-native';
import { cn } from '../theme/cn';

/** So soon a press was meant for what stood in this place before: nobody has read anything yet. */
const LATE_PRESS_MS = 300;

interface LatePressGuardProps extends ViewProps {
  ref?: Ref<View>;
  /** Names what the buttons stand for. With another one they are new, though the view stays. */
  step?: string | null;
}

/** Around buttons that come where others were: deaf to touch and mouse at first, but not to the keyboard. */
export function LatePressGuard({ step = null, className, ...props }: LatePressGuardProps) {
  const [openStep, setOpenStep] = useState<string | null>();
  useEffect(() => {
    const timer = setTimeout(() => setOpenStep(step), LATE_PRESS_MS);
    return () => clearTimeout(timer);
  }, [step]);
  return (
    <View
      {...props}
      // Android would leave out a plain view, and move all within it, as soon as it takes presses.
      collapsable={false}
      className={cn(className, openStep !== step && 'pointer-events-none')}
    />
  );
}
