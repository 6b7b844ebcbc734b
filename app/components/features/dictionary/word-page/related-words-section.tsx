/*
 * Shows groups of related words under their titles, each group folded to its first few words. The
 * groups come ready built, and a skeleton stands in while there are none and loading goes on. As
 * soon as one group is there it takes the skeleton's place, even if more are still to come. A
 * press on a word opens the page of that word.
 */
import type { RelatedWord } from '@wendle/common/contract';
import { router } from 'expo-router';
import { View } from 'react-native';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { ROW_DIVIDER_CLASS } from '@/components/shared/list/grouped-list';
import { Pressable } from '@/components/shared/press/pressable';
import { Skeleton, SkeletonGroup } from '@/components/shared/status/skeleton';
import { MixedText } from '@/components/shared/text/mixed-text';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';
import { readingLabel } from '@/lib/reading-label';
import { wordParams } from '../word-params';
import { LevelNote } from './character-parts-section';
import { DetailSection } from './detail-section';
import { jlptLevelText } from './level-text';
import type { RelatedGroup } from './related-groups';
import { useFold } from './use-fold';

interface RelatedWordsSectionProps {
  groups: readonly RelatedGroup[];
  /**
   * Counts only while groups is empty; groups that are there stay in view during a further load.
   */
  loading: boolean;
}

/**
 * A group of three words or fewer has no toggle.
 */
const FOLDED_WORDS = 3;

export function RelatedWordsSection({ groups, loading }: RelatedWordsSectionProps) {
  const { relatedWords, loadingRelated } = useT().vocabulary.detail;
  // With nothing to show and nothing on its way, the title goes too.
  if (groups.length === 0 && !loading) return null;
  return (
    <DetailSection title={relatedWords} icon="link" tone="info">
      {groups.length > 0 ? (
        <View className="gap-4">
          {groups.map((group) => (
            <WordGroup key={group.key} group={group} />
          ))}
        </View>
      ) : (
        <SkeletonGroup label={loadingRelated} className="gap-3">
          <Skeleton width={72} height={13} />
          {[0, 1, 2].map((row) => (
            <View key={row} className="gap-2">
              <View className="flex-row items-end gap-2">
                <Skeleton width={72} height={20} />
                <Skeleton width={96} height={13} />
              </View>
              <Skeleton width="100%" height={15} />
            </View>
          ))}
        </SkeletonGroup>
      )}
    </DetailSection>
  );
}

/**
 * Each group has a fold state of its own, held under the group's key, so opening one leaves the
 * others as they are. The character marks the Japanese part of the title for MixedText and is
 * undefined for groups such as synonyms, whose titles name no word.
 */
function WordGroup({ group: { title, character, words } }: { group: RelatedGroup }) {
  const { visible, toggle } = useFold(words, FOLDED_WORDS);
  return (
    <View>
      <MixedText japanese={character} className="font-bold text-[13px] text-muted dark:text-muted-dark">
        {title}
      </MixedText>
      {visible.map((word, index) => (
        <WordRow key={word.written} word={word} divided={index > 0} />
      ))}
      {toggle}
    </View>
  );
}

/**
 * The divider belongs to the lower of two rows, so the first row of a group goes without.
 */
function WordRow({ word, divided }: { word: RelatedWord; divided: boolean }) {
  const messages = useT();
  // The estimate flag changes the wording of the level note and has no effect when there is no
  // level.
  const { written, definitionEn, jlptLevel, jlptLevelEstimated, variantReading } = word;
  // Only for display and for the label; the link is given variantReading instead, so the two may
  // differ. When it is empty, its text is left out, and trim takes the space that would otherwise
  // end the accessibility label.
  const reading = readingLabel(written, word.reading);
  return (
    <Pressable
      role="button"
      aria-label={`${written} ${reading}`.trim()}
      accessibilityHint={definitionEn}
      onPress={() =>
        router.push({ pathname: '/vocabulary/[text]', params: wordParams(written, variantReading) })
      }
      className={cn(
        'min-h-11 flex-row items-center gap-3 py-3 active:opacity-70',
        divided && ROW_DIVIDER_CLASS,
      )}
    >
      <View className="min-w-0 flex-1 gap-0.5">
        <View className="flex-row flex-wrap items-baseline gap-x-2">
          <Text lang="ja" className="font-semibold text-[17px] text-ink dark:text-ink-dark">
            {written}
          </Text>
          {reading !== '' && (
            <Text lang="ja" className="text-[12px] text-brand-dark dark:text-brand-light">
              {reading}
            </Text>
          )}
          {jlptLevel && <LevelNote>{jlptLevelText(jlptLevel, jlptLevelEstimated, messages)}</LevelNote>}
        </View>
        {definitionEn !== '' && (
          <Text className="text-[13px] text-muted leading-[19px] dark:text-muted-dark">{definitionEn}</Text>
        )}
      </View>
      <AppIcon name="chevron-forward" size={17} color="subtle" />
    </Pressable>
  );
}
