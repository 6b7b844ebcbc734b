import { Text } from '@/components/shared/text/text';

export function FieldsNote({ children }: { children: string }) {
  return <Text className="text-[13px] leading-[20px] text-muted dark:text-muted-dark">{children}</Text>;
}
