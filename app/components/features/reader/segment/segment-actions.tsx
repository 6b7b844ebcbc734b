import { useRef } from 'react';
import { View } from 'react-native';
import { AppIcon, type AppIconName } from '@/components/shared/icon/app-icon';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import type { ReaderToken } from '../text/reader-tokens';
import { isComparable } from './is-comparable';
import type { SegmentAction } from './segment-action';

interface SegmentActionsProps {
  tokens: readonly ReaderToken[];
  translation: string;
  showTranslation: boolean;
  hasAudio: boolean;
  onAction: (action: SegmentAction) => void;
  onClose: () => void;
  /** Told where they end in the window, again when the text above them has grown. */
  onLaidOut: (end: number) => void;
}

/** What can be done with a paragraph, after a long press on it. */
export function SegmentActions({
  tokens,
  translation,
  showTranslation,
  hasAudio,
  onAction,
  onClose,
  onLaidOut,
}: SegmentActionsProps) {
  const row = useRef<View>(null);
  const texts = useT().readerScreen.segment;
  return (
    <View
      ref={row}
      onLayout={() => row.current?.measureInWindow((_x, y, _width, height) => onLaidOut(y + height))}
      className="mt-3 flex-row flex-wrap gap-2"
    >
      {hasAudio && (
        <SegmentActionChip icon="headphones" label={texts.playFrom} onPress={() => onAction('play-from')} />
      )}
      {translation !== '' && (
        <SegmentActionChip
          icon="language-outline"
          label={showTranslation ? texts.hideTranslation : texts.showTranslation}
          onPress={() => onAction('translation')}
        />
      )}
      {isComparable(tokens, translation) && (
        <SegmentActionChip icon="translation" label={texts.compare} onPress={() => onAction('compare')} />
      )}
      <Pressable
        role="button"
        aria-label={texts.close}
        onPress={onClose}
        className="size-9 items-center justify-center rounded-full bg-surface active:opacity-55 dark:bg-surface-dark"
      >
        <AppIcon name="close" size={15} color="muted" />
      </Pressable>
    </View>
  );
}

interface SegmentActionChipProps {
  icon: AppIconName;
  label: string;
  onPress: () => void;
}

function SegmentActionChip({ icon, label, onPress }: SegmentActionChipProps) {
  return (
    <Pressable
      role="button"
      onPress={onPress}
      className="min-h-9 flex-row items-center gap-1.5 rounded-pill border border-line bg-elevated px-3 active:opacity-55 dark:border-line-dark dark:bg-elevated-dark"
    >
      <AppIcon name={icon} size={15} color="brandDark" />
      <Text className="text-[13px] font-semibold text-ink dark:text-ink-dark">{label}</Text>
    </Pressable>
  );
}
