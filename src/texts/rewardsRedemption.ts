/** The gift card, the history of rewards, and the rewards of Medicare members. */
export interface RedemptionTexts {
  /** Who keeps the gift cards. */
  wex: string;
}
