import type { ReactNode } from 'react';
import { View } from 'react-native';
import { RemoteImage } from '@/components/shared/picture/remote-image';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';

/** The first letter of a name, or the fallback's when there is none. */
export function getProfileInitial(name: string, fallback: string): string {
  // Iterating keeps the two halves of a rare character or an emoji together.
  const [first = fallback] = name.trim();
  return first.toUpperCase();
}

/** A learner's picture; without one, what stands in its place. */
export function Avatar({ image, children }: { image?: string | null; children: ReactNode }) {
  const { avatar } = useT().profile;
  if (image) {
    return (
      <RemoteImage
        source={{ uri: image }}
        contentFit="cover"
        alt={avatar}
        className="size-16 rounded-full bg-surface dark:bg-surface-dark"
      />
    );
  }
  return (
    <View
      aria-hidden
      className="size-16 items-center justify-center rounded-full bg-brand-soft dark:bg-brand-soft-dark"
    >
      {children}
    </View>
  );
}

export function Initial({ name }: { name: string }) {
  const { learnerFallback } = useT().profile;
  return (
    <Text className="font-bold text-[26px] text-brand-dark dark:text-brand-light">
      {getProfileInitial(name, learnerFallback.charAt(0))}
    </Text>
  );
}
