import { memo } from 'react';
import type { ArticlePage } from '@/components/navigation/main-tab-model';
import { useReportLaunchContent } from '@/components/shared/use-report-launch-content';
import { useT } from '@/i18n';
import { ComingScreen } from '../coming-screen';

interface ArticleLibraryScreenProps {
  activePathTab?: ArticlePage;
  onActivePathTabChange?: (page: ArticlePage) => void;
  onMainBoundarySwipe?: (direction: 'left' | 'right') => void;
}

export const ArticleLibraryScreen = memo(function ArticleLibraryScreen({
  activePathTab = 'path',
}: ArticleLibraryScreenProps) {
  useReportLaunchContent(true);
  const { tabs } = useT().articles;
  return <ComingScreen title={tabs[activePathTab === 'path' ? 'library' : activePathTab]} />;
});
