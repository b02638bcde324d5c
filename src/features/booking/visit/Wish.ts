/** What the member has said that no other page needs. */
export interface Wish {
  reason: string;
  /** What the office asks more closely of some kinds of visit. */
  more?: { label?: string; value?: string };
}
