import type { ArticleDetail, ArticleProgress, KeyVocabularyItem } from '@wendle/common/contract';
import { router } from 'expo-router';
import type { Ref } from 'react';
import { View } from 'react-native';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { SideSection } from '@/components/shared/layout/web-columns';
import { useSpeech } from '@/components/shared/sound/use-speech';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import type { ArticleAudioControls } from '../audio/use-article-audio';
import { KeyVocabularyList } from '../sheets/key-vocabulary-list';
import type { ReaderTool } from '../tools/build-reader-tools';
import { ReaderToolRows } from '../tools/reader-tool-rows';
import { AudioCard } from './audio-card';
import { ProgressRings } from './progress-rings';
import { SideButton } from './side-button';

interface ReaderSidebarProps {
  detail: ArticleDetail;
  progress: ArticleProgress | null;
  audio: ArticleAudioControls;
  voiceLoading: boolean;
  /** Only where there is no dock. */
  showAudio: boolean;
  /** Where the share sheet is anchored. */
  toolsButtonRef?: Ref<View>;
  savedWords: ReadonlySet<string>;
  tools: readonly ReaderTool[];
  onBeforeSpeak: () => void;
  onLookUpKeyWord: (item: KeyVocabularyItem) => void;
  onToggleKeyWord: (item: KeyVocabularyItem) => void;
  onOpenQuiz: () => void;
}

/** These tools have sections of their own. */
const TOOLS_WITH_SECTION = ['vocabulary', 'quiz'];

const NO_OP = () => {};

/** What goes with the article in wide windows. */
export function ReaderSidebar({
  detail: { exercises, keyVocabulary },
  progress,
  audio,
  voiceLoading,
  showAudio,
  toolsButtonRef,
  savedWords,
  tools,
  onBeforeSpeak,
  onLookUpKeyWord,
  onToggleKeyWord,
  onOpenQuiz,
}: ReaderSidebarProps) {
  const { wideNav, readerScreen } = useT();
  const speech = useSpeech(onBeforeSpeak);
  const answered = exercises.filter(({ latestAttempt }) => latestAttempt).length;
  return (
    <View>
      <SideSection title={wideNav.sideProgress}>
        <ProgressRings progress={progress} />
      </SideSection>
      {showAudio && (
        <SideSection title={wideNav.sideAudio}>
          <AudioCard ref={toolsButtonRef} audio={audio} voiceLoading={voiceLoading} />
        </SideSection>
      )}
      {keyVocabulary.length > 0 && (
        <SideSection title={wideNav.sideWords}>
          <SurfaceCard className="px-4 py-1">
            <KeyVocabularyList
              items={keyVocabulary}
              savedWords={savedWords}
              speech={speech}
              onOpenWord={onLookUpKeyWord}
              onToggleBookmark={onToggleKeyWord}
            />
          </SurfaceCard>
        </SideSection>
      )}
      {exercises.length > 0 && (
        <SideSection
          title={wideNav.sideQuiz}
          right={
            <Text className="text-[12px] text-subtle dark:text-subtle-dark">
              {readerScreen.tools.quizDetail(answered, exercises.length)}
            </Text>
          }
        >
          <SideButton icon="list-check" label={wideNav.quizCount(exercises.length)} onPress={onOpenQuiz} />
        </SideSection>
      )}
      <SideSection title={wideNav.sidePractice}>
        <View className="flex-row gap-2">
          <SideButton
            icon="repeat"
            label={wideNav.practiceReview}
            onPress={() => router.push('/review')}
            className="flex-1"
          />
          <SideButton
            icon="bookmark-outline"
            label={wideNav.practiceWordBook}
            onPress={() => router.push('/word-book')}
            className="flex-1"
          />
        </View>
      </SideSection>
      <SideSection title={wideNav.sideTools}>
        <SurfaceCard className="p-2">
          <ReaderToolRows
            tools={tools.filter(({ key }) => !TOOLS_WITH_SECTION.includes(key))}
            onClose={NO_OP}
          />
        </SurfaceCard>
      </SideSection>
    </View>
  );
}
