/*
 * Draws a small picture from plain views and two icons, with no image file. Everything is placed
 * absolutely in a box of fixed size, so the parts keep their places only as long as the sizes and
 * offsets are changed together.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { cn } from '@/components/shared/theme/cn';

/** A sprout in the sun and a worm that has something to say. */
export function LearningPathIllustration() {
  // Hidden from assistive technology, as it is decoration only. The speech bubble lies outside the
  // clipped tile on purpose: the tile starts 22 across and 14 down, the bubble at 5 and 1, so it
  // overlaps the corner without being cut.
  return (
    <View aria-hidden className="mt-1 h-[112px] w-[136px] self-center">
      <View className="absolute bottom-1.5 left-[22px] size-[92px] overflow-hidden rounded-control bg-elevated dark:bg-elevated-dark">
        <View className="absolute top-[30px] left-[27px]">
          <AppIcon name="sunny" size={34} color="warning" />
        </View>
        <Plant className="top-[53px] left-[47px] h-[34px] w-1" style={turned(8)} />
        <Plant className="top-16 left-[30px] h-[13px] w-[22px]" style={[leaf, turned(-28)]} />
        <Plant className="top-[71px] left-[49px] h-3 w-[21px]" style={[leaf, turned(24)]} />
        <View
          className="absolute right-[-4px] bottom-2 h-[22px] w-[46px] rounded-control bg-brand dark:bg-brand-mode-dark"
          style={turned(-6)}
        >
          <View className="absolute top-[5px] right-3 size-1 rounded-[3px] bg-ink dark:bg-ink-dark" />
          <View className="absolute top-[5px] right-5 size-1 rounded-[3px] bg-ink dark:bg-ink-dark" />
        </View>
        <View className="absolute top-5 right-[7px] h-2 w-[29px] rounded-[4px] bg-brand-soft dark:bg-brand-soft-dark" />
        <View className="absolute top-[33px] right-3 h-2 w-[18px] rounded-[4px] bg-brand-soft dark:bg-brand-soft-dark" />
      </View>
      <View className="absolute top-px left-[5px] size-[52px] items-center justify-center rounded-pill border border-line bg-elevated dark:border-line-dark dark:bg-elevated-dark">
        <AppIcon name="chatbubble-ellipses" size={18} color="brand" />
      </View>
    </View>
  );
}

/**
 * Stem and leaves share the colour, and the caller gives place, size and turn.
 */
function Plant({ className, style }: { className: string; style: StyleProp<ViewStyle> }) {
  return <View className={cn('absolute bg-success dark:bg-success-mode-dark', className)} style={style} />;
}

/**
 * Two opposite corners are round and the other two stay sharp, which makes a rectangle look like a
 * leaf.
 */
const leaf: ViewStyle = { borderTopRightRadius: 18, borderBottomLeftRadius: 18 };

/**
 * Positive degrees turn clockwise: 24 tips one leaf down to the right, and -28 turns the other the
 * opposite way.
 */
const turned = (degrees: number): ViewStyle => ({ transform: [{ rotate: `${degrees}deg` }] });
