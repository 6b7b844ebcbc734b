import type { ComponentType } from 'react';
import { IconsPage } from './icons-page';
import { TextPage } from './text-page';

/** Each page under the name that its address carries. */
export const galleryPages: Record<string, ComponentType | undefined> = {
  icons: IconsPage,
  text: TextPage,
};
