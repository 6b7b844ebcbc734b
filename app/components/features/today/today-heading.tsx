import { Text } from '@/components/shared/text/text';

export function TodayHeading({ children }: { children: string }) {
  return (
    <Text role="heading" className="font-bold text-[17px] text-ink leading-[24px] dark:text-ink-dark">
      {children}
    </Text>
  );
}
