/*
 * Centred small text below an embed, or nothing when the caption is empty.
 */
import { Text } from '@/components/shared/text/text';

export function EmbedCaption({ caption }: { caption: string }) {
  if (!caption) return null;
  return (
    <Text className="mt-2.5 text-center text-[13px] text-muted leading-[19px] dark:text-muted-dark">
      {caption}
    </Text>
  );
}
