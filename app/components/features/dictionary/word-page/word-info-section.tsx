import type { VocabularyDetail } from '@wendle/common/contract';
import { useT } from '@/i18n';
import { readingLabel } from '@/lib/reading-label';
import { DetailSection } from './detail-section';
import { Fact } from './fact-row';
import { infoItems } from './word-facts';

/** The facts of a word in a table, for the rail of a wide page. */
export function WordInfoSection({ detail }: { detail: VocabularyDetail }) {
  const messages = useT();
  const { wideNav } = messages;
  const text = messages.vocabulary.detail;
  const { written, reading, definitionEn, partOfSpeech, expressionOrigin } = detail;
  const shownReading = readingLabel(written, reading);
  return (
    <DetailSection title={wideNav.wordInfo} icon="information-circle-outline" tone="info" flush>
      {shownReading !== '' && <Fact label={wideNav.wordReading} lang="ja" value={shownReading} />}
      {definitionEn !== '' && <Fact label={text.meaning} value={definitionEn} />}
      <Fact label={wideNav.wordCharacters} value={String(Array.from(written).length)} />
      {partOfSpeech && <Fact label={wideNav.wordPartOfSpeech} value={text.partOfSpeech(partOfSpeech)} />}
      {expressionOrigin && <Fact label={text.expressionOrigin} value={expressionOrigin} />}
      {infoItems(detail, messages).map(({ label, value }) => (
        <Fact key={label} label={label} value={value} />
      ))}
    </DetailSection>
  );
}
