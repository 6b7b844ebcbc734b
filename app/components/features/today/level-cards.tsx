/*
 * Shows cards that propose a change of level, either as a suggestion or as an event. Both kinds
 * turn their data into copy and a look, then hand these to one shared card that does all the
 * drawing. Saving and dismissing belong to the parent: the cards only report presses and show the
 * state they are given.
 */
import type { LevelSuggestion } from '@wendle/common/contract';
import { View } from 'react-native';
import Animated, { FadeInDown } from 'react-native-reanimated';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import type { AppIconName } from '@/components/shared/icon/app-icon';
import { ToneIcon } from '@/components/shared/icon/tone-icon';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import type { Tone } from '@/components/shared/theme/tone';
import { useT } from '@/i18n';
import { type LevelEvent, levelEventCopy, levelSuggestionCopy } from './today-copy';

interface LevelSuggestionCardProps {
  suggestion: LevelSuggestion;
  /** A level is being saved. */
  saving: boolean;
  onAccept: () => void;
  onDismiss: () => void;
}

export function LevelSuggestionCard({ suggestion, saving, onAccept, onDismiss }: LevelSuggestionCardProps) {
  const { levelGrowth } = useT();
  const copy = levelSuggestionCopy(suggestion, levelGrowth);
  // Some suggestions yield no copy, and then nothing is drawn. The check has to come before the
  // spread below, which supplies the card's required texts.
  if (!copy) return null;
  return (
    <LevelCard
      look={suggestionLooks[suggestion.kind]}
      {...copy}
      saving={saving}
      onAccept={onAccept}
      notNow={{
        label: levelGrowth.notNow,
        accessibilityLabel: levelGrowth.notNowLabel,
        disabled: saving,
        onPress: onDismiss,
      }}
    />
  );
}

/**
 * Has the same parts as a suggestion, but the copy for an event is spread without a null check, so
 * it must always be there.
 */
interface LevelEventCardProps {
  event: LevelEvent;
  saving: boolean;
  onSwitch: () => void;
  onDismiss: () => void;
}

/**
 * Only 'level_up_suggested' gets the medal look; any other event type is drawn as a step down.
 */
export function LevelEventCard({ event, saving, onSwitch, onDismiss }: LevelEventCardProps) {
  const { today } = useT();
  return (
    <LevelCard
      look={event.type === 'level_up_suggested' ? stepUp : stepDown}
      {...levelEventCopy(event, today)}
      saving={saving}
      onAccept={onSwitch}
      notNow={{ label: today.levelEvent.notNow, onPress: onDismiss }}
    />
  );
}

/**
 * Everything that differs in appearance between the cards. Layout and text styles stay in the card
 * itself.
 */
interface LevelLook {
  icon: AppIconName;
  tone: Tone;
  card: string;
  /** Around the icon, where the card has the tone's own colour. */
  tile?: string;
  /**
   * The filled button goes with the tinted cards, the outlined one with the plain card.
   */
  button: 'brand' | 'outline';
}

interface LevelCardProps {
  look: LevelLook;
  /**
   * Small line above the title, left out entirely when there is none.
   */
  kicker?: string;
  title: string;
  detail: string;
  action: string;
  saving: boolean;
  onAccept: () => void;
  /**
   * Without an accessibilityLabel the visible label is read out, and without disabled the button
   * can be pressed even while saving.
   */
  notNow: { label: string; accessibilityLabel?: string; disabled?: boolean; onPress: () => void };
}

/**
 * While saving, the main button shows its loading state. The second button does not follow saving
 * by itself: it goes by notNow.disabled, which the caller sets.
 */
function LevelCard({ look, kicker, title, detail, action, saving, onAccept, notNow }: LevelCardProps) {
  return (
    <Animated.View entering={FadeInDown.duration(320)} className={cn('gap-4 rounded-card p-4', look.card)}>
      <View className="flex-row items-start gap-3">
        <ToneIcon circle size="lg" icon={look.icon} tone={look.tone} className={look.tile} />
        <View className="min-w-0 flex-1">
          {kicker && (
            <Text className="font-semibold text-[11px] text-muted uppercase tracking-wide dark:text-muted-dark">
              {kicker}
            </Text>
          )}
          <Text className="font-bold text-[17px] text-ink leading-[24px] dark:text-ink-dark">{title}</Text>
          <Text className="mt-1 text-[13px] text-muted leading-[19px] dark:text-muted-dark">{detail}</Text>
        </View>
      </View>
      <View className="flex-row items-center gap-2">
        <ChunkyButton
          variant={look.button}
          label={action}
          loading={saving}
          onPress={onAccept}
          className="flex-1"
        />
        <Pressable
          role="button"
          aria-label={notNow.accessibilityLabel ?? notNow.label}
          aria-disabled={notNow.disabled}
          disabled={notNow.disabled}
          onPress={notNow.onPress}
          className="h-11 justify-center px-3 active:opacity-60"
        >
          <Text className="font-semibold text-[13px] text-muted dark:text-muted-dark">{notNow.label}</Text>
        </Pressable>
      </View>
    </Animated.View>
  );
}

/**
 * Serves as the tile behind an icon on tinted cards and as the whole surface of the step-down
 * card.
 */
const elevated = 'bg-elevated dark:bg-elevated-dark';
/**
 * "as const" keeps 'brand' a literal. Widened to string, it would no longer fit the button type
 * when spread into a look.
 */
const accentCard = {
  card: 'bg-accent-soft dark:bg-accent-soft-dark',
  tile: elevated,
  button: 'brand',
} as const;

const stepUp: LevelLook = { icon: 'medal', tone: 'accent', ...accentCard };
/**
 * Has no tile, since the card already has the elevated colour and a tile of the same colour would
 * not show. The border sets the card off from the page instead.
 */
const stepDown: LevelLook = {
  icon: 'target',
  tone: 'info',
  card: `border border-line dark:border-line-dark ${elevated}`,
  button: 'outline',
};

/**
 * The Record type demands a look for every kind, so a new kind in the contract fails type checking
 * until it is added here. Up and down reuse the looks of the event card, so a change to either
 * shows in both places.
 */
const suggestionLooks: Record<LevelSuggestion['kind'], LevelLook> = {
  challenge: { icon: 'target', tone: 'accent', ...accentCard },
  suggest_up: stepUp,
  suggest_down: stepDown,
  confirm_inferred: {
    icon: 'level-test',
    tone: 'brand',
    card: 'bg-brand-soft dark:bg-brand-soft-dark',
    tile: elevated,
    button: 'brand',
  },
};
