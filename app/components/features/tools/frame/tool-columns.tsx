import type { ReactNode } from 'react';
import { View } from 'react-native';
import { CONTENT_WIDTH } from '@/components/shared/layout/content-column';
import { StackColumn, useStackScreenLayout } from '@/components/shared/layout/stack-screen-layout';
import { cn } from '@/components/shared/theme/cn';

/** The least content width for two columns, in points. */
export const TOOL_TWO_COLUMN_MIN = 880;

interface ToolColumnsProps {
  input: ReactNode;
  output?: ReactNode;
  /** Which stands above the other where there is room for one column. */
  stack?: 'input-first' | 'output-first';
}

/** What a tool is given and what it made of it: side by side where there is room. */
export function ToolColumns({ input, output, stack = 'input-first' }: ToolColumnsProps) {
  const isWide = useStackScreenLayout().contentWidth >= TOOL_TWO_COLUMN_MIN;
  const isSplit = isWide && Boolean(output);
  // The same two boxes in each layout: turning the device leaves what they hold as it is.
  const columns = [
    <View
      key="input"
      className="min-w-0 gap-5"
      style={isSplit ? { flex: 1 } : { width: '100%', maxWidth: isWide ? CONTENT_WIDTH.page : undefined }}
    >
      {input}
    </View>,
    output && (
      <View key="output" className="min-w-0 gap-5" style={isSplit ? { flex: 1.25 } : { width: '100%' }}>
        {output}
      </View>
    ),
  ];
  if (!isWide && stack === 'output-first') columns.reverse();
  return (
    <StackColumn className={cn('pt-2', isSplit ? 'flex-row items-start gap-6' : 'items-center gap-5')}>
      {columns}
    </StackColumn>
  );
}
