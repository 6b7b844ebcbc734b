/*
 * Builds the handlers for words, articles and links inside a post. resolveBlogLink sorts each link
 * into a route, a dictionary tool, the article list or an outside address.
 */
import { router } from 'expo-router';
import { useEffect, useMemo, useRef } from 'react';
import { goHome } from '@/components/shared/layout/go-home';
import { requestMainTab } from '@/lib/places/main-tab-requests';
import { openLink } from '@/platform/links';
import { getDictionaryTool } from '../../tools/dictionary-tools';
import { useOpenDictionaryTool } from '../../tools/use-open-dictionary-tool';
import type { BlogDocumentActions } from '../document/blog-document-actions';
import { resolveBlogLink } from '../resolve-blog-link';

/** What words and links of a post do on its screen. The same for the screen's life, so that the body rests. */
export function usePostActions(onLookUp: BlogDocumentActions['onLookUp']): BlogDocumentActions {
  const openTool = useOpenDictionaryTool();
  // The ref lets the memoised handlers reach the newest openTool without depending on it, which
  // would renew them whenever it changes.
  const latestOpenTool = useRef(openTool);
  useEffect(() => {
    latestOpenTool.current = openTool;
  });

  // The result stays the same object only as long as the caller's onLookUp does.
  return useMemo(
    () => ({
      onLookUp,
      onOpenArticle: (id) => router.push({ pathname: '/article/[id]', params: { id } }),
      onOpenLink(address) {
        const target = resolveBlogLink(address);
        switch (target.kind) {
          case 'route':
            return router.push(target.href);
          case 'tool': {
            const tool = getDictionaryTool(target.tool);
            // A name for which no tool is found does nothing.
            return tool && latestOpenTool.current(tool);
          }
          case 'articles':
            goHome();
            return requestMainTab({ tab: 'index', articlePage: 'path' });
          case 'external':
            // A link that fails to open is ignored.
            openLink(target.url).catch(() => {});
        }
      },
    }),
    [onLookUp],
  );
}
