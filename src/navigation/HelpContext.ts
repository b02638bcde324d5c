import { createContext } from 'react';

/** Opens the window with the ways to get help. Null before sign-in, where there is none. */
export const HelpContext = createContext<(() => void) | null>(null);
