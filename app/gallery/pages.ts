import type { ComponentType } from 'react';
import { CardsPage } from './cards-page';
import { IconsPage } from './icons-page';
import { LayoutPage } from './layout-page';
import { SkeletonsPage } from './skeletons-page';
import { TextPage } from './text-page';

/** Each page under the name that its address carries. */
export const galleryPages: Record<string, ComponentType | undefined> = {
  icons: IconsPage,
  text: TextPage,
  cards: CardsPage,
  skeletons: SkeletonsPage,
  layout: LayoutPage,
};
