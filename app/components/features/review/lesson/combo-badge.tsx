import type { Ref } from 'react';
import { View } from 'react-native';
import Animated, { FadeOut, ZoomIn } from 'react-native-reanimated';
import { Badge } from '@/components/shared/status/badge';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';
import { useLowWindow } from '../../typing/stage/use-stage-room';
import { COMBO_MIN } from '../review-rules';

const popsIn = ZoomIn.springify().damping(10);
const fadesOut = FadeOut.duration(160);

/** Celebrates right answers in a row. It keeps its place while there are none, and lies over the page where that is low. */
export function ComboBadge({ ref, streak, animate }: { ref?: Ref<View>; streak: number; animate: boolean }) {
  const { combo } = useT().answerFeedback;
  return (
    <View
      // There is something to see only then.
      ref={streak >= COMBO_MIN ? ref : undefined}
      className={cn('items-center justify-center', useLowWindow() ? 'z-10 h-3' : 'mt-2 h-7')}
    >
      {streak >= COMBO_MIN && (
        <Animated.View key={streak} entering={animate ? popsIn : undefined} exiting={fadesOut}>
          <Badge icon="flame" tone="brand" size="md" label={combo(streak)} />
        </Animated.View>
      )}
    </View>
  );
}
