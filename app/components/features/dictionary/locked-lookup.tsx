import { useContext } from 'react';
import { View } from 'react-native';
import { IconButton } from '@/components/shared/button/icon-button';
import { DrawerTitleIdContext } from '@/components/shared/sheet/use-drawer-presentation';
import { Skeleton, SkeletonGroup } from '@/components/shared/status/skeleton';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { WordSignInCard } from './word-sign-in-card';

interface LockedLookupProps {
  text: string;
  /** Who is using the app isn't known yet. */
  loading: boolean;
  close?: () => Promise<void>;
  onClose?: () => void;
  closeLabel?: string;
}

/** A tapped word, before it is known whether its entry may be shown, and for guests. */
export function LockedLookup({ text, loading, close, onClose, closeLabel }: LockedLookupProps) {
  const titleId = useContext(DrawerTitleIdContext);
  const { close: closeText } = useT().reader.lookup;
  return (
    <View className="gap-4 px-5 pb-5">
      <View className="flex-row items-start gap-3">
        <View id={titleId} className="min-w-0 flex-1">
          <Text lang="ja" className="font-bold text-[30px] text-ink leading-[40px] dark:text-ink-dark">
            {text}
          </Text>
        </View>
        {onClose && (
          <IconButton
            size="compact"
            name="close"
            accessibilityLabel={closeLabel ?? closeText}
            onPress={onClose}
          />
        )}
      </View>
      {loading ? (
        <SkeletonGroup className="gap-2.5">
          <Skeleton width={180} height={16} />
          <Skeleton width={240} height={14} />
        </SkeletonGroup>
      ) : (
        <WordSignInCard word={text} gate="word_lookup" closeFirst={close} />
      )}
    </View>
  );
}
