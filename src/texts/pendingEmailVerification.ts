import type { With } from './fill';
/** Asks the member to confirm their e-mail address. */
export interface PendingEmailTexts {
  title: string;
  message: With<'email'>;
  verifyNow: string;
  later: string;
  legal: string;
}
