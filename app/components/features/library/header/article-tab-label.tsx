import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { MAX_TAB_FONT_SCALE } from './use-article-tab-fit';

/** The text of a tab, on the tab itself and where its width is measured. */
export function ArticleTabLabel({
  label,
  fontSize,
  active,
}: {
  label: string;
  fontSize: number;
  active: boolean;
}) {
  return (
    <Text
      numberOfLines={1}
      maxFontSizeMultiplier={MAX_TAB_FONT_SCALE}
      className={cn(
        'leading-[26px] tracking-[-0.3px]',
        active ? 'font-bold text-ink dark:text-ink-dark' : 'font-semibold text-muted dark:text-muted-dark',
      )}
      style={{ fontSize }}
    >
      {label}
    </Text>
  );
}
