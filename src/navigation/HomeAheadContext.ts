import { createContext } from 'react';

/** Preloads the home's code, for whoever is about to open it. */
export const HomeAheadContext = createContext(() => {});
