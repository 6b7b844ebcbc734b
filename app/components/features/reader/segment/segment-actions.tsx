/*
 * Shows the chips for what can be done with a paragraph and reports where their row ends in the
 * window, so that the list can bring it into view. The first layout reports the end alone. When an
 * update pushes the row down, the old end is measured before the change reaches the screen and
 * reported along with the new one.
 */
import { Component, createRef, type ReactNode } from 'react';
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
  /**
   * Only chooses between the labels for showing and hiding. The action sent is the same.
   */
  showTranslation: boolean;
  hasAudio: boolean;
  onAction: (action: SegmentAction) => void;
  onClose: () => void;
  onLaidOut: ActionRowProps['onLaidOut'];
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
  const texts = useT().readerScreen.segment;
  // A translation of mere spaces still gets its toggle, but no comparison, since that test trims
  // it first.
  return (
    <ActionRow onLaidOut={onLaidOut}>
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
    </ActionRow>
  );
}

interface ActionRowProps {
  /** Told where they end in the window and, if a change of the text has moved them down, where they ended before. */
  onLaidOut: (end: number, endBefore?: number) => void;
  children: ReactNode;
}

/** A class, since nothing else hears of a change before it moves what is on the screen. */
class ActionRow extends Component<ActionRowProps> {
  private readonly row = createRef<View>();

  /**
   * React calls this after rendering but before it changes the views, so the old position can
   * still be measured. The result arrives as the third argument of `componentDidUpdate`.
   */
  override getSnapshotBeforeUpdate() {
    return this.findEnd();
  }

  /**
   * Only a move downwards is told here: an end that goes from 500 to 540 is reported as (540,
   * 500), one that goes up to 460 is not.
   */
  override componentDidUpdate(_props: ActionRowProps, _state: unknown, endBefore: number) {
    // The list first chooses the place at which it goes on.
    if (this.findEnd() > endBefore) setTimeout(() => this.tellEnd(endBefore));
  }

  /**
   * Measures again when it is called, so after the timeout it reports where the row stands by
   * then, not where the update found it.
   */
  private tellEnd(endBefore?: number) {
    this.props.onLaidOut(this.findEnd(), endBefore);
  }

  /**
   * Measured downwards from the top, so a greater value is lower on the screen. It is 0 while no
   * view is mounted.
   */
  private findEnd() {
    return this.row.current?.getBoundingClientRect().bottom ?? 0;
  }

  override render() {
    return (
      <View ref={this.row} onLayout={() => this.tellEnd()} className="mt-3 flex-row flex-wrap gap-2">
        {this.props.children}
      </View>
    );
  }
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
