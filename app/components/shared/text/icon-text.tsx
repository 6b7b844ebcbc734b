/*
 * Sets a small icon and a short text in one row, both in the subtle colour.
 */
import { View } from 'react-native';
import { AppIcon, type AppIconName } from '../icon/app-icon';
import { cn } from '../theme/cn';
import { Text } from './text';

/**
 * Icon, gap and text size belong together. The icon doesn't follow the system's font size, while
 * the text may grow up to 1.25 times, so larger text can outgrow it.
 */
const sizes = {
  sm: { icon: 12, row: 'gap-1', text: 'text-[11px]' },
  md: { icon: 15, row: 'gap-1.5', text: 'text-[13px] leading-[18px]' },
};

interface IconTextProps {
  icon: AppIconName;
  text: string;
  size?: keyof typeof sizes;
}

/** A small fact, such as a date or a count. */
export function IconText({ icon, text, size = 'sm' }: IconTextProps) {
  const classes = sizes[size];
  return (
    <View className={cn('flex-row items-center', classes.row)}>
      <AppIcon name={icon} size={classes.icon} color="subtle" />
      <Text maxFontSizeMultiplier={1.25} className={cn('text-subtle dark:text-subtle-dark', classes.text)}>
        {text}
      </Text>
    </View>
  );
}
