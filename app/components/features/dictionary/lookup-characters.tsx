import { useQueries } from '@tanstack/react-query';
import type { VocabularyDetail } from '@wendle/common/contract';
import { useState } from 'react';
import { View } from 'react-native';
import type { Speech } from '@/components/shared/sound/use-speech';
import { useAuthState } from '@/lib/auth-state';
import { CharacterCard, type CharacterFacts } from './character-card';
import { KANJI, kanjiReadings } from './kanji-readings';
import type { WordLookupState } from './use-word-lookup';
import { wordDetailQuery } from './word-detail-query';

interface LookupCharactersProps {
  word: WordLookupState;
  speech: Speech;
  onOpenWord: (text: string) => void;
}

/** The kanji of a word, one card each. */
export function LookupCharacters({ word, speech, onOpenWord }: LookupCharactersProps) {
  const { text, reading, detail, language } = word;
  const signedIn = useAuthState().status === 'authenticated';
  const readings = kanjiReadings(text, reading);
  const characters = Array.from(text, (character, index) => ({
    character,
    reading: readings[index] ?? '',
  })).filter(({ character }) => KANJI.test(character));
  const isWholeWord = characters.length === 1 && characters[0]?.character === text.trim();
  const queries = useQueries({
    queries: isWholeWord
      ? []
      : characters.map(({ character }) => wordDetailQuery(character, language, signedIn)),
  });

  const [drawn, setDrawn] = useState<number | null>(characters.length === 1 ? 0 : null);

  return (
    <View className="gap-3">
      {characters.map((item, index) => (
        <CharacterCard
          key={index}
          facts={characterFacts(item, text, isWholeWord ? detail : queries[index]?.data, detail)}
          loading={queries[index]?.isPending === true}
          clip={`character-${item.character}-${index}`}
          speech={speech}
          onOpenWord={onOpenWord}
          showStrokes={drawn === index}
          onToggleStrokes={() => setDrawn(drawn === index ? null : index)}
        />
      ))}
    </View>
  );
}

const SHOWN_WORDS = 2;

/** A kanji's own entry knows most, but may tell of a word first: 合 is also an old measure. */
function characterFacts(
  { character, reading }: { character: string; reading: string },
  word: string,
  own: VocabularyDetail | undefined,
  detail: VocabularyDetail | undefined,
): CharacterFacts {
  const part = detail?.characterParts.find((item) => item.character === character);
  return {
    character,
    reading: reading || part?.reading || own?.reading || '',
    meaning: part?.definitionEn || own?.definitionEn || '',
    radical: own?.radical ?? part?.radical ?? null,
    strokeCount: own?.strokeCount ?? part?.strokeCount ?? null,
    hasEntry: own ? own.id !== '' : (part?.hasEntry ?? true),
    words: (own?.related.containingWords ?? [])
      .filter(({ written }) => written !== '' && written !== word)
      .slice(0, SHOWN_WORDS),
  };
}
