import type { ReactNode, Ref } from 'react';
import type { ScrollView } from 'react-native';
import { KeyboardAwareScrollView } from '@/components/shared/keyboard/keyboard-aware-scroll-view';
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
      <KeyboardAwareScrollView
        ref={scrollRef}
        // A browser that holds on to what is in view would stop on the way up to a new result above it.
        className="web:[overflow-anchor:none]"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: Math.max(bottom, 16) + 24 }}
      >
        {children}
      </KeyboardAwareScrollView>
    </StackScreen>
  );
}
