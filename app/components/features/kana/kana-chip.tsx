import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';

interface KanaChipProps {
  kana: string;
  onPress: (kana: string) => void;
  active?: boolean;
}

export function KanaChip({ kana, onPress, active = false }: KanaChipProps) {
  const { openKana } = useT().kanaChart;
  return (
    <Pressable
      role="button"
      aria-label={openKana(kana, '')}
      aria-selected={active}
      hitSlop={4}
      onPress={() => onPress(kana)}
      className={cn(
        'min-h-9 min-w-10 items-center justify-center rounded-[12px] border px-2.5 active:opacity-70',
        active
          ? 'border-brand bg-brand-soft dark:border-brand-mode-dark dark:bg-brand-soft-dark'
          : 'border-line bg-elevated dark:border-line-dark dark:bg-elevated-dark',
      )}
    >
      <Text
        lang="ja"
        className={cn(
          'font-bold text-[17px]',
          active ? 'text-brand-dark dark:text-brand-light' : 'text-ink dark:text-ink-dark',
        )}
      >
        {kana}
      </Text>
    </Pressable>
  );
}
