/*
 * Lists the member's claims by describing them in a ListVariant for RecordList, with the savings,
 * dental claims and paper forms below the records. It asks for the feature's rules through
 * needsInit, can be searched, and starts with the latest service first. Of the lists built on
 * RecordList here, it alone filters by appeals, an option that claimFilterData supplies.
 */
import type { ClaimRecord } from '@/services/member/claims';
import { claimCalls } from '../calls/claimCalls';
import { DentalClaims } from '../list/DentalClaims';
import { claims } from '../state';
import { AnnualSavings } from './list/AnnualSavings';
import type { ListVariant } from './list/ListVariant';
import { PaperForms } from './list/PaperForms';
import { RecordList } from './list/RecordList';

const claimsVariant: ListVariant<ClaimRecord> = {
  name: 'claims',
  list: claimCalls.getClaimsList,
  filterData: claimCalls.getFilterDisplayData,
  needsInit: true,
  file: {
    title: 'Claims',
    request: claims.actions.actionClaimDownloadRequest,
    forget: () => claims.actions.clearDownloadData(),
  },
  sections: ['appeals', 'members', 'planType', 'providers', 'status'],
  sorts: ['service', 'lastUpdatedDate', 'type'],
  usualSort: { sortType: 'service', sortOrder: 'desc' },
  searchField: 'search',
  // Takes service and totalMemberResponsibility out and gives them back as date and cost, the
  // names a row uses. The other fields pass unchanged.
  summaryOf: ({ service, totalMemberResponsibility, ...claim }) => ({
    ...claim,
    date: service,
    cost: { amount: totalMemberResponsibility },
  }),
  // The details page expects the record's id under the name claimId.
  open: (id, { navigate }) => navigate('claimsDetail', { claimId: id }),
};

export default function ClaimsList() {
  return (
    <RecordList variant={claimsVariant}>
      <AnnualSavings />
      <DentalClaims />
      <PaperForms />
    </RecordList>
  );
}
