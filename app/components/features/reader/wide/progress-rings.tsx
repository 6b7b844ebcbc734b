import type { ArticleProgress } from '@wendle/common/contract';
import { View } from 'react-native';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';
import { PROGRESS_STEPS } from '../visit/progress-steps';

/** The three steps of an article, ringed as they are done. */
export function ProgressRings({ progress }: { progress: ArticleProgress | null }) {
  const { steps } = useT().readerScreen;
  return (
    <View className="flex-row gap-2">
      {PROGRESS_STEPS.map(({ step, icon }) => {
        const done = progress?.[step] ?? false;
        return (
          <View
            key={step}
            accessible
            role="img"
            aria-label={steps.state(steps[step], done)}
            className="flex-1 items-center gap-2 rounded-control border border-line bg-elevated py-3 dark:border-line-dark dark:bg-elevated-dark"
          >
            <View
              className={cn(
                'size-11 items-center justify-center rounded-full border-[3px]',
                done
                  ? 'border-success bg-success-soft dark:border-success-mode-dark dark:bg-success-soft-dark'
                  : 'border-line dark:border-line-dark',
              )}
            >
              <AppIcon name={icon} size={18} color={done ? 'success' : 'subtle'} />
            </View>
            <Text className="text-[12px] font-medium text-muted dark:text-muted-dark">{steps[step]}</Text>
          </View>
        );
      })}
    </View>
  );
}
