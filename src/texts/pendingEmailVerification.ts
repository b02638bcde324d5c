import type { With } from './fill';
/** Asks for a check of the member's email address. */
export interface PendingEmailTexts {
  title: string;
  /** With the address in place of "[email]". */
  message: With<'email'>;
  verifyNow: string;
  later: string;
  legal: string;
}
