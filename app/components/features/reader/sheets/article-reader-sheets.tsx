/*
 * Mounts the panels of an article side by side and tells each whether it is open. It keeps no
 * state: what is open comes in through props, and closing goes back out through callbacks.
 * Settings, quiz, vocabulary and video share the one sheet value, while the lookup and the
 * comparison have their own, so a word can be looked up without closing the comparison. The video
 * panel is mounted only for an article with a video URL.
 */
import type { ArticleDetail } from '@wendle/common/contract';
import { router } from 'expo-router';
import { useMemo } from 'react';
import type { LookupTarget } from '@/components/features/dictionary/lookup-target';
import { WordLookupSheet } from '@/components/features/dictionary/word-lookup-sheet';
import type { SavedWordDetails } from '@/components/features/learning/learning-state';
import type { SelectedSourceToken } from '@/components/shared/comparison/source-token';
import type { FuriganaMode } from '@/components/shared/ruby/furigana-mode';
import type { ComparePlayback } from '../audio/use-segment-playback';
import { SegmentComparisonSheet } from '../comparison/segment-comparison-sheet';
import { japaneseTitle } from '../header/japanese-title';
import type { ReaderPreferences, UpdateReaderPreference } from '../settings/reader-preferences';
import type { ReaderSheet } from '../use-reader-interactions';
import { keyWordDetails, lookupDetails } from '../word/saved-word-details';
import { ArticleQuizSheet } from './article-quiz-sheet';
import { ArticleVideoSheet } from './article-video-sheet';
import { KeyVocabularySheet } from './key-vocabulary-sheet';
import { ReaderSettingsSheet } from './reader-settings-sheet';
import type { QuizScore } from './use-article-quiz';

interface ArticleReaderSheetsProps {
  detail: ArticleDetail;
  /**
   * A single name, so two of the four panels it controls can't be open at once; null closes them
   * all.
   */
  sheet: ReaderSheet | null;
  onCloseSheet: () => void;
  /**
   * Ignored by the lookup sheet while lookupInPanel is true: it then gets null, so the word does
   * not show twice.
   */
  lookupTarget: LookupTarget | null;
  /** The wide reader shows the lookup beside the text. */
  lookupInPanel: boolean;
  onCloseLookup: () => void;
  savedWords: ReadonlySet<string>;
  /**
   * Both the lookup and the key vocabulary end here. They build the details differently, from a
   * lookup result or from a key word with its article, but each passes the displayed text as the
   * word.
   */
  toggleWord: (text: string, details: SavedWordDetails) => void;
  /**
   * Goes to the two sheets that deal with single words, the lookup and the key vocabulary.
   */
  onBeforeSpeak: () => void;
  /**
   * This prop and those down to onQuizSubmitted are not named in the component's parameters; they
   * arrive together in its settings object. A new prop lands there too unless it is named.
   */
  preferences: ReaderPreferences;
  onUpdatePreference: UpdateReaderPreference;
  /**
   * Separate from onUpdatePreference, which sets a single field: a change of furigana mode may
   * also have to record the mode to return to.
   */
  onFuriganaChange: (mode: FuriganaMode) => void;
  speakerId: string;
  onSelectVoice: (speakerId: string) => void;
  voiceLocked: boolean;
  onQuizSubmitted: (score: QuizScore) => void;
  /**
   * Being non-null is what opens the comparison; the text and playback below do not affect that.
   */
  compareSegmentId: string | null;
  compareText: string;
  comparePlayback: ComparePlayback | undefined;
  onCloseCompare: () => void;
  /**
   * Takes the segment's id along with the word, since the word alone does not tell which segment
   * it was picked in.
   */
  onLookupWord: (segmentId: string, word: SelectedSourceToken) => void;
}

/** All panels that can open over an article. */
export function ArticleReaderSheets({
  detail,
  sheet,
  onCloseSheet,
  lookupTarget,
  lookupInPanel,
  onCloseLookup,
  savedWords,
  toggleWord,
  onBeforeSpeak,
  compareSegmentId,
  compareText,
  comparePlayback,
  onCloseCompare,
  onLookupWord,
  ...settings
}: ArticleReaderSheetsProps) {
  const { version, keyVocabulary, exercises } = detail;
  // Memoized on the slug, so the lookup sheet gets the same object until the article changes. The
  // const assertion keeps kind as the literal 'article' instead of any string.
  const source = useMemo(() => ({ kind: 'article', slug: version.slug }) as const, [version.slug]);
  return (
    <>
      <SegmentComparisonSheet
        visible={compareSegmentId !== null}
        onClose={onCloseCompare}
        articleVersionId={version.id}
        segmentId={compareSegmentId}
        sourceText={compareText}
        playback={comparePlayback}
        onLookupWord={onLookupWord}
      />
      <WordLookupSheet
        target={lookupInPanel ? null : lookupTarget}
        source={source}
        keyVocabulary={keyVocabulary}
        savedWords={savedWords}
        onClose={onCloseLookup}
        onBeforeSpeak={onBeforeSpeak}
        onToggleBookmark={(result) => toggleWord(result.text, lookupDetails(result))}
      />
      <ReaderSettingsSheet
        visible={sheet === 'settings'}
        onClose={onCloseSheet}
        preferences={settings.preferences}
        onChange={settings.onUpdatePreference}
        onFuriganaChange={settings.onFuriganaChange}
        speakerId={settings.speakerId}
        voiceLocked={settings.voiceLocked}
        onSelectVoice={settings.onSelectVoice}
      />
      <ArticleQuizSheet
        visible={sheet === 'quiz'}
        onClose={onCloseSheet}
        articleVersionId={version.id}
        exercises={exercises}
        onSubmitted={settings.onQuizSubmitted}
      />
      <KeyVocabularySheet
        visible={sheet === 'vocabulary'}
        onClose={onCloseSheet}
        items={keyVocabulary}
        savedWords={savedWords}
        onBeforeSpeak={onBeforeSpeak}
        onToggleBookmark={(item) => toggleWord(item.displayText, keyWordDetails(item, detail))}
        onOpenWord={({ displayText }) =>
          router.push({ pathname: '/vocabulary/[text]', params: { text: displayText } })
        }
      />
      {detail.articleVideoUrl && (
        <ArticleVideoSheet
          visible={sheet === 'video'}
          onClose={onCloseSheet}
          videoUrl={detail.articleVideoUrl}
          title={japaneseTitle(detail)}
        />
      )}
    </>
  );
}
