import type { Route } from '@/services/platform';

/** A link to these pages. It names the key where it was found, and possibly a screen. */
export interface SpendingLink {
  originalKey?: string;
  screen?: string;
  layout?: string;
}

/** Links with these keys open the latest generation. */
const DIGITAL_KEYS = ['accumwiseDeductibles', 'planBreakdown'];

export function spendingLayout(route: Route, { originalKey = '' }: SpendingLink) {
  if (route === 'legacy') return 'legacy';
  return DIGITAL_KEYS.includes(originalKey) ? 'digital' : 'frognew';
}
