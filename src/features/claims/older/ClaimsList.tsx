/*
 * Describes the claims list as data and lets `GrowingRecordList` draw it. `claimsVariant` names
 * the slice, the calls, the filters, the download and the analytics events, and turns a record
 * into a summary and a navigation target. `claimParams` builds the parameters of that target. The
 * list in OlderPlatformClaims builds on both.
 */
import { readDate } from '@/format/readDate';
import type { ClaimRecord } from '@/services/member/claims';
import { claimCalls } from '../calls/claimCalls';
import { DentalClaims } from '../list/DentalClaims';
import { claims } from '../state';
import { DecisionLinks } from './DecisionLinks';
import { GrowingRecordList } from './list/GrowingRecordList';
import type { GrowingVariant } from './list/GrowingVariant';

const { actions } = claims;

/** The parameters of the details screen. Some appeals have an unreadable date. */
export function claimParams({ id, type, claimAppealed, appeal }: ClaimRecord) {
  // The date travels on as the text it came in, and only if `readDate` can read it.
  const received = appeal?.receivedDateTm ?? '';
  return {
    claimId: id,
    type,
    appealed: claimAppealed,
    appealedDate: readDate(received) ? received : null,
  };
}

export const claimsVariant: GrowingVariant<ClaimRecord> = {
  name: 'claims',
  slice: claims,
  list: claimCalls.getClaimsList,
  more: claimCalls.getMoreClaims,
  filterData: claimCalls.getFilterDisplayData,
  sections: ['planYear', 'members', 'planType', 'providers', 'status', 'appeals'],
  sorts: ['service', 'type', 'facility', 'member', 'status'],
  isSearched: true,
  file: {
    title: 'Claims',
    request: actions.actionClaimDownloadRequest,
    forget: () => actions.clearDownloadData(),
    event: ['claims scenario', 'claims list', 'download claims summary'],
  },
  // The id, the service date and the two cost fields leave the record and return under the
  // summary's names. `yourCost` wins unless it is null or undefined, so a cost of 0 isn't
  // replaced: 0 with a total responsibility of 25 gives 0.
  summaryOf: ({ id, service, yourCost, totalMemberResponsibility, ...claim }) => ({
    ...claim,
    number: id,
    date: service,
    cost: { amount: yourCost ?? totalMemberResponsibility },
  }),
  // Uses the `navigate` that the list passes in, so it needs a navigator that has the details
  // screen.
  open: (claim, { navigate }) => navigate('claimsDetail', claimParams(claim)),
  events: {
    more: ['claims detail scenario', 'loading more claims', 'load 10 more cliams'],
    takeOff: ['claims scenario', 'claims list', 'clear filter'],
  },
  choiceEvents: {
    planYear: ['claims detail scenario', 'claims list', 'showing cliams by year selected'],
    planType: ['claims detail scenario', 'plan type', 'showing cliams by plan type'],
    providers: ['claims detail scenario', 'providers name', 'showing cliams by providers name '],
    appeals: ['claims detail scenario', 'selelcted appeal', 'showing cliams by Claim Appealed '],
  },
};

export default function ClaimsList() {
  return (
    <GrowingRecordList variant={claimsVariant}>
      <DecisionLinks />
      <DentalClaims asksFirst />
    </GrowingRecordList>
  );
}
