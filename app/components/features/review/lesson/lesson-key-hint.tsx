import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';

/** In the form for texts: some devices draw a picture of it. */
const RETURN = '\u21B5\uFE0E';

/** Names the keys of a question; 0 choices leave out the numbers. */
export function LessonKeyHint({ choices = 4 }: { choices?: number }) {
  const { keys } = useT().widePages;
  return (
    <View
      accessible
      role="img"
      aria-label={keys.hintLabel(choices)}
      className="flex-row flex-wrap items-center justify-center gap-x-3 gap-y-1.5"
    >
      {choices > 0 && (
        <Hint text={keys.hintChoose}>
          <KeyCap label="1" />
          <Text className="text-[12px] text-subtle dark:text-subtle-dark">–</Text>
          <KeyCap label={String(choices)} />
        </Hint>
      )}
      <Hint text={keys.hintNext}>
        <KeyCap label={RETURN} />
      </Hint>
      <Hint text={keys.hintPlay}>
        <KeyCap label={keys.space} />
      </Hint>
    </View>
  );
}

const Hint = ({ text, children }: { text: string; children: ReactNode }) => (
  <View className="flex-row items-center gap-1.5">
    {children}
    <Text className="text-[12px] text-subtle dark:text-subtle-dark">{text}</Text>
  </View>
);

const KeyCap = ({ label }: { label: string }) => (
  <View className="h-[22px] min-w-[22px] items-center justify-center rounded-[6px] border border-line-strong px-1.5 dark:border-line-strong-dark">
    <Text className="font-semibold text-[11px] text-muted dark:text-muted-dark">{label}</Text>
  </View>
);
