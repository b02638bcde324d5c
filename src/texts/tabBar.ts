/** The bar at the bottom. Its words have little room: a fifth of a phone's width. */
export interface TabBarTexts {
  home: string;
  findCare: string;
  messages: string;
  support: string;
  account: string;
  /** What a screen reader adds to the messages while there are new ones. */
  unread: string;
}
