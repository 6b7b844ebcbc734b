import { View } from 'react-native';
import { TextInput } from '@/components/shared/field/text-input';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { CharacterChip } from './stroke-character-picker';
import { MAX_STROKE_CHARACTERS } from './stroke-characters';

const STROKE_SAMPLES = ['永', '日', '書', '語', 'あ', 'カ'];
const MAX_INPUT_LENGTH = 24;

interface StrokeTextInputProps {
  value: string;
  /** Those of its characters that are shown. */
  word: string;
  truncated: boolean;
  onChange: (text: string) => void;
}

/** Asks for the characters to write, and offers some to begin with. */
export function StrokeTextInput({ value, word, truncated, onChange }: StrokeTextInputProps) {
  const text = useT().strokesScreen;
  return (
    <View className="gap-3">
      <View className="justify-center">
        <TextInput
          lang="ja"
          aria-label={text.inputLabel}
          placeholder={text.placeholder(MAX_STROKE_CHARACTERS)}
          placeholderTextColor="subtle"
          value={value}
          onChangeText={onChange}
          maxLength={MAX_INPUT_LENGTH}
          autoCorrect={false}
          returnKeyType="done"
          className="h-12 rounded-control border border-line bg-elevated px-11 text-[17px] text-ink dark:border-line-dark dark:bg-elevated-dark dark:text-ink-dark"
        />
        <View pointerEvents="none" className="absolute left-4">
          <AppIcon name="stroke" size={18} color="subtle" />
        </View>
        {value !== '' && (
          <Pressable
            role="button"
            aria-label={text.clear}
            hitSlop={6}
            onPress={() => onChange('')}
            className="absolute right-4 active:opacity-70"
          >
            <AppIcon name="close-circle" size={18} color="subtle" />
          </Pressable>
        )}
      </View>
      {truncated && (
        <Text className="text-[12px] text-muted dark:text-muted-dark">
          {text.truncated(MAX_STROKE_CHARACTERS)}
        </Text>
      )}
      <View className="flex-row flex-wrap gap-2">
        {STROKE_SAMPLES.map((sample) => (
          <CharacterChip
            key={sample}
            character={sample}
            label={text.sample(sample)}
            selected={word === sample}
            onPress={() => onChange(sample)}
          />
        ))}
      </View>
    </View>
  );
}
