import { View } from 'react-native';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { Sheet } from '@/components/shared/sheet/sheet';
import { StateView } from '@/components/shared/status/state-view';
import { useT } from '@/i18n';

interface TopicStudyDoneSheetProps {
  visible: boolean;
  onClose: () => void;
  /** Where the topic has pictures enough. Both are called once the sheet has gone. */
  onQuiz?: () => void;
  onTyping: () => void;
}

/** Says that nothing is left to learn, and what else can be done with the words. */
export function TopicStudyDoneSheet({ visible, onClose, onQuiz, onTyping }: TopicStudyDoneSheetProps) {
  const { topicStudy, vocabularyTopics } = useT();
  const { learn, quiz } = topicStudy;
  return (
    <Sheet title={learn.action} closeButton visible={visible} onClose={onClose}>
      {({ close }) => (
        <View className="gap-3">
          <StateView
            compact
            tone="success"
            icon="checkmark-circle"
            title={learn.doneTitle}
            detail={learn.doneDetail}
          />
          {onQuiz && (
            <ChunkyButton label={quiz.action} icon="albums-outline" onPress={() => close().then(onQuiz)} />
          )}
          <ChunkyButton
            label={vocabularyTopics.detail.actions.typing}
            icon="keyboard"
            variant={onQuiz ? 'outline' : 'brand'}
            onPress={() => close().then(onTyping)}
          />
        </View>
      )}
    </Sheet>
  );
}
