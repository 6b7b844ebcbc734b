/*
 * Draws the page that stands in for content that can't be shown, centred within the safe area. It
 * has two faces, one for a real failure and one for code that couldn't be reached, and both lead
 * to the same retry. Below either of them a way home appears if the caller offers one and the
 * later code has arrived.
 */
import { View } from 'react-native';
import { Pressable } from '@/components/shared/press/pressable';
import { StateView } from '@/components/shared/status/state-view';
import { Text } from '@/components/shared/text/text';
import type { Messages } from '@/i18n';
import { useT } from '@/i18n';
import { isLaterCodeHere } from '@/platform/later-code';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { unreachableTexts } from './unreachable-texts';

interface ErrorFallbackProps {
  onRetry: () => void;
  onHome?: () => void;
  /** For places above the language provider. */
  messages?: Messages;
  /** Nothing has failed but the connection, over which the app's own code was to come. */
  unreachable?: boolean;
}

export function ErrorFallback({ onRetry, onHome, messages, unreachable = false }: ErrorFallbackProps) {
  const shown = useT();
  // The hook above runs even when messages are passed in, since hooks can't be called
  // conditionally; the passed ones win.
  const texts = messages ?? shown;
  // Title, detail and retry serve only the failure view. The unreachable view takes its texts from
  // elsewhere, and the home label serves both.
  const { title, detail, retry, home } = texts.errorBoundary;
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View
      className="flex-1 items-center justify-center bg-app dark:bg-app-dark"
      style={{ paddingTop: top, paddingBottom: bottom }}
    >
      {unreachable ? (
        <StateView icon="refresh-outline" {...unreachableTexts(texts)} onAction={onRetry} />
      ) : (
        <StateView
          icon="close-circle"
          tone="danger"
          title={title}
          detail={detail}
          actionLabel={retry}
          onAction={onRetry}
        />
      )}
      {/* The way home is among the code that comes later. */}
      {onHome && isLaterCodeHere() ? (
        <Pressable role="button" onPress={onHome} className="min-h-11 justify-center px-4">
          <Text className="text-[15px] font-bold text-brand-dark dark:text-brand-light">{home}</Text>
        </Pressable>
      ) : null}
    </View>
  );
}
