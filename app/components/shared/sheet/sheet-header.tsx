/*
 * Draws the top of a drawer: the title with an optional subtitle, whatever the owner puts on the
 * right, and a close button. `SheetHeader` puts the grabber and the close button together; both
 * are exported as well, so that a sheet without a title can lay them out itself. How the drawer
 * shows and the id of its title come from context, not from props, so these parts have to be
 * rendered inside the drawer that they belong to.
 */
import { type ReactNode, useContext } from 'react';
import { View } from 'react-native';
import { useT } from '@/i18n';
import { IconButton } from '../button/icon-button';
import { MixedText } from '../text/mixed-text';
import { isBottomSheet } from './drawer-presentation';
import { DrawerTitleIdContext, useDrawerPresentation } from './use-drawer-presentation';

interface SheetHeaderProps {
  title: string;
  subtitle?: string;
  /** The part of either that is Japanese. */
  japanese?: string;
  /** The most lines that the subtitle may take. */
  subtitleLines?: number;
  /** Shows a close button. */
  onClose?: () => void;
  /**
   * Names the close button; without it the name is made from the title. It has no effect unless
   * `onClose` is given.
   */
  closeLabel?: string;
  right?: ReactNode;
  /** In place of the header's outer spacing. */
  className?: string;
}

export function SheetHeader({
  title,
  subtitle,
  japanese,
  subtitleLines,
  onClose,
  closeLabel,
  right,
  className = 'px-5 pt-3',
}: SheetHeaderProps) {
  const t = useT();
  // Undefined outside a provider; the heading then carries no id that a drawer could be named
  // after.
  const titleId = useContext(DrawerTitleIdContext);
  return (
    <View className={className}>
      <SheetGrabber />
      <View className={`flex-row gap-3 pb-4 ${subtitle ? 'items-start' : 'items-center'}`}>
        <View className="min-w-0 flex-1">
          <MixedText
            japanese={japanese}
            role="heading"
            id={titleId}
            className="text-[20px] font-bold text-ink dark:text-ink-dark"
          >
            {title}
          </MixedText>
          {subtitle ? (
            <MixedText
              japanese={japanese}
              numberOfLines={subtitleLines}
              className="mt-1 text-[12px] leading-[20px] text-muted dark:text-muted-dark"
            >
              {subtitle}
            </MixedText>
          ) : null}
        </View>
        {right}
        {onClose && <SheetCloseButton label={closeLabel ?? t.shared.closeSheet(title)} onPress={onClose} />}
      </View>
    </View>
  );
}

export function SheetCloseButton({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <IconButton
      variant="surface"
      name="close"
      iconColor="muted"
      accessibilityLabel={label}
      onPress={onPress}
    />
  );
}

/** The bar at the top of a bottom sheet that says: drag me. */
export function SheetGrabber({ className = 'mb-4' }: { className?: string }) {
  // The presentation is "bottom" outside any drawer, so the grabber shows there too.
  if (!isBottomSheet(useDrawerPresentation())) return null;
  return (
    <View className={className}>
      <View className="h-1.5 w-10 self-center rounded-full bg-line dark:bg-line-dark" />
    </View>
  );
}
