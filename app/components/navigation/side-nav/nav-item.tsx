import { View } from 'react-native';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { badgeText } from '../tab-bar/badge-text';
import { NavGlyph, type NavIcon } from './nav-glyph';

const GLYPH_SIZE = 22;

interface NavItemProps {
  icon: NavIcon;
  label: string;
  /** The narrow form: the icon above a small label. */
  rail: boolean;
  /** The rail's form for low windows. */
  low?: boolean;
  active?: boolean;
  badge?: number;
  accessibilityLabel?: string;
  role?: 'tab' | 'button';
  onPress: () => void;
}

export function NavItem({
  icon,
  label,
  rail,
  low = false,
  active = false,
  badge,
  accessibilityLabel = label,
  role = 'tab',
  onPress,
}: NavItemProps) {
  return (
    <Pressable
      role={role}
      aria-label={accessibilityLabel}
      aria-selected={role === 'tab' ? active : undefined}
      onPress={onPress}
      className={cn(
        'items-center rounded-control active:opacity-70',
        rail ? 'w-16 self-center' : 'h-12 flex-row gap-3 px-3',
        rail && (low ? 'py-1' : 'gap-1 py-2'),
        active && 'bg-brand-soft dark:bg-brand-soft-dark',
      )}
    >
      <NavGlyph icon={icon} color={active ? 'brandDark' : 'muted'} size={GLYPH_SIZE} />
      <Text
        numberOfLines={1}
        maxFontSizeMultiplier={1.2}
        className={cn(
          'font-semibold',
          rail ? 'text-[11px]' : 'flex-1 text-[16px]',
          active ? 'text-brand-dark dark:text-brand-light' : 'text-muted dark:text-muted-dark',
        )}
      >
        {label}
      </Text>
      {badge !== undefined && <NavBadge count={badge} className={cn(rail && 'absolute top-0 right-1')} />}
    </Pressable>
  );
}

function NavBadge({ count, className }: { count: number; className?: string }) {
  return (
    <View className={cn('min-w-5 items-center rounded-pill bg-brand px-1.5 py-0.5', className)}>
      <Text allowFontScaling={false} className="font-bold text-[11px] text-on-brand">
        {badgeText(count)}
      </Text>
    </View>
  );
}
