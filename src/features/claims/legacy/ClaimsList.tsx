/*
 * Shows claims with the list and variant of the frog generation, but reads them from another slice
 * and opens the details through NavigationService. The card for dental claims goes in as a child.
 */
import { NavigationService } from '@/navigation/NavigationService';
import type { ClaimRecord } from '@/services/member/claims';
import { claimParams, claimsVariant } from '../frog/ClaimsList';
import { GrowingRecordList } from '../frog/list/GrowingRecordList';
import type { GrowingVariant } from '../frog/list/GrowingVariant';
import { DentalClaims } from '../list/DentalClaims';
import { o65claims } from '../olderState';

/**
 * Slice and open have to follow the spread, or the values in claimsVariant would replace them.
 */
const olderClaimsVariant: GrowingVariant<ClaimRecord> = {
  ...claimsVariant,
  slice: o65claims,
  open: claim => NavigationService.navigate('claimsDetail', claimParams(claim)),
};

/** The claims of members off the digital platform. */
export default function ClaimsList() {
  return (
    <GrowingRecordList variant={olderClaimsVariant}>
      <DentalClaims asksFirst />
    </GrowingRecordList>
  );
}
