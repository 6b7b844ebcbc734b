import type { JlptLevel } from '@wendle/common';
import { Pressable } from '@/components/shared/press/pressable';
import { Badge } from '@/components/shared/status/badge';
import { useT } from '@/i18n';
import type { HeroTag } from './word-facts';

interface HeroTagListProps {
  tags: readonly HeroTag[];
  onPressLevel: (level: JlptLevel) => void;
  badgeClassName?: string;
}

/** What kind of word it is, and how hard. The level leads to its other words. */
export function HeroTagList({ tags, onPressLevel, badgeClassName }: HeroTagListProps) {
  const { practice } = useT().sentenceBuilder;
  return tags.map(({ label, tone, level }) => {
    const badge = (
      <Badge
        key={label}
        label={label}
        tone={tone}
        size="md"
        weight="semibold"
        icon={level && 'list'}
        className={badgeClassName}
      />
    );
    if (!level) return badge;
    return (
      <Pressable
        key={label}
        role="link"
        aria-label={practice.level(label)}
        hitSlop={{ top: 8, bottom: 8, left: 4, right: 4 }}
        onPress={() => onPressLevel(level)}
        className="rounded-pill active:opacity-70"
      >
        {badge}
      </Pressable>
    );
  });
}
