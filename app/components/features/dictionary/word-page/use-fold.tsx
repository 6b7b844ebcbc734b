/*
 * Cuts a list to its first items and makes the button that opens and closes it. The caller has to
 * render both parts.
 */
import { type ReactNode, useState } from 'react';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';

/** The first items of a longer list, and the button that shows the rest. */
export function useFold<Item>(
  items: readonly Item[],
  limit: number,
): { visible: readonly Item[]; toggle: ReactNode } {
  const { showAll, collapse } = useT().vocabulary.detail;
  // Outlives a change of items, so an opened list stays open when its content is replaced.
  const [expanded, setExpanded] = useState(false);
  // A list within the limit gives false as toggle, which React renders as nothing. With a limit of
  // 3, a list of 4 shows 3 items and a button that names 4.
  return {
    visible: expanded ? items : items.slice(0, limit),
    toggle: items.length > limit && (
      <Pressable
        role="button"
        aria-expanded={expanded}
        onPress={() => setExpanded(!expanded)}
        className="min-h-10 flex-row items-center justify-center gap-1 self-center px-3 active:opacity-70"
      >
        <Text className="font-semibold text-[13px] text-brand-dark dark:text-brand-light">
          {expanded ? collapse : showAll(items.length)}
        </Text>
        <AppIcon name={expanded ? 'chevron-up' : 'chevron-down'} size={15} color="brandDark" />
      </Pressable>
    ),
  };
}
