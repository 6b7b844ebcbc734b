/*
 * Lists dictionary tools as tappable rows: the translated texts of a tool come from toolText, and
 * a press hands the whole tool to the opener hook. The order of the array is the order on screen,
 * and keys must be unique.
 */
import { GroupedList } from '@/components/shared/list/grouped-list';
import { ListRow } from '@/components/shared/list/list-row';
import { useT } from '@/i18n';
import { type DictionaryTool, toolText } from '../tools/dictionary-tools';
import { useOpenDictionaryTool } from '../tools/use-open-dictionary-tool';

export function ToolRows({ tools }: { tools: readonly DictionaryTool[] }) {
  const messages = useT();
  const openTool = useOpenDictionaryTool();
  return (
    <GroupedList>
      {tools.map((tool) => (
        <ListRow
          key={tool.key}
          icon={tool.icon}
          tone={tool.tone}
          {...toolText(messages, tool)}
          detailLines={1}
          onPress={() => openTool(tool)}
        />
      ))}
    </GroupedList>
  );
}
