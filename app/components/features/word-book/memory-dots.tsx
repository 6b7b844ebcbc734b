import { View } from 'react-native';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';

const DOTS = [1, 2, 3, 4, 5];

/** How firmly a word is remembered, from 0 to 5. */
export function MemoryDots({ level }: { level: number }) {
  const { memory } = useT().wordBook.row;
  const filled = Math.min(DOTS.length, Math.max(0, Math.round(level)));
  return (
    <View accessible role="img" aria-label={memory(filled)} className="flex-row gap-1">
      {DOTS.map((dot) => (
        <View
          key={dot}
          className={cn(
            'size-2 rounded-full',
            dot <= filled ? 'bg-brand dark:bg-brand-mode-dark' : 'bg-line-strong dark:bg-line-strong-dark',
          )}
        />
      ))}
    </View>
  );
}
