import type { ViewProps } from 'react-native';

/** For a view whose content is there and not to be used: screen readers pass it by. */
export const outOfReach = (hidden: boolean): ViewProps => ({ 'aria-hidden': hidden });
