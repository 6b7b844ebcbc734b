import type { ReactElement } from 'react';

export interface TabIconState {
  color: string;
  size: number;
  focused: boolean;
}

export type RenderTabIcon = (state: TabIconState) => ReactElement;

/** A drawing, or a drawing together with pictures for a bar that the system draws. */
export type TabIconSource =
  | RenderTabIcon
  | { nativeIcon: { filled: { uri: string }; outline: { uri: string } }; render: RenderTabIcon };

export interface TabItem {
  name: string;
  title: string;
  /** Read out in place of the title. */
  accessibilityLabel?: string;
  role?: string;
  preventsDefault?: boolean;
  badge?: number | string | null;
  testID?: string;
  renderIcon: TabIconSource;
}

export const resolveIcon = (source: TabIconSource): RenderTabIcon =>
  typeof source === 'function' ? source : source.render;
