import { createContext } from 'react';

/** Whether another page lies behind this one. */
export const WayBackContext = createContext(false);
