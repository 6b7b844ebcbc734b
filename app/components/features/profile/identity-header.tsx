import { memo } from 'react';
import { View } from 'react-native';
import { LevelIcon } from '@/components/shared/icon/level-icon';
import { Badge } from '@/components/shared/status/badge';
import { Text } from '@/components/shared/text/text';
import { ABILITY_BAND_TONE } from '@/components/shared/theme/ability-band-theme';
import { Avatar, Initial } from './avatar';
import { formatJlptLevelLabel, getAbilityBandForJlpt } from './level-format';
import type { Identity } from './use-identity';

export const IdentityHeader = memo(function IdentityHeader({ displayName, email, image, level }: Identity) {
  const levelLabel = formatJlptLevelLabel(level);
  const band = getAbilityBandForJlpt(level);
  return (
    <View className="flex-row items-center gap-4">
      <Avatar image={image}>
        <Initial name={displayName} />
      </Avatar>
      <View className="min-w-0 flex-1 items-start gap-0.5">
        <Text
          role="heading"
          numberOfLines={1}
          className="max-w-full font-bold text-[24px] text-ink dark:text-ink-dark"
        >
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
    </View>
  );
});
