import { createContext } from 'react';

/** Elements of the drawn cards that a page can hide. */
export interface FaceParams {
  /** Hides the coloured line below the plan's name. */
  hideColorStrip?: boolean;
  /** Whether pages in Spanish show the Spanish logo. Links use this spelling. */
  enableSpanichLogo?: boolean;
  /** Whether a note below the prices says when they apply. */
  enableDisclaimers?: boolean;
}

export const FaceOptions = createContext<FaceParams>({});
