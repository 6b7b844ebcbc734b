/*
 * Draws the title of a section in one shared style, marked as a heading for screen readers.
 */
import { Text } from '@/components/shared/text/text';

export function SectionTitle({ children }: { children: string }) {
  return (
    <Text role="heading" className="font-bold text-[18px] text-ink leading-[25px] dark:text-ink-dark">
      {children}
    </Text>
  );
}
