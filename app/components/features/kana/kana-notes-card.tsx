/*
 * Shows the notes that apply to one kana, with a link to the general rules below them. The common
 * package picks the note keys, and the messages supply the text for each key.
 */
import { type KanaEntry, kanaNoteKeys } from '@wendle/common';
import { router } from 'expo-router';
import { View } from 'react-native';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { KanaCard } from './kana-card';

export function KanaNotesCard({ entry }: { entry: KanaEntry }) {
  const { detail, notes } = useT().kanaChart;
  const keys = kanaNoteKeys(entry);
  // Without notes the whole card goes, the link to the rules included.
  if (keys.length === 0) return null;
  // The link passes tab "rules" in the address, which the kana screen reads as its starting tab.
  return (
    <KanaCard title={detail.notesTitle}>
      {keys.map((key) => (
        <View key={key} className="flex-row gap-2.5">
          <AppIcon name="lightbulb-outline" size={18} color="brand" />
          <Text className="min-w-0 flex-1 text-[14px] text-ink leading-[22px] dark:text-ink-dark">
            {notes[key]}
          </Text>
        </View>
      ))}
      <Pressable
        role="link"
        hitSlop={8}
        onPress={() => router.push({ pathname: '/kana', params: { tab: 'rules' } })}
        className="self-start active:opacity-70"
      >
        <Text className="font-semibold text-[14px] text-brand-dark dark:text-brand-light">
          {detail.rulesLink}
        </Text>
      </Pressable>
    </KanaCard>
  );
}
