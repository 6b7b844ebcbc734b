/*
 * Holds the three pages of the article tab in a swipe pager. The caller owns the current page: it
 * comes in as a name, goes to the pager as an index, and a swipe comes back through `turnTo` as a
 * name. The remaining props are passed untouched to the library page.
 */
import { memo, type ReactElement, useCallback, useState } from 'react';
import { DrawWhenIdle } from '@/components/shared/layout/draw-when-idle';
import { MotionActivity } from '@/components/shared/status/motion-activity';
import { ARTICLE_PAGES, type ArticlePage } from '@/lib/places/main-tab-model';
import type { SwipeDirection } from '@/platform/horizontal-swipe';
import { usePageWidth } from '@/platform/page-width';
import { BlogListContent } from '../blog/blog-list-content';
import { TodayPage } from '../today/today-page';
import { ArticleLibraryContent, type ArticleListInputs } from './article-library-content';
import { articlePathTabAt, articlePathTabIndex } from './article-path-tabs';
import { HorizontalSwipePager } from './horizontal-swipe-pager';

interface ArticlePathPagerProps extends ArticleListInputs {
  activePathTab: ArticlePage;
  onActivePathTabChange: (page: ArticlePage) => void;
  /** A swipe before the first page or past the last. */
  onBoundarySwipe: (direction: SwipeDirection) => void;
  signedIn: boolean;
}

const PAGE_GAP = 16;

/** Up next, the library and the blog side by side. */
export const ArticlePathPager = memo(function ArticlePathPager({
  activePathTab,
  onActivePathTabChange,
  onBoundarySwipe,
  signedIn,
  ...list
}: ArticlePathPagerProps) {
  // Raised to at least 1 for the pager, so a width of 0 never reaches it.
  const width = usePageWidth();
  // The blog asks for nothing before the reader has left the first page.
  const [blogEnabled, setBlogEnabled] = useState(false);
  // Set during render, so React renders again with the blog enabled before it goes on to the
  // children. The flag is never taken back: going from 'next' to 'path' enables the blog, and
  // returning to 'next' leaves it enabled.
  if (activePathTab !== 'next' && !blogEnabled) setBlogEnabled(true);

  const turnTo = useCallback(
    (index: number) => onActivePathTabChange(articlePathTabAt(index)),
    [onActivePathTabChange],
  );

  // Keyed by page, so the order on the screen comes from `ARTICLE_PAGES` and not from here.
  const pages: Record<ArticlePage, ReactElement> = {
    next: <TodayPage signedIn={signedIn} />,
    path: <ArticleLibraryContent {...list} />,
    blog: <BlogListContent enabled={blogEnabled} />,
  };
  return (
    <HorizontalSwipePager
      fillHeight
      index={articlePathTabIndex(activePathTab)}
      onIndexChange={turnTo}
      onBoundarySwipe={onBoundarySwipe}
      pageGap={PAGE_GAP}
      pageWidth={Math.max(1, width)}
    >
      {ARTICLE_PAGES.map((page) => (
        <MotionActivity key={page} active={page === activePathTab}>
          <DrawWhenIdle wanted={page === activePathTab}>{pages[page]}</DrawWhenIdle>
        </MotionActivity>
      ))}
    </HorizontalSwipePager>
  );
});
