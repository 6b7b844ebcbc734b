import { createContext } from 'react';

/** True inside a drawer, which makes room for the keyboard itself. */
export const KeyboardDrawerContext = createContext(false);
