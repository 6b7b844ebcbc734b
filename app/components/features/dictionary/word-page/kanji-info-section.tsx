import { isEstimatedJlptLevel } from '@wendle/common';
import type { VocabularyDetail } from '@wendle/common/contract';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { DetailSection } from './detail-section';
import { Fact, FactRow } from './fact-row';
import {
  formatKanjiMeanings,
  hasLocalizedKanjiMeanings,
  kanjiGradeText,
  splitKunReading,
} from './kanji-facts';
import { jlptLevelText } from './level-text';

const SHOWN_NAME_READINGS = 8;

export function KanjiInfoSection({ detail }: { detail: VocabularyDetail }) {
  const messages = useT();
  const text = messages.vocabulary.detail;
  const { kanjiInfo, strokeCount, radical, grade, jlptLevel, frequencyRank, language } = detail;
  // The entry tells of the word that is written so: 合 is also an old measure.
  const meaning = hasLocalizedKanjiMeanings(kanjiInfo, language)
    ? formatKanjiMeanings(kanjiInfo, language, { style: 'list' })
    : detail.definitionEn;
  const nanori = kanjiInfo?.nanori.slice(0, SHOWN_NAME_READINGS).join('、');
  const { onReadings = [], kunReadings = [] } = kanjiInfo ?? {};
  return (
    <DetailSection title={text.kanji.title} icon="information-circle-outline" tone="info" flush>
      {meaning !== '' && <Fact label={text.meaning} value={meaning} />}
      {onReadings.length > 0 && (
        <FactRow label={text.kanji.onReadings} hint={text.kanji.onReadingsHint}>
          {onReadings.map((reading) => (
            <ReadingChip key={reading}>{reading}</ReadingChip>
          ))}
        </FactRow>
      )}
      {kunReadings.length > 0 && (
        <FactRow label={text.kanji.kunReadings} hint={text.kanji.kunReadingsHint}>
          {kunReadings.map((noted) => (
            <KunReading key={noted} noted={noted} />
          ))}
        </FactRow>
      )}
      {nanori ? <Fact label={text.kanji.nameReadings} lang="ja" value={nanori} /> : null}
      {strokeCount ? <Fact label={text.strokeCount} value={String(strokeCount)} /> : null}
      {radical ? (
        <Fact label={text.radical} lang="ja" value={radical}>
          {kanjiInfo?.radicalNumber && <RadicalNumber number={kanjiInfo.radicalNumber} />}
        </Fact>
      ) : null}
      {grade !== null && <Fact label={text.kanji.schoolGrade} value={kanjiGradeText(grade, messages)} />}
      {jlptLevel && (
        <Fact label={text.level} value={jlptLevelText(jlptLevel, isEstimatedJlptLevel(detail), messages)} />
      )}
      {frequencyRank ? <Fact label={text.kanji.frequency} value={`#${frequencyRank}`} /> : null}
    </DetailSection>
  );
}

const RadicalNumber = ({ number }: { number: number }) => (
  <Text
    aria-label={useT().vocabulary.detail.kanji.radicalNumber(number)}
    className="text-[12px] text-muted leading-[24px] dark:text-muted-dark"
  >
    {`#${number}`}
  </Text>
);

const ReadingChip = ({ children }: { children: ReactNode }) => (
  <View className="rounded-[8px] border border-line bg-surface px-1.5 py-px dark:border-line-dark dark:bg-surface-dark">
    <Text lang="ja" selectable className="text-[14px] text-brand-dark leading-[20px] dark:text-brand-light">
      {children}
    </Text>
  </View>
);

function KunReading({ noted }: { noted: string }) {
  const { prefix, stem, okurigana, suffix } = splitKunReading(noted);
  return (
    <ReadingChip>
      {prefix + stem}
      {okurigana !== '' && (
        <Text lang="ja" className="text-muted dark:text-muted-dark">
          {okurigana}
        </Text>
      )}
      {suffix}
    </ReadingChip>
  );
}
