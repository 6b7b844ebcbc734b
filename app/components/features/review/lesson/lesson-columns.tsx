import type { ReactNode } from 'react';
import { View } from 'react-native';
import { cn } from '@/components/shared/theme/cn';
import { useLowWindow } from '../../typing/stage/use-stage-room';

/** What is asked above what answers it; beside it on a phone held sideways, which has no room for both. */
export function LessonColumns({ asked, answer }: { asked: ReactNode; answer: ReactNode }) {
  const isLow = useLowWindow();
  return (
    <View className={cn(isLow && 'flex-row items-start gap-5')}>
      <View className={cn(isLow && 'w-2/5')}>{asked}</View>
      <View className={cn(isLow && 'flex-1')}>{answer}</View>
    </View>
  );
}
