import { createContext } from 'react';

/** Loads the home's code, for whoever is about to open it. Resolves to whether the plan can open now. */
export const HomeAheadContext = createContext(async () => true);
