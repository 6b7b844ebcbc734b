/*
 * Turns the tools into pressable rows of two kinds, told apart by whether the tool carries a
 * `value`. A row with one is a switch and leaves the menu open, so that its new state can be seen;
 * a row without one is a button and closes the menu after its action.
 */
import { View } from 'react-native';
import { PillSwitch } from '@/components/shared/button/pill-switch';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { toneClasses } from '@/components/shared/theme/tone';
import type { ReaderTool } from './build-reader-tools';

interface ReaderToolRowsProps {
  tools: readonly ReaderTool[];
  onClose: () => void;
}

/**
 * The keys of the tools have to differ from one another, since React tells the rows apart by them.
 */
export function ReaderToolRows({ tools, onClose }: ReaderToolRowsProps) {
  return tools.map((tool) => <ToolRow key={tool.key} tool={tool} onClose={onClose} />);
}

function ToolRow({ tool, onClose }: { tool: ReaderTool; onClose: () => void }) {
  const { icon, label, detail, tone, value, onPress } = tool;
  // Compared with `undefined` and not by truth, because a switch that is off has the value
  // `false`.
  const isSwitch = value !== undefined;
  return (
    <Pressable
      role={isSwitch ? 'switch' : 'button'}
      aria-checked={value}
      aria-label={detail ? `${label}, ${detail}` : label}
      onPress={() => {
        // The tool acts first and is handed `onClose`, so even a switch can close the menu itself.
        // A button's row closes it afterwards in any case, so `onClose` may run twice for one
        // press and must bear that.
        onPress(onClose);
        if (!isSwitch) onClose();
      }}
      className="min-h-[46px] flex-row items-center gap-3 rounded-[14px] px-2 py-1.5 active:bg-surface dark:active:bg-surface-dark"
    >
      <View className={cn('size-8 items-center justify-center rounded-[10px]', toneClasses[tone].soft)}>
        <AppIcon name={icon} size={16} color={tone} />
      </View>
      <View className="min-w-0 flex-1">
        <Text className="text-[14px] font-semibold text-ink dark:text-ink-dark">{label}</Text>
        {detail ? (
          <Text numberOfLines={1} className="text-[11px] text-muted dark:text-muted-dark">
            {detail}
          </Text>
        ) : null}
      </View>
      {isSwitch ? <PillSwitch on={value} /> : <AppIcon name="chevron-forward" size={15} color="subtle" />}
    </Pressable>
  );
}
