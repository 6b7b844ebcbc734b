import { type ReactNode, type RefObject, useEffect, useRef } from 'react';
import { Modal, View } from 'react-native';
import { windowClassForWidth } from '@/components/shared/layout/window-class';
import { useDialogFocus } from '@/components/shared/sheet/use-dialog-focus';
import { colors } from '@/components/shared/theme/theme';
import { haptics } from '@/lib/audio/haptics';
import { useSfx } from '@/lib/audio/sound-effects';
import { useCloseRequest } from '@/platform/close-request';
import { useSafeAreaInsets, useWindowSize } from '@/platform/safe-area';
import { CelebrationBody, CelebrationFooter } from './celebration-body';
import type { CelebrationContent } from './celebration-content';

interface CelebrationModalProps {
  /** Null hides it. */
  content: CelebrationContent | null;
  onClose: () => void;
  /** At the end of the scrolling content. */
  aside?: ReactNode;
}

const CARD = { width: 460, height: 760, margin: 48 };

/** The moment after something worth celebrating: full screen on phones, a card on wider windows. */
export function CelebrationModal({ content, onClose, aside }: CelebrationModalProps) {
  const playSound = useSfx(['complete']);
  const shown = content !== null;
  useEffect(() => {
    if (!shown) return;
    haptics.success();
    playSound('complete');
  }, [shown, playSound]);

  const onRequestClose = useCloseRequest(onClose, shown);
  const actions = useRef<View>(null);

  // It fades out with what it has shown.
  const last = useRef(content);
  useEffect(() => {
    if (content) last.current = content;
  }, [content]);
  const drawn = content ?? last.current;

  if (!drawn) return null;
  return (
    <Modal transparent visible={shown} animationType="fade" onRequestClose={onRequestClose}>
      <CelebrationFrame actions={actions}>
        <CelebrationBody content={drawn} aside={aside} />
        <CelebrationFooter ref={actions} primary={drawn.primary} onClose={onClose} />
      </CelebrationFrame>
    </Modal>
  );
}

interface FrameProps {
  actions: RefObject<View | null>;
  children: ReactNode;
}

function CelebrationFrame({ actions, children }: FrameProps) {
  const frame = useRef<View>(null);
  // Until it has faded out, the window around it lets nothing else have the focus.
  useDialogFocus(frame, true, actions);
  const { width, height } = useWindowSize();
  const { top, bottom } = useSafeAreaInsets();
  if (windowClassForWidth(width) === 'compact') {
    return (
      <View
        ref={frame}
        className="flex-1 bg-app dark:bg-app-dark"
        style={{ paddingTop: top, paddingBottom: Math.max(bottom, 12) }}
      >
        {children}
      </View>
    );
  }
  return (
    <View className="flex-1 items-center justify-center" style={{ backgroundColor: colors.overlay }}>
      <View
        ref={frame}
        className="overflow-hidden rounded-[28px] bg-app dark:bg-app-dark"
        style={{
          width: Math.min(CARD.width, width - CARD.margin),
          maxHeight: Math.min(CARD.height, height - top - bottom - CARD.margin),
        }}
      >
        {children}
      </View>
    </View>
  );
}
