import type { ComponentType } from 'react';
import { ArticleHeaderPage } from './article-header-page';
import { AudioPage } from './audio-page';
import { ButtonsPage } from './buttons-page';
import { CardsPage } from './cards-page';
import { DrawersPage } from './drawers-page';
import { IconsPage } from './icons-page';
import { LaunchPage } from './launch-page';
import { LayoutPage } from './layout-page';
import { ReaderPage } from './reader-page';
import { RubyPage } from './ruby-page';
import { SkeletonsPage } from './skeletons-page';
import { StatesPage } from './states-page';
import { TextPage } from './text-page';
import { ToastsPage } from './toasts-page';
import { TypingPage } from './typing-page';

/** Each page under the name that its address carries. */
export const galleryPages: Record<string, ComponentType | undefined> = {
  audio: AudioPage,
  buttons: ButtonsPage,
  drawers: DrawersPage,
  states: StatesPage,
  toasts: ToastsPage,
  icons: IconsPage,
  text: TextPage,
  cards: CardsPage,
  skeletons: SkeletonsPage,
  layout: LayoutPage,
  launch: LaunchPage,
  'article-header': ArticleHeaderPage,
  reader: ReaderPage,
  ruby: RubyPage,
  typing: TypingPage,
};
