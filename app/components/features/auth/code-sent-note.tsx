import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';

export function CodeSentNote({ address }: { address: string | null }) {
  const { fields } = useT().auth;
  if (!address) return null;
  return (
    <Text
      role="status"
      aria-live="polite"
      className="text-[13px] leading-[20px] text-muted dark:text-muted-dark"
    >
      {fields.codeSentTo(address)}
    </Text>
  );
}
