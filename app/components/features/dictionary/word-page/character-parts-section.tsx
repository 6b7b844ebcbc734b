import type { CharacterPart, VocabularyDetail } from '@wendle/common/contract';
import { router } from 'expo-router';
import { View } from 'react-native';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { ToneIcon } from '@/components/shared/icon/tone-icon';
import { ListRow } from '@/components/shared/list/list-row';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { wordParams } from '../word-params';
import { DetailSection } from './detail-section';
import { jlptLevelText } from './level-text';

/** The kanji that the word is written with. */
export function CharacterPartsSection({ detail }: { detail: VocabularyDetail }) {
  const { characterParts } = useT().vocabulary.detail;
  const parts =
    detail.entryType === 'kanji'
      ? []
      : detail.characterParts.filter(({ character }) => character !== detail.written);
  if (parts.length === 0) return null;
  return (
    <DetailSection title={characterParts} icon="apps" tone="accent" flush>
      {parts.map((part, index) => (
        <CharacterRow key={index} part={part} />
      ))}
    </DetailSection>
  );
}

function CharacterRow({ part }: { part: CharacterPart }) {
  const messages = useT();
  const { character, reading, definitionEn, jlptLevel, jlptLevelEstimated, hasEntry } = part;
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
