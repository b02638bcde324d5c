/*
 * Builds the request for a comparison, with the origin and network type fixed and the entries
 * passed on in their given order.
 */
import type { CompareEstimatesRequest, EstimateEntry } from '@/services/member/estimateRecords';

interface Comparison {
  carePathId: string;
  partyId?: string | null;
  locale: string;
  entries: readonly EstimateEntry[];
}

export const compareQuestion = ({
  carePathId,
  partyId,
  locale,
  entries,
}: Comparison): CompareEstimatesRequest => ({
  partyId,
  webOrigin: 'digital-mobile-cqt',
  carePathId,
  networkType: 'INN',
  locale,
  estimateDetails: entries,
});
