import type { ReactNode, Ref } from 'react';
import { Platform, ScrollView } from 'react-native';
import { pageKeyboardScrollProps } from '@/components/shared/keyboard/keyboard-aware-scroll-view';
import { StackScreen } from '@/components/shared/layout/stack-screen';
import { useSafeAreaInsets } from '@/platform/safe-area';

interface ToolPageProps {
  title: string;
  subtitle: string;
  right?: ReactNode;
  scrollRef?: Ref<ScrollView>;
  children: ReactNode;
}

/** The page of a tool: a header over columns that scroll together. */
export function ToolPage({ scrollRef, children, ...header }: ToolPageProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <StackScreen {...header} width="wide" scroll={false}>
      <ScrollView
        ref={scrollRef}
        {...pageKeyboardScrollProps}
        // In a browser every scroll would count as a drag.
        keyboardDismissMode={Platform.OS === 'web' ? 'none' : 'interactive'}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: Math.max(bottom, 16) + 24 }}
      >
        {children}
      </ScrollView>
    </StackScreen>
  );
}
