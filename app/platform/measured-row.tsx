import type { ReactNode } from 'react';
import type { CellRendererProps } from 'react-native';

/** Android tells each new place of a row by itself: the list keeps its own rows. */
export const MeasuredRow: ((props: CellRendererProps<unknown>) => ReactNode) | undefined = undefined;
