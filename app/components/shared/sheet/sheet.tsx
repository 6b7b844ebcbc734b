import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useT } from '@/i18n';
import { useWindowSize } from '@/platform/safe-area';
import { KeyboardAwareScrollView } from '../keyboard/keyboard-aware-scroll-view';
import { cn } from '../theme/cn';
import { isBottomSheet } from './drawer-presentation';
import { SheetCloseButton, SheetGrabber, SheetHeader } from './sheet-header';
import {
  type DrawerContent,
  type DrawerControls,
  SwipeDismissDrawer,
  type SwipeDismissDrawerProps,
} from './swipe-dismiss-drawer';
import { useDrawerPresentation, useSheetBottomInset } from './use-drawer-presentation';
import { useHeadRoom } from './use-head-room';

interface SheetProps extends Omit<SwipeDismissDrawerProps, 'accessibilityLabel' | 'className' | 'height'> {
  /** Without one the content brings a heading of its own, under the id of `DrawerTitleIdContext`. */
  title?: string;
  subtitle?: string;
  /** The part of either that is Japanese. */
  japanese?: string;
  subtitleLines?: number;
  /** Beside the title. */
  right?: ReactNode;
  /** Shows a button beside the title that closes. */
  closeButton?: boolean;
  /** Names what closes the sheet. */
  closeLabel?: string;
  /** Names the backdrop otherwise than the button. */
  backdropLabel?: string;
  /** The most of the window's height that it takes; `maxHeight` can make it less. */
  share?: number;
  /** As high as it may be, however little it holds. */
  fills?: boolean;
  /** Stays in sight below what scrolls. */
  footer?: DrawerContent;
  /** Of the content, which already has its margins at the sides. */
  className?: string;
  /** Changes the space below the content. */
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** A drawer with a title above content that scrolls. What asks, sets or explains something needs no more. */
export function Sheet({
  closeButton = false,
  closeLabel,
  backdropLabel = closeLabel,
  share = 0.86,
  maxHeight = Number.POSITIVE_INFINITY,
  fills = false,
  footer,
  className,
  contentContainerStyle,
  children,
  title,
  subtitle,
  japanese,
  subtitleLines,
  right,
  ...drawer
}: SheetProps) {
  const heading = { title, subtitle, japanese, subtitleLines, right };
  const window = useWindowSize();
  const limit = Math.min(maxHeight, share * window.height);
  return (
    <SwipeDismissDrawer
      {...drawer}
      {...(fills ? { height: limit } : { maxHeight: limit })}
      accessibilityLabel={backdropLabel}
    >
      {(controls) => (
        <>
          <SheetTop closeButton={closeButton} closeLabel={closeLabel} close={controls.close} {...heading} />
          <SheetBody
            fills={fills}
            footer={typeof footer === 'function' ? footer(controls) : footer}
            style={contentContainerStyle}
          >
            <View className={cn('px-5', className)}>
              {typeof children === 'function' ? children(controls) : children}
            </View>
          </SheetBody>
        </>
      )}
    </SwipeDismissDrawer>
  );
}

type SheetTopProps = Pick<
  SheetProps,
  'title' | 'subtitle' | 'japanese' | 'subtitleLines' | 'right' | 'closeButton' | 'closeLabel'
> &
  Pick<DrawerControls, 'close'>;

/** A card has no grabber that would say how to close it: it always shows the button. */
function SheetTop({ title, closeButton, closeLabel, close, ...header }: SheetTopProps) {
  const { common } = useT();
  const isCard = !isBottomSheet(useDrawerPresentation());
  const onClose = closeButton || isCard ? close : undefined;
  if (!useHeadRoom(true)) return <View className="pt-3" />;
  if (title !== undefined)
    return <SheetHeader {...header} title={title} closeLabel={closeLabel} onClose={onClose} />;
  return (
    <View className="px-5 pt-3">
      <SheetGrabber />
      {isCard && (
        <View className="items-end">
          <SheetCloseButton label={closeLabel ?? common.close} onPress={close} />
        </View>
      )}
    </View>
  );
}

interface SheetBodyProps extends Pick<SheetProps, 'fills'> {
  footer?: ReactNode;
  style?: SheetProps['contentContainerStyle'];
  /** Told in points, for content that draws only what is seen. */
  onScrolled?: (offset: number) => void;
  children: ReactNode;
}

/** What scrolls below a sheet's header, and its footer. */
export function SheetBody({ fills, footer, style, onScrolled, children }: SheetBodyProps) {
  const bottomInset = useSheetBottomInset();
  return (
    <>
      <KeyboardAwareScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        className={fills ? 'flex-1' : 'shrink grow-0'}
        contentContainerStyle={[{ paddingBottom: footer ? 24 : bottomInset + 16 }, style]}
        onScroll={onScrolled && (({ nativeEvent }) => onScrolled(nativeEvent.contentOffset.y))}
      >
        {children}
      </KeyboardAwareScrollView>
      {footer && (
        <View
          className="border-line border-t px-5 pt-3 dark:border-line-dark"
          style={{ paddingBottom: Math.max(bottomInset, 12) }}
        >
          {footer}
        </View>
      )}
    </>
  );
}
