import { View } from 'react-native';
import { Text } from '@/components/shared/text/text';
import { sessionAccuracy, sessionCpm, type TypingSessionState } from '../engine/typing-session';
import { MONO } from '../target/mono';
import { useRunClock } from './use-run-clock';

interface StageHeaderProps {
  title: string;
  session: TypingSessionState;
}

/** What is practised, and how it goes. */
export function StageHeader({ title, session }: StageHeaderProps) {
  const now = useRunClock(session.status === 'running');
  const cpm = sessionCpm(session, now);
  const done = session.itemDone.filter(Boolean).length;
  return (
    <View className="gap-2.5">
      <View className="flex-row items-center gap-2.5">
        <Text
          numberOfLines={1}
          className="min-w-0 flex-1 font-semibold text-[13px] text-brand-dark dark:text-brand-light"
        >
          {title}
        </Text>
        <Text className="text-[13px] text-ink dark:text-ink-dark" style={MONO}>
          {`${Math.round(sessionAccuracy(session) * 100)}%`}
        </Text>
        {cpm > 0 && (
          <Text className="text-[13px] text-muted dark:text-muted-dark" style={MONO}>
            {cpm}
          </Text>
        )}
        <View className="rounded-pill bg-ink px-2.5 py-0.5 dark:bg-ink-dark">
          <Text className="text-[12px] text-on-ink dark:text-on-ink-dark" style={MONO}>
            {`${session.combo}×`}
          </Text>
        </View>
      </View>
      <View className="h-1.5 overflow-hidden rounded-pill bg-line dark:bg-line-dark">
        <View
          className="h-full rounded-pill bg-brand dark:bg-brand-mode-dark"
          style={{ width: `${session.count === 0 ? 0 : (done / session.count) * 100}%` }}
        />
      </View>
    </View>
  );
}
