/** The member's answers that only the booking pages need. */
export interface Wish {
  reason: string;
  /** The answer to the office's additional question for some kinds of visit. */
  more?: { label?: string; value?: string };
}
