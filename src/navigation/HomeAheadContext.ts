import { createContext } from 'react';

/** Fetches the code of the home, for whoever is about to lead there. */
export const HomeAheadContext = createContext(() => {});
