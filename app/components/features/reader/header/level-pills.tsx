import type { ArticleDetail } from '@wendle/common/contract';
import { View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';
import { jlptLabel } from '@/lib/articles/jlpt-label';
import { ButtonFill } from './bar-button';
import { jlptLevelOrder } from './jlpt-level-order';

interface LevelPillsProps {
  detail: ArticleDetail;
  onSwitchVersion: (slug: string) => void;
  /** Over a cover: how solid the bar behind the pills is. Without it the pills are outlined. */
  solidity?: SharedValue<number>;
}

/** The levels at which a story can be read. */
export function LevelPills({ detail: { version, versions }, onSwitchVersion, solidity }: LevelPillsProps) {
  const { switchLevel } = useT().readerScreen;
  if (versions.length < 2) return null;
  const inOrder = [...versions].sort((a, b) => jlptLevelOrder(a.jlptLevel) - jlptLevelOrder(b.jlptLevel));
  return inOrder.map(({ id, slug, jlptLevel, readCompleted }) => {
    const selected = id === version.id;
    const label = jlptLabel(jlptLevel);
    return (
      <Pressable
        key={id}
        role="button"
        aria-label={switchLevel(label)}
        aria-selected={selected}
        disabled={selected}
        hitSlop={4}
        onPress={() => onSwitchVersion(slug)}
        className={cn(
          'h-9 flex-row items-center justify-center gap-0.5 overflow-hidden rounded-full px-3 active:opacity-70',
          selected && 'bg-ink dark:bg-ink-dark',
          !selected && solidity && 'bg-elevated/90 dark:bg-elevated-dark/90',
          !selected && !solidity && 'border border-line-strong dark:border-line-strong-dark',
        )}
      >
        {solidity && !selected && <ButtonFill solidity={solidity} />}
        <Text
          maxFontSizeMultiplier={1.3}
          className={cn(
            'text-[13px] font-bold',
            selected ? 'text-on-ink dark:text-on-ink-dark' : 'text-ink dark:text-ink-dark',
          )}
        >
          {label}
        </Text>
        {readCompleted && !selected && (
          <View>
            <AppIcon name="checkmark" size={11} color="success" />
          </View>
        )}
      </Pressable>
    );
  });
}
