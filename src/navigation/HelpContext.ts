import { createContext } from 'react';

/** Opens the window with the ways to get help. Before sign-in there is none. */
export const HelpContext = createContext<(() => void) | null>(null);
