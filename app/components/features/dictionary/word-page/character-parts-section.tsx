import type { CharacterPart, VocabularyDetail } from '@wendle/common/contract';
import { router } from 'expo-router';
import { View } from 'react-native';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { ToneIcon } from '@/components/shared/icon/tone-icon';
import { ListRow } from '@/components/shared/list/list-row';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { wordParams } from '../word-params';
import { characterPartsFor, partReadings } from './character-parts';
import { DetailSection } from './detail-section';
import { jlptLevelText } from './level-text';

/** The kanji that the word is written with. */
export function CharacterPartsSection({ detail }: { detail: VocabularyDetail }) {
  const { characterParts } = useT().vocabulary.detail;
  const parts = characterPartsFor(detail);
  if (parts.length === 0) return null;
  const readings = partReadings(detail);
  return (
    <DetailSection title={characterParts} icon="apps" tone="accent" flush>
      {parts.map((part, index) => (
        <CharacterRow key={index} part={part} reading={readings.get(part.character) ?? part.reading} />
      ))}
    </DetailSection>
  );
}

function CharacterRow({ part, reading }: { part: CharacterPart; reading: string }) {
  const messages = useT();
  const { character, definitionEn, jlptLevel, jlptLevelEstimated, hasEntry } = part;
  return (
    <ListRow
      leading={
        <ToneIcon size="lg" tone="accent">
          <Text lang="ja" className="text-[22px] text-accent dark:text-accent-mode-dark">
            {character}
          </Text>
        </ToneIcon>
      }
      title={reading || character}
      titleLang="ja"
      titleLines={2}
      detail={definitionEn}
      detailLines={1}
      accessibilityLabel={`${character} ${reading}`.trim()}
      trailing={
        <View className="flex-row items-center gap-2">
          {jlptLevel && <LevelNote>{jlptLevelText(jlptLevel, jlptLevelEstimated, messages)}</LevelNote>}
          {hasEntry && <AppIcon name="chevron-forward" size={17} color="subtle" />}
        </View>
      }
      onPress={
        hasEntry
          ? () => router.push({ pathname: '/vocabulary/[text]', params: wordParams(character) })
          : undefined
      }
    />
  );
}

export const LevelNote = ({ children }: { children: string }) => (
  <Text className="font-bold text-[11px] text-muted dark:text-muted-dark">{children}</Text>
);
