import type { VocabularyDetail } from '@wendle/common/contract';
import { speechRequestForText } from '@wendle/common/speech-client';
import { router, useLocalSearchParams } from 'expo-router';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { StackScreen } from '@/components/shared/layout/stack-screen';
import { useWebLayout, WebColumns } from '@/components/shared/layout/web-columns';
import { useSpeech } from '@/components/shared/sound/use-speech';
import { LoadFailed } from '@/components/shared/status/load-failed';
import { useT } from '@/i18n';
import { firstParameter } from '@/lib/first-parameter';
import { requestGate } from '@/lib/request-gate';
import { useFeatureGate } from '../../auth/use-feature-gate';
import { StrokeSection } from '../../strokes/stroke-section';
import { isLookupOrigin } from '../word-params';
import { isKanjiEntry } from './character-parts';
import { CharacterPartsSection } from './character-parts-section';
import { DefinitionSection } from './definition-section';
import { ExamplesSection } from './examples-section';
import { KanjiInfoSection } from './kanji-info-section';
import { OriginSection } from './origin-section';
import { pictureReadings } from './picture-readings';
import { ReadingTabs } from './reading-tabs';
import { RelatedArticlesSection } from './related-articles-section';
import { RelatedWordsSection } from './related-words-section';
import { useVocabularyDetail } from './use-vocabulary-detail';
import { useWordBookmark } from './use-word-bookmark';
import { VocabularyDetailSkeleton } from './vocabulary-detail-skeleton';
import { VocabularyHero } from './vocabulary-hero';
import { VocabularyPracticeRow } from './vocabulary-practice-row';
import { WidePictureCard } from './word-picture';

/** The full dictionary entry of a word. */
export function VocabularyDetailScreen() {
  const parameters = useLocalSearchParams<'/vocabulary/[text]'>();
  const text = readParameter(parameters.text);
  const word = useVocabularyDetail(text, {
    reading: readParameter(parameters.reading) || undefined,
    recordLookup: isLookupOrigin(parameters.from),
  });
  const { detail, failed, retry } = word;
  const messages = useT().vocabulary.detail;
  const settled = detail !== undefined || failed;
  useEffect(() => {
    if (settled) requestGate.settleEntry();
  }, [settled]);

  return (
    <StackScreen
      title={detail?.written ?? (text || messages.title)}
      subtitle={detail && messages.entryTypes[detail.entryType]}
      width="web"
    >
      {detail ? (
        <WordPage word={word} detail={detail} autoplay={readParameter(parameters.autoplay) === '1'} />
      ) : failed ? (
        <LoadFailed texts={messages} onRetry={retry} />
      ) : (
        <VocabularyDetailSkeleton />
      )}
    </StackScreen>
  );
}

interface WordPageProps {
  word: ReturnType<typeof useVocabularyDetail>;
  detail: VocabularyDetail;
  /** Says the word as soon as it is known. */
  autoplay: boolean;
}

function WordPage({ word, detail, autoplay }: WordPageProps) {
  const { saveGate, examplesGate } = useT().vocabulary.detail;
  const { twoColumns } = useWebLayout({ withNav: false });
  const { requireSignIn } = useFeatureGate();
  const { saved, toggleSaved } = useWordBookmark(detail);
  const speech = useSpeech();
  const { written, reading, audioUrl } = detail;
  const pictures = pictureReadings(detail.pronunciations);
  const clip = `word:${written}`;
  const say = () => speech.toggle(clip, speechRequestForText(written, reading), audioUrl);

  const saidFor = useRef('');
  useEffect(() => {
    if (!autoplay || saidFor.current === written) return;
    saidFor.current = written;
    say();
  });

  const head = (
    <>
      <VocabularyHero
        detail={detail}
        showPicture={!twoColumns}
        saved={saved}
        speech={{ status: speech.statusOf(clip), onPress: say }}
        onToggleSaved={() => requireSignIn(saveGate, toggleSaved)}
        onPressLevel={(level) => router.push({ pathname: '/tools/typing', params: { level } })}
      />
      <ReadingTabs
        readings={word.readings}
        active={reading}
        onSelect={(tab) => router.setParams({ reading: tab.isEntry ? '' : tab.reading })}
      />
      <VocabularyPracticeRow written={written} reading={word.readings.length > 1 ? reading : undefined} />
    </>
  );
  const kanjiInfo = isKanjiEntry(detail) && <KanjiInfoSection detail={detail} />;
  const definitions = <DefinitionSection detail={detail} speech={speech} language={word.language} />;
  const origin = <OriginSection origin={detail.expressionOrigin} />;
  const strokes = <StrokeSection text={written} />;
  const characterParts = <CharacterPartsSection detail={detail} />;
  const examples = (
    <ExamplesSection
      examples={word.examples}
      loading={word.examplesLoading}
      locked={word.examplesLocked}
      term={written}
      speech={speech}
      onSignIn={() => requireSignIn(examplesGate)}
    />
  );
  const relatedWords = <RelatedWordsSection groups={word.relatedGroups} loading={word.relatedLoading} />;
  const relatedArticles = <RelatedArticlesSection articles={word.relatedArticles} />;

  if (!twoColumns) {
    return (
      <>
        {head}
        {kanjiInfo}
        {definitions}
        {origin}
        {strokes}
        {characterParts}
        {examples}
        {relatedWords}
        {relatedArticles}
      </>
    );
  }
  return (
    <WebColumns
      withNav={false}
      main={
        <>
          {head}
          {definitions}
          {origin}
          {examples}
          {relatedWords}
        </>
      }
      side={
        <View className={pictures.length === 0 ? '-mt-7' : undefined}>
          <WidePictureCard key={written} word={written} readings={pictures} activeReading={reading} />
          {strokes}
          {kanjiInfo}
          {characterParts}
          {relatedArticles}
        </View>
      }
    />
  );
}

const readParameter = (value: string | string[] | undefined): string => (firstParameter(value) ?? '').trim();
