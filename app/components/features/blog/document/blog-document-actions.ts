import { createContext, useContext } from 'react';

/** A word of a sentence: its dictionary form, and how it stands there where that differs. */
export interface ExampleLookup {
  text: string;
  reading: string;
  surface?: string;
}

/** What the links and words of a post do. */
export interface BlogDocumentActions {
  onLookUp: (text: string, details?: ExampleLookup) => void;
  onOpenArticle: (slug: string) => void;
  onOpenLink: (href: string) => void;
}

export const BlogDocumentContext = createContext<BlogDocumentActions>({
  onLookUp: () => {},
  onOpenArticle: () => {},
  onOpenLink: () => {},
});

export const useBlogDocumentActions = (): BlogDocumentActions => useContext(BlogDocumentContext);
