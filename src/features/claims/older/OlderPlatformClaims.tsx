/*
 * Shows the list of ClaimsList with claims from the `o65claims` slice. A change to the calls,
 * sorts or events of `claimsVariant` therefore reaches this list too.
 */
import { NavigationService } from '@/navigation/NavigationService';
import type { ClaimRecord } from '@/services/member/claims';
import { DentalClaims } from '../list/DentalClaims';
import { o65claims } from '../olderState';
import { claimParams, claimsVariant } from './ClaimsList';
import { DecisionLinks } from './DecisionLinks';
import { GrowingRecordList } from './list/GrowingRecordList';
import type { GrowingVariant } from './list/GrowingVariant';

/**
 * The spread has to stay first, or the shared `slice` and `open` would replace the ones set here.
 */
const olderClaimsVariant: GrowingVariant<ClaimRecord> = {
  ...claimsVariant,
  slice: o65claims,
  firstPeople: 2,
  open: claim => NavigationService.navigate('claimsDetail', claimParams(claim)),
};

/** The claims of members who aren't on the digital platform. */
export default function ClaimsList() {
  return (
    <GrowingRecordList variant={olderClaimsVariant}>
      <DecisionLinks />
      <DentalClaims asksFirst />
    </GrowingRecordList>
  );
}
