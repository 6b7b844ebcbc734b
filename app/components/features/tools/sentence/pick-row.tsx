/*
 * Draws one word of the picker as a checkbox row, with its reading, one line of its definition and
 * its JLPT level where these exist. Selection is owned by the parent: a press hands back the whole
 * item and changes nothing here.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { Pressable } from '@/components/shared/press/pressable';
import { Badge } from '@/components/shared/status/badge';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { jlptLabel } from '@/lib/articles/jlpt-label';
import { pickReading, type SentencePick } from './sentence-picks';

interface PickRowProps {
  item: SentencePick;
  selected: boolean;
  onToggle: (item: SentencePick) => void;
}

/**
 * Memoised with the default shallow comparison: the row is skipped while item, selected and
 * onToggle keep the same references, so a parent that passes a new onToggle on each render loses
 * this.
 */
export const PickRow = memo(function PickRow({ item, selected, onToggle }: PickRowProps) {
  // Both build a label from the word. It names what a press will do, while aria-checked carries
  // the present state.
  const { select, unselect } = useT().sentenceBuilder.picker;
  const { text, definition, jlptLevel } = item;
  const reading = pickReading(item);
  return (
    <Pressable
      role="checkbox"
      aria-checked={selected}
      aria-label={selected ? unselect(text) : select(text)}
      onPress={() => onToggle(item)}
      className="min-h-14 flex-row items-center gap-3 py-2 active:opacity-70"
    >
      {selected ? (
        <AppIcon name="checkmark-circle" size={22} color="brand" />
      ) : (
        <View className="m-px size-5 rounded-full border-2 border-line-strong dark:border-line-strong-dark" />
      )}
      <View className="min-w-0 flex-1 gap-0.5">
        <View className="flex-row flex-wrap items-baseline gap-x-2">
          <Text lang="ja" className="text-[16px] font-bold text-ink dark:text-ink-dark">
            {text}
          </Text>
          {reading !== '' && (
            <Text lang="ja" className="text-[12px] text-muted dark:text-muted-dark">
              {reading}
            </Text>
          )}
        </View>
        {definition !== '' && (
          <Text numberOfLines={1} className="text-[13px] text-muted dark:text-muted-dark">
            {definition}
          </Text>
        )}
      </View>
      {jlptLevel && <Badge tone="brand" label={jlptLabel(jlptLevel)} />}
    </Pressable>
  );
});
