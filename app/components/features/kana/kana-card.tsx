import type { ReactNode } from 'react';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { Text } from '@/components/shared/text/text';

interface KanaCardProps {
  title: string;
  description?: string;
  children: ReactNode;
}

/** A titled part of a kana's page. */
export const KanaCard = ({ title, description, children }: KanaCardProps) => (
  <SurfaceCard className="gap-3 p-4">
    <CardTitle title={title} description={description} />
    {children}
  </SurfaceCard>
);

export const CardTitle = ({ title, description }: Omit<KanaCardProps, 'children'>) => (
  <>
    <Text role="heading" className="font-bold text-[17px] text-ink dark:text-ink-dark">
      {title}
    </Text>
    {description && (
      <Text className="-mt-2 text-[13px] text-muted leading-[20px] dark:text-muted-dark">{description}</Text>
    )}
  </>
);
