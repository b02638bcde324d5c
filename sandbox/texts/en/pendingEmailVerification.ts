import type { PendingEmailTexts } from '../../../src/texts/pendingEmailVerification';

export const pendingEmailVerification: PendingEmailTexts = {
  title: 'Is this your email?',
  message: 'We have [email] for you. A quick check makes sure that news about your plan reaches you.',
  verifyNow: 'Check it now',
  later: 'Maybe later',
  legal: 'We use your address for your plan only. You can change it in your account at any time.',
};
