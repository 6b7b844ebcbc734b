/*
 * Lays out the given tools as a grid of tiles, or shows a dashed note when there are none to show.
 * Keys are cut into rows, looked up as tools and drawn as tiles, and a press passes the whole
 * tool, not its key, to `onOpen`.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { ToneIcon } from '@/components/shared/icon/tone-icon';
import { chunkRows } from '@/components/shared/list/card-grid-layout';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { type DictionaryTool, getDictionaryTool, type ToolKey, toolText } from './dictionary-tools';

interface ToolShelfProps {
  /** In the order in which they stand. */
  keys: readonly ToolKey[];
  onOpen: (tool: DictionaryTool) => void;
}

const ROW_SIZE = 3;

/**
 * Renders again for new props only if `keys` or `onOpen` is a different reference, so callers gain
 * from keeping both stable.
 */
export const ToolShelf = memo(function ToolShelf({ keys, onOpen }: ToolShelfProps) {
  const { allHidden } = useT().vocabulary.hub.tools;
  if (keys.length === 0)
    return (
      <View className="rounded-card border border-line-strong border-dashed p-5 dark:border-line-strong-dark">
        <Text className="text-center text-[13px] text-muted leading-[20px] dark:text-muted-dark">
          {allHidden}
        </Text>
      </View>
    );
  return (
    <View className="gap-2.5">
      {chunkRows(keys, ROW_SIZE).map((row) => (
        <View key={row.join('|')} className="flex-row gap-2.5">
          {Array.from({ length: ROW_SIZE }, (_, place) => {
            // A place past the end of a row has no key and gives an empty cell. A row with one key
            // thus has one tile and two empty cells, and the tile keeps a third of the width.
            const tool = row[place] && getDictionaryTool(row[place]);
            return (
              <View key={place} className="min-w-0 flex-1">
                {tool && <ToolTile tool={tool} onOpen={onOpen} />}
              </View>
            );
          })}
        </View>
      ))}
    </View>
  );
});

function ToolTile({ tool, onOpen }: { tool: DictionaryTool; onOpen: (tool: DictionaryTool) => void }) {
  // The detail isn't drawn on the tile; it serves only as the hint for screen readers.
  const { title, detail } = toolText(useT(), tool);
  return (
    <Pressable
      role="button"
      aria-label={title}
      accessibilityHint={detail}
      onPress={() => onOpen(tool)}
      className="min-h-[104px] grow items-center gap-2 rounded-card border border-line bg-elevated px-1.5 pt-4 pb-3 active:opacity-70 dark:border-line-dark dark:bg-elevated-dark"
    >
      <ToneIcon icon={tool.icon} tone={tool.tone} />
      <Text
        numberOfLines={2}
        className="text-center font-semibold text-[13px] text-ink leading-[18px] dark:text-ink-dark"
      >
        {title}
      </Text>
    </Pressable>
  );
}
