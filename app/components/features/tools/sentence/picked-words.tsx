/*
 * Shows the chosen words as removable chips, with the count against the maximum, a hint while none
 * is chosen and an add chip while there is room. The list belongs to the parent; presses are
 * reported through onRemove and onAdd and change nothing here.
 */
import { View } from 'react-native';
import { Chip } from '@/components/shared/button/chip';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { pickReading, type SentencePick } from './sentence-picks';

interface PickedWordsProps {
  /**
   * Texts must be unique in the list: the text is the React key and the one thing onRemove gets to
   * find the pick.
   */
  picks: readonly SentencePick[];
  min: number;
  max: number;
  busy: boolean;
  onAdd: () => void;
  onRemove: (text: string) => void;
}

/** The words that the text is to be built with. */
export function PickedWords({ picks, min, max, busy, onAdd, onRemove }: PickedWordsProps) {
  const texts = useT().sentenceBuilder;
  // Announces the busy state on the chips; the busy test in each onPress is what keeps a press
  // from reaching the parent.
  const accessibilityState = { disabled: busy };
  return (
    <SurfaceCard className="gap-3 p-4">
      <Text role="heading" className="text-[15px] font-bold text-ink dark:text-ink-dark">
        {texts.picked(picks.length, max)}
      </Text>
      {picks.length === 0 && (
        <Text className="text-[13px] leading-[20px] text-muted dark:text-muted-dark">
          {texts.pickHint(min, max)}
        </Text>
      )}
      <View className="flex-row flex-wrap gap-2">
        {picks.map((pick) => (
          <Chip
            key={pick.text}
            selected
            lang="ja"
            label={[pick.text, pickReading(pick)].filter(Boolean).join(' ')}
            iconElement={<AppIcon name="close" size={13} color="brandDark" />}
            accessibilityLabel={texts.removeWord(pick.text)}
            accessibilityState={accessibilityState}
            onPress={() => !busy && onRemove(pick.text)}
          />
        ))}
        {picks.length < max && (
          <Chip
            icon="plus"
            label={texts.addWords}
            accessibilityState={accessibilityState}
            onPress={() => !busy && onAdd()}
          />
        )}
      </View>
    </SurfaceCard>
  );
}
