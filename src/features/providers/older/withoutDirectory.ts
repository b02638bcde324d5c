import type { ReviewedProvider } from '@/services/member/reviews';

/** The older generations know nothing of the national directory's ids. */
export const withoutDirectory = {
  ostrelaProviderMasterIdentifier: null,
  ostrelaProviderLocationMasterIdentifier: null,
} satisfies ReviewedProvider;
