/*
 * Shows the origin text in a collapsible section, where it can be selected and copied.
 */
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { DetailSection } from './detail-section';

/** Where an expression comes from. */
export function OriginSection({ origin }: { origin: string | null }) {
  // The hook stands before the early return, as React needs the same hooks on each render.
  const { expressionOrigin } = useT().vocabulary.detail;
  if (!origin) return null;
  return (
    <DetailSection title={expressionOrigin} icon="lightbulb-outline" tone="warning" collapsible>
      <Text selectable className="text-[14px] text-ink leading-[24px] dark:text-ink-dark">
        {origin}
      </Text>
    </DetailSection>
  );
}
