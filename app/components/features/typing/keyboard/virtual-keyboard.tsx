/*
 * Draws the rows of US_KEYBOARD and marks the key to press next and the key just pressed. For each
 * key stateOf picks one state from the props, and that state selects fill and label colours from
 * the tables at the end. A small bar on each key shows its finger by colour. The whole picture is
 * hidden from assistive technology and takes no input.
 */
import { View } from 'react-native';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { MONO } from '../target/mono';
import { type Finger, type KeyboardKey, US_KEYBOARD } from './us-keyboard';

interface VirtualKeyboardProps {
  /** Key ids. */
  nextKey?: string;
  pressedKey?: string;
  /**
   * Matters only together with pressedKey.
   */
  pressedWrong?: boolean;
}

/** A picture of a US keyboard: which key comes next, and which finger takes it. */
export const VirtualKeyboard = ({ nextKey, pressedKey, pressedWrong = false }: VirtualKeyboardProps) => (
  <View aria-hidden className="gap-1.5">
    {US_KEYBOARD.map((row) => (
      <View key={row[0]?.id} className="flex-row gap-1.5">
        {row.map((key) => (
          <Key
            key={key.id}
            keyboardKey={key}
            state={stateOf(key.id, { nextKey, pressedKey, pressedWrong })}
          />
        ))}
      </View>
    ))}
  </View>
);

type KeyState = 'next' | 'wrong' | 'pressed' | 'rest';

/**
 * The width is the key's flex share of its row. On the two home keys the bar has the ink colour in
 * place of the finger's.
 */
function Key({ keyboardKey, state }: { keyboardKey: KeyboardKey; state: KeyState }) {
  const { label, width, finger, home } = keyboardKey;
  // Names such as shift get smaller and, at rest, paler text than single characters.
  const named = label.length > 1;
  return (
    <View
      className={cn('h-11 items-center justify-center rounded-[10px] border', fills[state])}
      style={{ flex: width }}
    >
      <Text
        numberOfLines={1}
        maxFontSizeMultiplier={1}
        className={cn(
          named ? 'text-[10px]' : 'text-[12px]',
          state === 'next' && 'font-semibold',
          state === 'next' || state === 'wrong'
            ? labels[state]
            : named
              ? 'text-muted dark:text-muted-dark'
              : 'text-ink dark:text-ink-dark',
        )}
        style={MONO}
      >
        {label}
      </Text>
      <View
        className={cn(
          'absolute bottom-1 h-0.5 w-4 rounded-pill',
          home ? 'bg-ink dark:bg-ink-dark' : markers[finger],
        )}
      />
    </View>
  );
}

/**
 * Next wins over pressed: with nextKey k and a wrong press of j, k is next and j is wrong, but a
 * pressed key that is also next still shows as next. An undefined prop matches no key.
 */
function stateOf(id: string, { nextKey, pressedKey, pressedWrong }: VirtualKeyboardProps): KeyState {
  if (id === nextKey) return 'next';
  if (id !== pressedKey) return 'rest';
  return pressedWrong ? 'wrong' : 'pressed';
}

/**
 * The next key is raised a little and a pressed one sinks, so the states differ by more than
 * colour.
 */
const fills: Record<KeyState, string> = {
  next: '-translate-y-0.5 border-brand bg-brand-soft dark:border-brand-mode-dark dark:bg-brand-soft-dark',
  wrong: 'translate-y-0.5 border-danger bg-danger-soft dark:border-danger-mode-dark dark:bg-danger-soft-dark',
  pressed: 'translate-y-0.5 border-line-strong bg-surface dark:border-line-strong-dark dark:bg-surface-dark',
  rest: 'border-line bg-app dark:border-line-dark dark:bg-app-dark',
};

/**
 * Only these two states colour the label; for the others Key chooses by the kind of label.
 */
const labels = {
  next: 'text-brand-dark dark:text-brand-light',
  wrong: 'text-danger dark:text-danger-mode-dark',
};

const success = 'bg-success dark:bg-success-mode-dark';
const info = 'bg-info dark:bg-info-mode-dark';
const accent = 'bg-accent dark:bg-accent-mode-dark';

/**
 * Ring, middle and little fingers share a colour with their counterpart on the other hand; the
 * index fingers differ, which separates the halves where they meet.
 */
const markers: Record<Finger, string> = {
  leftPinky: accent,
  leftRing: info,
  leftMiddle: success,
  leftIndex: 'bg-warning dark:bg-warning-mode-dark',
  rightIndex: 'bg-brand dark:bg-brand-mode-dark',
  rightMiddle: success,
  rightRing: info,
  rightPinky: accent,
  thumb: 'bg-line-strong dark:bg-line-strong-dark',
};
