/*
 * Describes the list of claims as data and shows it through `GrowingRecordList`, with
 * `DentalClaims` inside. `isSearched` gives this list the search bar that `GrowingTools` leaves
 * out for appeals and authorizations. Opening a claim goes through `claimParams`, which passes the
 * appeal's state along with the claim's id.
 */
import type { ClaimRecord } from '@/services/member/claims';
import { DentalClaims } from '../list/DentalClaims';
import { claimCalls } from '../slice/claimCalls';
import { claims } from '../state';
import { GrowingRecordList } from './list/GrowingRecordList';
import type { GrowingVariant } from './list/GrowingVariant';

const { actions } = claims;

/** What the details screen is told of a claim. */
export const claimParams = ({ id, type, claimAppealed, appeal }: ClaimRecord) => ({
  claimId: id,
  type,
  appealed: claimAppealed,
  appealedDate: appeal?.receivedDateTm ?? null,
});

/**
 * The keys are the slice's own and need not follow the section names: `status` is kept under
 * `selectedClaimsStatusData`. A pair of `key` and `change` has to point at the same choices, or a
 * tick would be stored where `useTicks` doesn't look for it.
 */
export const claimsVariant: GrowingVariant<ClaimRecord> = {
  name: 'claims',
  slice: claims,
  list: claimCalls.getClaimsList,
  more: claimCalls.getMoreClaims,
  filterData: claimCalls.getFilterDisplayData,
  sections: [
    {
      name: 'planYear',
      key: 'selectedYearData',
      change: actions.changeSelectedYearData,
      event: ['claims list', 'showing cliams by year selected'],
    },
    { name: 'members', key: 'selectedMembersData', change: actions.changeSelectedMemberData },
    {
      name: 'planType',
      key: 'selectedPlanTypeData',
      change: actions.changeSelectedPlanTypeData,
      event: ['plan type', 'showing cliams by plan type'],
    },
    {
      name: 'providers',
      key: 'selectedProvidersData',
      change: actions.changeSelectedProvidersData,
      event: ['providers name', 'showing cliams by providers name '],
    },
    { name: 'status', key: 'selectedClaimsStatusData', change: actions.changeSelectedClaimsStatusData },
    {
      name: 'appeals',
      key: 'selectedAppealsData',
      change: actions.changeSelectedAppealsData,
      event: ['selelcted appeal', 'showing cliams by Claim Appealed '],
    },
  ],
  sorts: ['service', 'type', 'facility', 'member', 'status'],
  isSearched: true,
  file: {
    title: 'Claims',
    request: actions.actionClaimDownloadRequest,
    forget: () => actions.clearDownloadData(),
  },
  // A cost of zero counts as known, as `??` passes over null and undefined alone: `yourCost` 0
  // with a total of 35 gives 0, and no `yourCost` gives 35.
  summaryOf: ({ id, service, yourCost, totalMemberResponsibility, ...claim }) => ({
    ...claim,
    number: id,
    date: service,
    cost: { amount: yourCost ?? totalMemberResponsibility },
  }),
  open: (claim, { navigate }) => navigate('claimsDetail', claimParams(claim)),
  scenario: 'claims detail scenario',
  events: {
    more: ['loading more claims', 'load 10 more cliams'],
    clear: ['claims list', 'clear filter'],
  },
};

export default function ClaimsList() {
  return (
    <GrowingRecordList variant={claimsVariant}>
      <DentalClaims asksFirst />
    </GrowingRecordList>
  );
}
