import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { AppIcon, type AppIconName } from '@/components/shared/icon/app-icon';
import { ToneIcon } from '@/components/shared/icon/tone-icon';
import { GroupedList } from '@/components/shared/list/grouped-list';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import type { Tone } from '@/components/shared/theme/tone';
import { useT } from '@/i18n';

interface HeadingProps {
  title: string;
  icon: AppIconName;
  tone?: Tone;
  /** At the heading's end. */
  right?: ReactNode;
}

interface DetailSectionProps extends HeadingProps {
  /** The heading then opens and closes the body. */
  collapsible?: boolean;
  defaultOpen?: boolean;
  /** A list of rows in the place of a padded card. */
  flush?: boolean;
  children: ReactNode;
}

/** A heading behind a soft icon, smaller on a card of its own. */
export function IconSectionHeading({
  title,
  icon,
  tone,
  right,
  size = 'section',
}: HeadingProps & { size?: 'section' | 'card' }) {
  return (
    <View className="flex-row items-center gap-3">
      <ToneIcon icon={icon} tone={tone} />
      <Text
        role="heading"
        className={cn(
          'min-w-0 flex-1 font-bold text-ink dark:text-ink-dark',
          size === 'section' ? 'text-[18px] tracking-[-0.3px]' : 'text-[15px]',
        )}
      >
        {title}
      </Text>
      {right}
    </View>
  );
}

/** A titled part of a dictionary page. */
export function DetailSection({
  title,
  icon,
  tone,
  right,
  collapsible = false,
  defaultOpen = true,
  flush = false,
  children,
}: DetailSectionProps) {
  const { collapseSection, expandSection } = useT().vocabulary.detail;
  const [expanded, setExpanded] = useState(defaultOpen);
  const heading = (
    <IconSectionHeading
      title={title}
      icon={icon}
      tone={tone}
      right={
        <>
          {right}
          {collapsible && (
            <AppIcon name={expanded ? 'chevron-up' : 'chevron-down'} size={18} color="subtle" />
          )}
        </>
      }
    />
  );
  return (
    <View className="mt-7 gap-3">
      {collapsible ? (
        <Pressable
          role="button"
          aria-label={expanded ? collapseSection(title) : expandSection(title)}
          aria-expanded={expanded}
          hitSlop={6}
          onPress={() => setExpanded(!expanded)}
          className="active:opacity-70"
        >
          {heading}
        </Pressable>
      ) : (
        heading
      )}
      {expanded &&
        (flush ? (
          <GroupedList>{children}</GroupedList>
        ) : (
          <SurfaceCard className="p-4">{children}</SurfaceCard>
        ))}
    </View>
  );
}
