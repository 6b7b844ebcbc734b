/*
 * Shows a word's synonyms and antonyms as two labelled rows of chips under one heading. A press on
 * a chip travels up through onOpenWord, and the caller decides how the page opens.
 */
import type { RelatedWord } from '@wendle/common/contract';
import { View } from 'react-native';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { LookupSection } from './lookup-section';
import { WordChip } from './word-chip';

interface LookupRelationsProps {
  synonyms: readonly RelatedWord[];
  antonyms: readonly RelatedWord[];
  onOpenWord: (text: string) => void;
}

export function LookupRelations({ synonyms, antonyms, onOpenWord }: LookupRelationsProps) {
  const text = useT().reader.lookup;
  // With both lists empty the heading would stand over nothing, so the whole section goes.
  if (synonyms.length + antonyms.length === 0) return null;
  return (
    <LookupSection title={text.relations}>
      <RelationRow label={text.synonyms} words={synonyms} onOpenWord={onOpenWord} />
      <RelationRow label={text.antonyms} words={antonyms} onOpenWord={onOpenWord} />
    </LookupSection>
  );
}

/**
 * Applies to each row by itself: with six synonyms and one antonym, four and one are shown.
 */
const SHOWN_WORDS = 4;

function RelationRow({
  label,
  words,
  onOpenWord,
}: {
  label: string;
  words: readonly RelatedWord[];
  onOpenWord: (text: string) => void;
}) {
  // One list can be empty while the other isn't; its label is then left out too.
  if (words.length === 0) return null;
  return (
    <View className="flex-row flex-wrap items-center gap-2">
      <Text className="min-w-8 text-[12px] text-muted dark:text-muted-dark">{label}</Text>
      {words.slice(0, SHOWN_WORDS).map((word) => (
        <WordChip key={word.written} word={word} onOpenWord={onOpenWord} />
      ))}
    </View>
  );
}
