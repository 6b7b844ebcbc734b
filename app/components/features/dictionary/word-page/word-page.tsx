import type { VocabularyDetail } from '@wendle/common/contract';
import { router } from 'expo-router';
import { View } from 'react-native';
import { useWebLayout, WebColumns } from '@/components/shared/layout/web-columns';
import { WEB_LAYOUT } from '@/components/shared/layout/web-layout';
import { useT } from '@/i18n';
import { useFeatureGate } from '../../auth/use-feature-gate';
import { StrokeSection } from '../../strokes/stroke-section';
import { isKanjiEntry } from './character-parts';
import { CharacterPartsSection } from './character-parts-section';
import { DefinitionSection } from './definition-section';
import { ExamplesSection } from './examples-section';
import { KanjiInfoSection } from './kanji-info-section';
import { OriginSection } from './origin-section';
import { pictureReadings } from './picture-readings';
import { ReadingTabs } from './reading-tabs';
import { RelatedArticlesSection } from './related-articles-section';
import { VocabularyRelatedBlogsSection } from './related-blogs-section';
import { RelatedWordsSection } from './related-words-section';
import { SignInHint } from './sign-in-hint';
import type { useVocabularyDetail } from './use-vocabulary-detail';
import { useWordHead } from './use-word-head';
import { VocabularyHero } from './vocabulary-hero';
import { VocabularyPracticeRow } from './vocabulary-practice-row';
import { VocabularyWideHeader } from './vocabulary-wide-header';
import { WordInfoSection } from './word-info-section';
import { WidePictureCard } from './word-picture';
import { WordTopicsCard } from './word-topics-card';

interface WordPageProps {
  word: ReturnType<typeof useVocabularyDetail>;
  detail: VocabularyDetail;
  isWide: boolean;
  /** Says the word as soon as it is known. */
  autoplay: boolean;
  onWorksheet: () => void;
}

/** All sections of a word's entry: one below the other on phones, around a rail of facts on wide windows. */
export function WordPage({ word, detail, isWide, autoplay, onWorksheet }: WordPageProps) {
  const { examplesGate, fullEntryGate, unlockFullEntry } = useT().vocabulary.detail;
  const { twoColumns } = useWebLayout({ withNav: false });
  const { requireSignIn } = useFeatureGate();
  const { written, reading } = detail;
  const { speech, head } = useWordHead(detail, autoplay);

  const readingTabs = (
    <ReadingTabs
      readings={word.readings}
      active={reading}
      onSelect={(tab) => router.setParams({ reading: tab.isEntry ? '' : tab.reading })}
    />
  );
  const practice = { detail, chosenReading: word.preferredReading, onWorksheet };
  const signInHint = word.locked && (
    <SignInHint
      title={unlockFullEntry}
      detail={fullEntryGate.detail}
      onPress={() => requireSignIn(fullEntryGate)}
    />
  );
  const kanjiInfo = isKanjiEntry(detail) && <KanjiInfoSection detail={detail} />;
  const definitions = <DefinitionSection detail={detail} speech={speech} language={word.language} />;
  const inUse = (
    <>
      <StrokeSection text={written} />
      <CharacterPartsSection detail={detail} />
      <ExamplesSection
        examples={word.examples}
        loading={word.examplesLoading}
        locked={word.examplesLocked}
        term={written}
        speech={speech}
        onSignIn={() => requireSignIn(examplesGate)}
      />
    </>
  );
  const relatedWords = <RelatedWordsSection groups={word.relatedGroups} loading={word.relatedLoading} />;
  const relatedArticles = (
    <RelatedArticlesSection
      articles={word.relatedArticles}
      loading={word.relatedLoading}
      error={word.relatedError}
      onRetry={word.retryRelated}
    />
  );
  const relatedBlogs = <VocabularyRelatedBlogsSection text={written} />;

  if (!isWide) {
    return (
      <>
        <VocabularyHero key={written} detail={detail} {...head} />
        {readingTabs}
        <VocabularyPracticeRow {...practice} />
        {signInHint}
        {kanjiInfo}
        {definitions}
        <OriginSection origin={detail.expressionOrigin} />
        {inUse}
        {relatedWords}
        {relatedArticles}
        {relatedBlogs}
      </>
    );
  }

  // Without a rail, the facts stand beside the picture.
  const facts = (
    <>
      <View className={twoColumns ? undefined : 'flex-row items-start gap-6'}>
        <WidePictureCard
          key={written}
          word={written}
          readings={pictureReadings(detail.pronunciations)}
          activeReading={reading}
          className={twoColumns ? undefined : 'w-[280px]'}
        />
        <View className={twoColumns ? undefined : 'min-w-0 flex-1'}>
          <WordTopicsCard text={written} />
          {kanjiInfo || <WordInfoSection detail={detail} />}
          {signInHint}
        </View>
      </View>
      {definitions}
      {relatedBlogs}
    </>
  );
  const tail = (
    <>
      {relatedArticles}
      {relatedWords}
    </>
  );
  return (
    <>
      <VocabularyWideHeader
        detail={detail}
        trailing={<VocabularyPracticeRow {...practice} variant="inline" />}
        {...head}
      />
      {readingTabs}
      {twoColumns ? (
        <WebColumns
          withNav={false}
          railWidth={WEB_LAYOUT.wordRail}
          main={inUse}
          side={
            <>
              {facts}
              {tail}
            </>
          }
        />
      ) : (
        <>
          {facts}
          {inUse}
          {tail}
        </>
      )}
    </>
  );
}
