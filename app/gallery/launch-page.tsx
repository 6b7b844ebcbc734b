/*
 * Draws the still logo in three sizes, then one row for each launch motion with its frame held at
 * eleven points of progress. Nothing runs here: each frame gets a shared value that stays where it
 * started, so pictures of the page can be compared.
 */
import { View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import type { LaunchMotion } from '@/components/navigation/launch/launch-motion';
import { LAUNCH_MOTIONS } from '@/components/navigation/launch/launch-motions';
import { LogoStill } from '@/components/navigation/launch/logo';
import { Specimen } from './specimen';

const SIZE = 112;
/**
 * Both ends are included, so a jump where the cycle starts again can be seen. The values are
 * written out because they are part of the test IDs: 3 * 0.1 would give 0.30000000000000004.
 */
const moments = [0, 0.1, 0.2, 0.3, 0.4, 0.5, 0.6, 0.7, 0.8, 0.9, 1];

/** Each launch motion, held at moments of its cycle. */
export function LaunchPage() {
  return (
    <>
      <Specimen name="LogoStill" className="flex-row gap-6">
        {[SIZE, 48, 24].map((size) => (
          <View key={size} testID={`still-${size}`}>
            <LogoStill size={size} />
          </View>
        ))}
      </Specimen>
      {Object.values(LAUNCH_MOTIONS).map((motion) => (
        <Specimen key={motion.id} name={motion.id} className="flex-row flex-wrap gap-6">
          {moments.map((moment) => (
            <View key={moment} testID={`${motion.id}-${moment}`}>
              <HeldFrame motion={motion} moment={moment} />
            </View>
          ))}
        </Specimen>
      ))}
    </>
  );
}

/**
 * A component of its own, so that the hook runs once for each frame and not inside the loop of the
 * page.
 */
function HeldFrame({ motion: { Frame }, moment }: { motion: LaunchMotion; moment: number }) {
  // The moment is just the initial value; a later change of the prop would not move the frame.
  const progress = useSharedValue(moment);
  return <Frame progress={progress} size={SIZE} />;
}
