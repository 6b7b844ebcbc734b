import { memo } from 'react';
import { useReportLaunchContent } from '@/components/shared/layout/use-report-launch-content';
import { useWindowClass } from '@/components/shared/layout/use-window-class';
import { VocabularyPhoneScreen } from './vocabulary-phone-screen';
import { VocabularyWebHome } from './vocabulary-web-home';

/** The vocabulary tab: all ways to words. */
export const VocabularyScreen = memo(function VocabularyScreen() {
  useReportLaunchContent(true);
  return useWindowClass() === 'compact' ? <VocabularyPhoneScreen /> : <VocabularyWebHome />;
});
