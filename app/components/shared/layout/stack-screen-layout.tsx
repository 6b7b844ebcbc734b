import { createContext, type ReactNode, useContext } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { spacing } from '../theme/theme-tokens';
import { CONTENT_WIDTH, columnGutter } from './content-column';
import { webContainerInset } from './web-layout';

export { headerLeadingPadding } from './content-column';

/** The centred column of a stack screen, in points. */
export interface StackScreenLayout {
  containerWidth: number;
  contentWidth: number;
  gutter: number;
  maxWidth: number;
}

export type StackScreenWidth = keyof typeof CONTENT_WIDTH;

const StackScreenLayoutContext = createContext<StackScreenLayout>({
  containerWidth: 0,
  contentWidth: 0,
  gutter: spacing.page,
  maxWidth: CONTENT_WIDTH.page,
});

export const useStackScreenLayout = (): StackScreenLayout => useContext(StackScreenLayoutContext);

export function stackScreenLayoutFor(containerWidth: number, width: StackScreenWidth): StackScreenLayout {
  const maxWidth = CONTENT_WIDTH[width];
  const gutter = width === 'web' ? webContainerInset(containerWidth) : columnGutter(containerWidth, maxWidth);
  return { containerWidth, contentWidth: Math.max(0, containerWidth - 2 * gutter), gutter, maxWidth };
}

/** For wide pages that build their own frame. */
export function StackScreenLayoutProvider({
  layout,
  children,
}: {
  layout: StackScreenLayout;
  children: ReactNode;
}) {
  return <StackScreenLayoutContext value={layout}>{children}</StackScreenLayoutContext>;
}

/** Aligns fixed content with the header of its stack screen. */
export function StackColumn({
  children,
  className,
  style,
}: {
  children?: ReactNode;
  className?: string;
  style?: StyleProp<ViewStyle>;
}) {
  const { gutter } = useStackScreenLayout();
  return (
    <View className={className} style={[{ paddingLeft: gutter, paddingRight: gutter }, style]}>
      {children}
    </View>
  );
}
