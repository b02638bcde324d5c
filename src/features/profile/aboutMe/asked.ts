/** For pages with several questions: the one that somebody comes to answer. */
export interface Asked {
  asked?: string;
}
