import { createContext } from 'react';

/** Whether there is a page behind this one to go back to. */
export const WayBackContext = createContext(false);
