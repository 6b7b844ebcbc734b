import type { SearchVocabularyHit } from '@wendle/common/contract';

export type DictionaryGroupName = 'words' | 'meaning';

export interface DictionaryGroup {
  hits: readonly SearchVocabularyHit[];
  hasMore: boolean;
}

export type DictionaryResultRow =
  | { kind: 'heading'; key: string; group: DictionaryGroupName }
  | {
      kind: 'word';
      key: string;
      group: DictionaryGroupName;
      hit: SearchVocabularyHit;
      first: boolean;
      last: boolean;
    }
  | { kind: 'more'; key: string; group: DictionaryGroupName };

/** Words that are spelled like the query, then those that mean it. The last group goes on by scrolling. */
export function buildDictionaryResultRows(
  words: DictionaryGroup,
  meaning: DictionaryGroup | null,
): DictionaryResultRow[] {
  const spelled = dropRepeated(words.hits);
  const isSpelled = new Set(spelled.map(({ written }) => written));
  const meant = dropRepeated(meaning?.hits ?? []).filter(({ written }) => !isSpelled.has(written));
  const groups = [
    { group: 'words' as const, hits: spelled, hasMore: words.hasMore },
    { group: 'meaning' as const, hits: meant, hasMore: meaning?.hasMore === true },
  ].filter(({ hits }) => hits.length > 0);

  return groups.flatMap(({ group, hits, hasMore }, index): DictionaryResultRow[] => [
    ...(groups.length > 1 ? [{ kind: 'heading' as const, key: `heading-${group}`, group }] : []),
    ...hits.map((hit, position) => ({
      kind: 'word' as const,
      key: `${group}-${hit.id}`,
      group,
      hit,
      first: position === 0,
      last: position === hits.length - 1,
    })),
    ...(hasMore && index < groups.length - 1 ? [{ kind: 'more' as const, key: `more-${group}`, group }] : []),
  ]);
}

/** The group that scrolling to the end goes on with. */
export function trailingGroup(rows: readonly DictionaryResultRow[]): DictionaryGroupName | undefined {
  const last = rows.at(-1);
  return last?.kind === 'word' ? last.group : undefined;
}

function dropRepeated(hits: readonly SearchVocabularyHit[]): SearchVocabularyHit[] {
  const seen = new Set<SearchVocabularyHit['id']>();
  return hits.filter(({ id, written }) => written !== '' && !seen.has(id) && seen.add(id));
}
