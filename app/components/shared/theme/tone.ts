/*
 * Gives a tone's colour either as a value from the active palette or as class names. The value
 * holds for the theme at the moment of the call, so it has to be asked for again after a switch.
 */
import { colors } from './theme';

/**
 * Each tone must also be a key of the palette, since `toneColor` looks it up there directly.
 */
export type Tone = 'brand' | 'success' | 'warning' | 'danger' | 'info' | 'accent';

export function toneColor(tone: Tone): string {
  return colors[tone];
}

/**
 * A plain background passed later to `cn` replaces both the light and the `dark:` class of a
 * `soft` pair.
 */
export const toneClasses: Readonly<Record<Tone, { soft: string; text: string; solid: string }>> = {
  brand: {
    soft: 'bg-brand-soft dark:bg-brand-soft-dark',
    text: 'text-brand-dark dark:text-brand-light',
    solid: 'bg-brand dark:bg-brand-mode-dark',
  },
  success: {
    soft: 'bg-success-soft dark:bg-success-soft-dark',
    text: 'text-success dark:text-success-mode-dark',
    solid: 'bg-success',
  },
  warning: {
    soft: 'bg-warning-soft dark:bg-warning-soft-dark',
    text: 'text-warning dark:text-warning-mode-dark',
    solid: 'bg-warning',
  },
  danger: {
    soft: 'bg-danger-soft dark:bg-danger-soft-dark',
    text: 'text-danger dark:text-danger-mode-dark',
    solid: 'bg-danger',
  },
  info: {
    soft: 'bg-info-soft dark:bg-info-soft-dark',
    text: 'text-info dark:text-info-mode-dark',
    solid: 'bg-info',
  },
  accent: {
    soft: 'bg-accent-soft dark:bg-accent-soft-dark',
    text: 'text-accent dark:text-accent-mode-dark',
    solid: 'bg-accent',
  },
};
