import { useEffect, useState } from 'react';
import { StackScreen } from '@/components/shared/layout/stack-screen';
import { useScreenFocused } from '@/components/shared/layout/use-screen-focused';
import { useWindowClass } from '@/components/shared/layout/use-window-class';
import { LoadFailed } from '@/components/shared/status/load-failed';
import { useT } from '@/i18n';
import { requestGate } from '@/lib/request-gate';
import { useVocabularyDetail } from './use-vocabulary-detail';
import { VocabularyDetailSkeleton } from './vocabulary-detail-skeleton';
import { WordPage } from './word-page';
import type { WordRoute } from './word-route';
import { WordWorksheet } from './word-worksheet';

/** The page of a word, from its loading to its entry. */
export function VocabularyDetailContent({ text, autoplay, ...options }: WordRoute) {
  const word = useVocabularyDetail(text, options);
  const { detail, failed, retry } = word;
  const messages = useT().vocabulary.detail;
  const isWide = useWindowClass() !== 'compact';
  const [worksheetShown, setWorksheetShown] = useState(false);
  const settled = useScreenFocused() && (detail !== undefined || failed);
  useEffect(() => {
    if (settled) requestGate.settleEntry();
  }, [settled]);

  if (!detail) {
    return (
      <StackScreen title={text || messages.title} japanese={text} width="web">
        {failed ? <LoadFailed texts={messages} onRetry={retry} /> : <VocabularyDetailSkeleton />}
      </StackScreen>
    );
  }
  // A wide page says the word in its own heading.
  const heading = isWide
    ? { title: messages.title }
    : { title: detail.written, japanese: detail.written, subtitle: messages.entryTypes[detail.entryType] };
  return (
    <StackScreen {...heading} width="web">
      <WordPage
        word={word}
        detail={detail}
        isWide={isWide}
        autoplay={autoplay}
        onWorksheet={() => setWorksheetShown(true)}
      />
      <WordWorksheet detail={detail} visible={worksheetShown} onClose={() => setWorksheetShown(false)} />
    </StackScreen>
  );
}
