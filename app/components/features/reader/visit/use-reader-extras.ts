/*
 * Assembles what surrounds the text from the reader's state. The chain count of the route goes
 * into the search for the next article, and the `open` that comes out of it is what the
 * celebration offers. The tools take their switches and counts from the reader and the loaded
 * article, and fall back to zero counts until there is one.
 */
import { articleVersionPath, site } from '@wendle/common';
import { useLocalSearchParams } from 'expo-router';
import { useRef } from 'react';
import type { View } from 'react-native';
import { useFeatureGate } from '@/components/features/auth/use-feature-gate';
import { useT } from '@/i18n';
import { shareFrom } from '@/lib/share-from';
import { useArticleCelebration } from '../end/use-article-celebration';
import { japaneseTitle } from '../header/japanese-title';
import { buildReaderTools } from '../tools/build-reader-tools';
import type { ArticleReader } from '../use-article-reader';
import { chainFromParam } from './reading-chain';
import { useNextArticle } from './use-next-article';

export type ReaderExtras = ReturnType<typeof useReaderExtras>;

/** What goes with the text: the study tools, the next article and the moment in which this one is done. */
export function useReaderExtras(reader: ArticleReader) {
  const { chain } = useLocalSearchParams<{ chain?: string }>();
  const { readerScreen: text, toolScreens } = useT();
  const { requireMember } = useFeatureGate();
  // The caller attaches this to the tools button; sharing hands the view on as the place to start
  // from.
  const toolsButtonRef = useRef<View>(null);
  const { audio, bookmarks, interactions, openSheet, progress, settings, signedIn } = reader;
  const { detail } = reader.article;

  // `enabled` holds back only the query. A guest's next article comes with the text and is there
  // as soon as the text is.
  const next = useNextArticle({
    articleId: detail?.article.id,
    chain: chainFromParam(chain),
    fallback: detail?.navigation.next,
    enabled: reader.article.secondaryReady,
  });
  // `onNext` stays undefined until there is an article to open, because `open` would do nothing
  // before. An open sheet makes the celebration wait.
  const celebration = useArticleCelebration({
    detail,
    progress,
    signedIn,
    savedWords: bookmarks.savedWords,
    onNext: next.next ? next.open : undefined,
    waits: interactions.sheet !== null,
  });

  const shareArticle = () => {
    if (!detail) return;
    const url = `${site.url}${articleVersionPath(detail.version.slug)}`;
    // A rejected share is dropped without a message, and the reader stays as it was.
    shareFrom(toolsButtonRef.current, {
      message: `${japaneseTitle(detail)}｜${site.name}\n${url}`,
      url,
    }).catch(() => {});
  };
  // Until the article is there, the empty list makes both counts below 0. With four exercises of
  // which three have a `latestAttempt`, they are 4 and 3, whatever the outcome of the attempts.
  const exercises = detail?.exercises ?? [];
  const tools = buildReaderTools({
    preferences: settings.preferences,
    toggle: settings.toggle,
    toggleFurigana: settings.toggleFurigana,
    audio,
    text,
    comparisonEnabled: interactions.comparisonEnabled,
    // The toggle and its saving come before the gate, whose result isn't used, so being asked to
    // sign in doesn't undo the choice.
    onToggleComparison: () => {
      const { signInTitle, signInGateDetail } = toolScreens.segment;
      // Also a guest's choice is kept: the comparison is there once he has signed in.
      interactions.onToggleComparison((showComparison) => settings.update('showComparison', showComparison));
      requireMember({ title: signInTitle, detail: signInGateDetail });
    },
    isDialogue: Boolean(detail?.dialogue),
    onOpenSheet: interactions.setSheet,
    onPlayVideo: detail?.articleVideoUrl ? openSheet.video : undefined,
    keyVocabularyCount: detail?.keyVocabulary.length ?? 0,
    exerciseCount: exercises.length,
    answeredCount: exercises.filter(({ latestAttempt }) => latestAttempt).length,
    onShare: shareArticle,
  });
  return { next, celebration, tools, toolsButtonRef };
}
