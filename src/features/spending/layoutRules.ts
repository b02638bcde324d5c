import type { Route } from '@/services/platform';

/** What leads here names the key that it was found under, and perhaps a screen. */
export interface SpendingLink {
  originalKey?: string;
  screen?: string;
  layout?: string;
}

/** Links with these keys ask for the newest generation. */
const DIGITAL_KEYS = ['accumwiseDeductibles', 'planBreakdown'];

export function spendingLayout(route: Route, { originalKey = '' }: SpendingLink) {
  if (route === 'legacy') return 'legacy';
  return DIGITAL_KEYS.includes(originalKey) ? 'digital' : 'frognew';
}
