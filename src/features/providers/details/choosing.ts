import { createContext } from 'react';

export interface Choosing {
  /** The member is looking for a physician to see first. */
  enableAddPCP?: boolean;
  /** Whose physician it will be, when not the member's own: a number in the contract. */
  personNum?: string;
}

/** Goes along to every provider whose page opens from this one. */
export const ChoosingContext = createContext<Choosing>({});
