/*
 * Loads the topic that the route names and shows its page, a failure or a skeleton. Once there is
 * a topic, the body creates the word state and the actions once and hands the same objects to the
 * wide or the phone layout, the selection bar and the sheets. The actions don't open sheets
 * themselves: they call back into the body, whose state decides what is visible. Closing a sheet
 * only resets that state.
 */
import type { TopicDetail } from '@wendle/common/contract';
import { router, useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { View } from 'react-native';
import { IconButton } from '@/components/shared/button/icon-button';
import { StackScreen } from '@/components/shared/layout/stack-screen';
import { StackColumn } from '@/components/shared/layout/stack-screen-layout';
import { useWindowClass } from '@/components/shared/layout/use-window-class';
import { LoadFailed } from '@/components/shared/status/load-failed';
import { Skeleton, SkeletonGroup } from '@/components/shared/status/skeleton';
import { StateView } from '@/components/shared/status/state-view';
import { useT } from '@/i18n';
import { isGone } from '@/lib/rpc-error-info';
import { shareText } from '@/platform/share';
import { VocabularyWorksheetSheet } from '../../worksheet/vocabulary-worksheet-sheet';
import { TopicHandoutSheet } from '../handout/topic-handout-sheet';
import { openWordPage, topicWebUrl } from '../open-topic';
import { TopicPictureQuizSheet } from '../quiz/topic-picture-quiz-sheet';
import { TopicStudyDoneSheet } from '../study/topic-study-done-sheet';
import { useTopicLanguages } from '../topic-languages';
import { useTopicDetail } from '../topic-queries';
import { topicWordDefinition } from '../topic-words';
import { TopicPhoneList } from './topic-phone-list';
import { TopicPictureViewer } from './topic-picture-viewer';
import { TopicSelectionBar } from './topic-selection-bar';
import { TopicWidePage } from './topic-wide-page';
import { useTopicActions } from './use-topic-actions';
import { useTopicWords } from './use-topic-words';

export function TopicDetailScreen() {
  const { shelf, detail: texts } = useT().vocabularyTopics;
  const parameters = useLocalSearchParams();
  // A slug that is absent or repeated falls back to a string, so the query and the share link
  // don't have to deal with undefined.
  const slug = single(parameters.slug) ?? '';
  const topic = useTopicDetail(slug);
  const { language } = useTopicLanguages();
  // Every window class but the compact one gets the wide page.
  const wide = useWindowClass() !== 'compact';
  // Data is looked at before the error, so a topic that is already here stays on screen when a
  // later refetch fails. The failure view is for a topic that has no data at all.
  const { data: detail } = topic;
  return (
    <StackScreen
      scroll={false}
      width={wide ? 'web' : 'page'}
      title={detail ? topicTitle(detail) : shelf.title}
      japanese={detail?.nameJa}
      subtitle={detail && texts.title}
      right={
        detail && (
          <IconButton
            name="share-social-outline"
            accessibilityLabel={texts.share}
            onPress={() => shareText(topicWebUrl(slug, language)).catch(() => {})}
          />
        )
      }
    >
      {detail ? (
        <TopicDetailBody
          key={detail.slug}
          detail={detail}
          focusWord={single(parameters.word)}
          placeholder={topic.isPlaceholderData}
          refetch={topic.refetch}
          wide={wide}
        />
      ) : topic.isError ? (
        <TopicFailed error={topic.error} onRetry={topic.refetch} />
      ) : (
        <TopicDetailSkeleton />
      )}
    </StackScreen>
  );
}

/**
 * The screen keys this body by slug. Another topic therefore mounts it anew, and no selection,
 * open sheet or chosen band is carried over from the one before.
 */
interface TopicDetailBodyProps {
  detail: TopicDetail;
  /**
   * The text of the word that the route asks for; it is passed to the phone list alone.
   */
  focusWord?: string;
  placeholder: boolean;
  refetch: () => Promise<unknown>;
  wide: boolean;
}

function TopicDetailBody({ detail, focusWord, placeholder, refetch, wide }: TopicDetailBodyProps) {
  // This one state serves the page, the selection bar and the picture viewer, so a word that is
  // selected or played in one of them shows as such in the others.
  const words = useTopicWords(detail);
  const [quizShown, setQuizShown] = useState(false);
  const [doneShown, setDoneShown] = useState(false);
  // The texts to put on the worksheet, which also serve as its visibility: the sheet is open while
  // there is at least one, and closing it empties the list. The sheet gets the words in the
  // topic's order, not in the order of this list, because detail.words is what is filtered.
  const [written, setWritten] = useState<readonly string[]>([]);
  // Unlike the worksheet, the handout needs a flag of its own, since an empty list is a valid
  // request that stands for the whole topic. Closing turns off only the flag and leaves the words
  // as they were.
  const [handout, setHandout] = useState<{ shown: boolean; words: readonly string[] }>({
    shown: false,
    words: [],
  });
  // These callbacks are how the actions reach the sheets. Handing over texts or setting a flag is
  // enough to open one, as each sheet reads its visibility from the state above.
  const actions = useTopicActions(detail, {
    worksheet: setWritten,
    handout: (texts) => setHandout({ shown: true, words: texts }),
    openQuiz: () => setQuizShown(true),
    openStudyDone: () => setDoneShown(true),
  });
  // Both layouts take exactly these props, so anything that either of them needs should be added
  // to TopicPageProps.
  const page = { detail, words, actions, placeholder, refetch };
  return (
    <>
      {wide ? <TopicWidePage {...page} /> : <TopicPhoneList {...page} focusWord={focusWord} />}
      {words.selecting && (
        <TopicSelectionBar
          selected={[...words.selected]}
          actions={actions}
          onCancel={() => words.setSelecting(false)}
          onClear={() => words.setSelected([])}
          onSelectShown={() => words.setSelected(words.shown.map(({ text }) => text))}
        />
      )}
      <TopicPictureViewer
        words={words.pictureWords}
        index={words.viewer}
        onClose={() => words.setViewer(null)}
        onOpenWord={(word) => {
          // The viewer's index is cleared before leaving, so that the large picture doesn't stay
          // open on this screen behind the word's page.
          words.setViewer(null);
          openWordPage(word);
        }}
        onPlay={words.play}
        statusOf={words.wordStatus}
      />
      <VocabularyWorksheetSheet
        words={detail.words
          .filter(({ text }) => written.includes(text))
          .map((word) => ({ text: word.text, reading: word.reading, definition: topicWordDefinition(word) }))}
        visible={written.length > 0}
        onClose={() => setWritten([])}
      />
      <TopicHandoutSheet
        detail={detail}
        initialBand={words.band}
        selectedWords={handout.words}
        visible={handout.shown}
        onClose={() => setHandout((before) => ({ ...before, shown: false }))}
      />
      <TopicPictureQuizSheet detail={detail} visible={quizShown} onClose={() => setQuizShown(false)} />
      <TopicStudyDoneSheet
        visible={doneShown}
        onClose={() => setDoneShown(false)}
        onQuiz={actions.quizCount > 0 ? actions.openQuiz : undefined}
        onTyping={() => actions.typing(detail.words.map(({ text }) => text))}
      />
    </>
  );
}

/** A topic that doesn't exist won't be there the next time either. */
function TopicFailed({ error, onRetry }: { error: unknown; onRetry: () => void }) {
  const { shelf, detail: texts } = useT().vocabularyTopics;
  // Any other failure may pass, so it offers to try again. A topic that is gone offers the list of
  // topics instead, and replace takes this page out of the history so that going back doesn't lead
  // to it again.
  if (!isGone(error)) return <LoadFailed texts={texts} onRetry={onRetry} />;
  return (
    <StateView
      icon="apps"
      title={texts.loadFailed}
      actionLabel={shelf.allLabel}
      onAction={() => router.replace('/topics')}
    />
  );
}

/**
 * Roughly the outline of a topic's page, a card, some lines and two tiles, shown while there is
 * neither data nor an error.
 */
const TopicDetailSkeleton = () => (
  <StackColumn>
    <SkeletonGroup className="gap-3">
      <Skeleton width="100%" height={150} className="rounded-card" />
      <Skeleton width="70%" height={36} />
      <Skeleton width="100%" height={40} />
      <View className="flex-row gap-3">
        <Skeleton width={132} height={176} className="rounded-card" />
        <Skeleton width={132} height={176} className="rounded-card" />
      </View>
    </SkeletonGroup>
  </StackColumn>
);

/**
 * Names the topic in both languages: 果物 and Fruit become "果物 · Fruit". Where the two names are the
 * same, it is given only once.
 */
const topicTitle = ({ nameJa, name }: TopicDetail): string =>
  name === '' || name === nameJa ? nameJa : `${nameJa} · ${name}`;

/** A parameter that was given more than once counts as absent. */
const single = (parameter: string | string[] | undefined): string | undefined =>
  typeof parameter === 'string' ? parameter : undefined;
