import { getLanguageLabel, type PrimaryLanguageCode } from '@wendle/common';
import { View } from 'react-native';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { IconSectionHeading } from '../../dictionary/word-page/detail-section';

interface FuriganaTranslationCardProps {
  /** Empty until there is one. */
  translation: string;
  language: PrimaryLanguageCode;
  loading: boolean;
  onTranslate: () => void;
}

export function FuriganaTranslationCard({
  translation,
  language,
  loading,
  onTranslate,
}: FuriganaTranslationCardProps) {
  const { translationTitle, translateHint, translate } = useT().toolScreens.furigana;
  return (
    <SurfaceCard className="gap-3 p-4">
      <IconSectionHeading size="card" icon="translation" tone="accent" title={translationTitle} />
      {translation ? (
        <Text selectable lang={language} className="text-[15px] leading-[24px] text-ink dark:text-ink-dark">
          {translation}
        </Text>
      ) : (
        <View className="items-start gap-3">
          <Text className="text-[13px] text-muted dark:text-muted-dark">
            {translateHint(getLanguageLabel(language))}
          </Text>
          <ChunkyButton
            size="sm"
            variant="soft"
            icon="sparkles"
            label={translate}
            loading={loading}
            onPress={onTranslate}
          />
        </View>
      )}
    </SurfaceCard>
  );
}
