import { memo } from 'react';
import { View } from 'react-native';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { LevelIcon } from '@/components/shared/icon/level-icon';
import { Pressable } from '@/components/shared/press/pressable';
import { Badge } from '@/components/shared/status/badge';
import { Text } from '@/components/shared/text/text';
import { ABILITY_BAND_TONE } from '@/components/shared/theme/ability-band-theme';
import { useT } from '@/i18n';
import { Avatar, Initial } from './avatar';
import { formatJlptLevelLabel, getAbilityBandForJlpt } from './level-format';
import type { Identity } from './use-identity';

interface IdentityHeaderProps extends Identity {
  onPress: () => void;
}

export const IdentityHeader = memo(function IdentityHeader({
  displayName,
  email,
  image,
  level,
  onPress,
}: IdentityHeaderProps) {
  const { editProfile } = useT().profile;
  const levelLabel = formatJlptLevelLabel(level);
  const band = getAbilityBandForJlpt(level);
  return (
    <Pressable
      role="button"
      aria-label={editProfile(displayName)}
      onPress={onPress}
      className="flex-row items-center gap-4 active:opacity-70"
    >
      <Avatar image={image}>
        <Initial name={displayName} />
      </Avatar>
      <View className="min-w-0 flex-1 items-start gap-0.5">
        <Text numberOfLines={1} className="max-w-full font-bold text-[24px] text-ink dark:text-ink-dark">
          {displayName}
        </Text>
        {email ? (
          <Text numberOfLines={1} className="max-w-full text-[13px] text-muted dark:text-muted-dark">
            {email}
          </Text>
        ) : null}
        {levelLabel && (
          <Badge
            className="mt-1.5"
            label={levelLabel}
            tone={band ? ABILITY_BAND_TONE[band] : 'brand'}
            leading={band && <LevelIcon band={band} size={13} />}
          />
        )}
      </View>
      <AppIcon name="chevron-forward" size={18} color="subtle" />
    </Pressable>
  );
});
