import { memo } from 'react';
import { useReportLaunchContent } from '@/components/shared/use-report-launch-content';
import { useT } from '@/i18n';
import { ComingScreen } from '../coming-screen';

export const TodayPage = memo(function TodayPage(_: { signedIn: boolean }) {
  useReportLaunchContent(true);
  return <ComingScreen title={useT().articles.tabs.next} />;
});
