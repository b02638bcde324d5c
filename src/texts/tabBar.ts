/** The bar at the bottom. Its labels have little room: a fifth of a phone's width. */
export interface TabBarTexts {
  home: string;
  findCare: string;
  messages: string;
  support: string;
  account: string;
  /** Added to the label of the messages for screen readers, while there are new ones. */
  unread: string;
}
