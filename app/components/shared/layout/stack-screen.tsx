import { type ReactNode, type Ref, useMemo } from 'react';
import { ScrollView, View } from 'react-native';
import { useT } from '@/i18n';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { IconButton } from '../button/icon-button';
import { useKeyboardLeavesLess } from '../keyboard/use-keyboard-inset';
import { MixedText } from '../text/mixed-text';
import { Text } from '../text/text';
import { cn } from '../theme/cn';
import { goBack } from './go-back';
import {
  headerLeadingPadding,
  StackColumn,
  StackScreenLayoutProvider,
  type StackScreenWidth,
  stackScreenLayoutFor,
} from './stack-screen-layout';
import { useContainerWidth } from './use-container-width';
import { useWindowControlsInset } from './window-controls';

interface StackScreenProps {
  title: string;
  /** The part of the title that is Japanese. */
  japanese?: string;
  subtitle?: string;
  right?: ReactNode;
  /** In place of the title and the way back. */
  header?: ReactNode;
  children: ReactNode;
  /** False puts the content in a fixed box that fills the rest of the screen, without gutters. */
  scroll?: boolean;
  /** Below the content and outside its scroll view. */
  footer?: ReactNode;
  /** In place of the router's way back. */
  onBack?: () => void;
  scrollRef?: Ref<ScrollView>;
  width?: StackScreenWidth;
}

/** The frame of every screen above the tabs: a header with a way back, and a centred column. */
export function StackScreen({
  title,
  japanese,
  subtitle,
  right,
  header,
  children,
  scroll = true,
  footer,
  onBack = goBack,
  scrollRef,
  width = 'page',
}: StackScreenProps) {
  const { top, bottom } = useSafeAreaInsets();
  const hasRoom = !useKeyboardLeavesLess(HEADER_ROOM);
  const container = useContainerWidth();
  const layout = useMemo(() => stackScreenLayoutFor(container.width, width), [container.width, width]);
  return (
    <View
      className="flex-1 bg-app dark:bg-app-dark"
      style={{ paddingTop: top }}
      onLayout={container.onLayout}
    >
      <StackScreenLayoutProvider layout={layout}>
        {hasRoom &&
          (header ?? (
            <StackHeader
              title={title}
              japanese={japanese}
              subtitle={subtitle}
              right={right}
              gutter={layout.gutter}
              narrow={container.width < NARROW_WIDTH}
              onBack={onBack}
            />
          ))}
        {scroll ? (
          <ScrollView
            ref={scrollRef}
            showsVerticalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={{ paddingBottom: Math.max(bottom, 16) + 24 }}
          >
            <StackColumn className="pt-2">{children}</StackColumn>
          </ScrollView>
        ) : (
          <View className="flex-1">{children}</View>
        )}
        {footer}
      </StackScreenLayoutProvider>
    </View>
  );
}

/** On a phone held sideways a keyboard leaves less: all of it belongs to the field that one types into. */
const HEADER_ROOM = 240;

/** Below it long titles take smaller letters. */
const NARROW_WIDTH = 360;

function StackHeader({
  title,
  japanese,
  subtitle,
  right,
  gutter,
  narrow,
  onBack,
}: Pick<StackScreenProps, 'title' | 'japanese' | 'subtitle' | 'right'> & {
  gutter: number;
  narrow: boolean;
  onBack: () => void;
}) {
  const t = useT();
  const { leading } = useWindowControlsInset();
  return (
    <View
      className="flex-row items-center gap-3 pt-2 pb-3"
      style={{ paddingLeft: headerLeadingPadding(gutter, leading), paddingRight: gutter }}
    >
      <IconButton name="chevron-back" accessibilityLabel={t.common.back} onPress={onBack} />
      <View className="min-w-0 flex-1">
        <MixedText
          japanese={japanese}
          role="heading"
          numberOfLines={1}
          className={cn(
            'font-bold text-ink tracking-[-0.3px] dark:text-ink-dark',
            narrow ? 'text-[18px]' : 'text-[20px]',
          )}
        >
          {title}
        </MixedText>
        {subtitle ? (
          <Text numberOfLines={2} className="text-[12px] text-muted dark:text-muted-dark">
            {subtitle}
          </Text>
        ) : null}
      </View>
      {right}
    </View>
  );
}
