import { createContext } from 'react';

/** What a page can leave out of the drawn cards on it. */
export interface FaceParams {
  /** No coloured line under the plan's name. */
  hideColorStrip?: boolean;
  /** Whether a page in Spanish has the logo of its language. The name is the links' own. */
  enableSpanichLogo?: boolean;
  /** Whether a word under the prices says when they hold. */
  enableDisclaimers?: boolean;
}

export const FaceOptions = createContext<FaceParams>({});
