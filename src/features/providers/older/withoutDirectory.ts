import type { ReviewedProvider } from '@/services/member/reviews';

/** The older generations don't support the national directory's ids. */
export const withoutDirectory = {
  ostrelaProviderMasterIdentifier: null,
  ostrelaProviderLocationMasterIdentifier: null,
} satisfies ReviewedProvider;
