import { memo } from 'react';
import { useT } from '@/i18n';
import { ComingScreen } from '../coming-screen';

export const ProfileScreen = memo(function ProfileScreen(_: { active?: boolean }) {
  return <ComingScreen title={useT().tabs.me} />;
});
