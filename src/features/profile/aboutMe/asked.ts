/** For pages with several questions: the one that the member wants to answer. */
export interface Asked {
  asked?: string;
}
