import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

export interface WordFlowProps extends Pick<ViewProps, 'onLayout'> {
  /** Between two lines. */
  rowGap: number;
  children: ReactNode;
}

/** The lines of a paragraph, which break between its words and groups. */
export const WordFlow = ({ rowGap, ...rest }: WordFlowProps) => (
  <View style={[styles.flow, { rowGap }]} {...rest} />
);

/** Words that stay on one line. */
export const WordGroup = ({ children }: { children: ReactNode }) => (
  <View style={styles.group}>{children}</View>
);

const styles = StyleSheet.create({
  flow: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end' },
  group: { flexDirection: 'row', alignItems: 'flex-end' },
});
