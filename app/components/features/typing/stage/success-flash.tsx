import { useEffect } from 'react';
import { View } from 'react-native';
import { Text } from '@/components/shared/text/text';
import { useStableCallback } from '@/lib/use-stable-callback';
import type { AnswerNotice } from '../engine/free-input';
import { useAnswerNotice } from './use-answer-notice';

const FLASH_MS = 2400;

/** Says for a moment how the item before is written. */
export function SuccessFlash({ notice, onEnd }: { notice: AnswerNotice | null; onEnd: () => void }) {
  const text = useAnswerNotice(notice);
  const end = useStableCallback(onEnd);
  useEffect(() => {
    if (text === null) return;
    const timer = setTimeout(end, FLASH_MS);
    return () => clearTimeout(timer);
  }, [text, end]);
  if (text === null) return null;
  return (
    <View
      role="status"
      aria-live="polite"
      className="self-center rounded-pill bg-success-soft px-3.5 py-1.5 dark:bg-success-soft-dark"
    >
      <Text className="text-center font-medium text-[13px] text-success dark:text-success-mode-dark">
        {text}
      </Text>
    </View>
  );
}
