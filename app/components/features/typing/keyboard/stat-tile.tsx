/*
 * Draws a value above its smaller label in a bordered tile, with a filled variant for emphasis.
 */
import { View } from 'react-native';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { MONO } from '../target/mono';

interface StatTileProps {
  label: string;
  /**
   * Shown as it is, so rounding and units are up to the caller.
   */
  value: string;
  /**
   * Fills the tile with the ink colour, hides its border and switches both texts to the colour
   * meant for ink.
   */
  emphasis?: boolean;
}

/** One figure over what it counts. */
export const StatTile = ({ label, value, emphasis = false }: StatTileProps) => (
  <View
    className={cn(
      'min-w-16 items-center rounded-[14px] border px-3 py-2',
      emphasis
        ? 'border-transparent bg-ink dark:bg-ink-dark'
        : 'border-line bg-elevated dark:border-line-dark dark:bg-elevated-dark',
    )}
  >
    <Text
      className={cn(
        'font-semibold text-[18px] leading-[24px]',
        emphasis ? 'text-on-ink dark:text-on-ink-dark' : 'text-ink dark:text-ink-dark',
      )}
      style={MONO}
    >
      {value}
    </Text>
    <Text
      className={cn(
        'text-[10px]',
        emphasis ? 'text-on-ink opacity-70 dark:text-on-ink-dark' : 'text-muted dark:text-muted-dark',
      )}
    >
      {label}
    </Text>
  </View>
);
