import { memo } from 'react';
import { useT } from '@/i18n';
import { ComingScreen } from '../coming-screen';

export const VocabularyScreen = memo(function VocabularyScreen() {
  return <ComingScreen title={useT().tabs.vocabulary} />;
});
