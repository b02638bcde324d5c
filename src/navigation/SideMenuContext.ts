import { createContext } from 'react';

/** Opens the side menu. Pages outside the signed-in side have none. */
export const SideMenuContext = createContext<(() => void) | null>(null);
