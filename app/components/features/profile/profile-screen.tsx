import { memo } from 'react';
import { useReportLaunchContent } from '@/components/shared/layout/use-report-launch-content';
import { useWindowClass } from '@/components/shared/layout/use-window-class';
import { ProfilePhoneScreen } from './profile-phone-screen';
import { ProfileWebScreen } from './wide/profile-web-screen';

/** The learner's own page. */
export const ProfileScreen = memo(function ProfileScreen({ active = true }: { active?: boolean }) {
  useReportLaunchContent(active);
  const Screen = useWindowClass() === 'compact' ? ProfilePhoneScreen : ProfileWebScreen;
  return <Screen active={active} />;
});
