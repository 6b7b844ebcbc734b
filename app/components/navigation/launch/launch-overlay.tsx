import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { getThemeColors } from '@/components/shared/theme/theme';
import { getMessages } from '@/i18n';
import { useColorScheme } from '@/platform/appearance';
import { useReducedMotion } from '@/platform/reduced-motion';
import { hideSplash } from '@/platform/splash';
import { launchGate } from '@/state/launch-gate';
import { LaunchCover, useCoverMotion } from './launch-cover';
import { createLaunchSequence } from './launch-sequence';
import { PAGE_TURN_TIMES } from './motion-poses';

/** Covers the app while it starts. Drawn once a run, above everything else. */
export function LaunchOverlay() {
  const [visible, setVisible] = useState(() => !launchGate.isFinished());
  return visible ? <LaunchOverlayBody onDone={() => setVisible(false)} /> : null;
}

export function LaunchOverlayBody({ onDone }: { onDone: () => void }) {
  const backgroundColor = getThemeColors(useColorScheme()).app;
  const still = useReducedMotion();
  const motion = useCoverMotion();
  const [covering, setCovering] = useState(true);
  const [sequence] = useState(() => {
    const fadeOut: typeof motion.fadeOut = (durationMs, onEnd) => {
      setCovering(false);
      motion.fadeOut(durationMs, onEnd);
    };
    return createLaunchSequence(PAGE_TURN_TIMES, { ...motion, fadeOut }, onDone);
  });

  useEffect(() => {
    if (still) sequence.rest();
  }, [still, sequence]);
  useEffect(() => sequence.stop, [sequence]);

  return (
    <LaunchCover
      motion={motion}
      still={still}
      accessible
      role="progressbar"
      aria-label={getMessages().common.loading}
      onLayout={() => {
        hideSplash();
        sequence.begin();
      }}
      style={[
        StyleSheet.absoluteFill,
        {
          alignItems: 'center',
          justifyContent: 'center',
          backgroundColor,
          pointerEvents: covering ? 'auto' : 'none',
        },
      ]}
    />
  );
}
