/*
 * Describes the list of authorizations as data and renders it through `GrowingRecordList`, with
 * the link to statements inside. The slice is the one that appeals and claims use, so the ticked
 * choices here are kept apart by keys and actions of their own. The sort is the exception:
 * `useTicks` keeps one column and one direction in that slice for whichever list is open.
 */
import type { AuthorizationRecord } from '@/services/member/authorizations';
import { StatementsLink } from '../list/StatementsLink';
import { authorizationCalls } from '../slice/authorizationCalls';
import { claims } from '../state';
import { GrowingRecordList } from './list/GrowingRecordList';
import type { GrowingVariant } from './list/GrowingVariant';

const { actions } = claims;

/**
 * The members section has no event, so `useTicks` flips the choice and counts nothing.
 * `GrowingTools` sends `takeOff` when a chip is closed and `clear` when everything is cleared, so
 * the two are counted separately.
 */
const authorizationsVariant: GrowingVariant<AuthorizationRecord> = {
  name: 'authorizations',
  slice: claims,
  list: authorizationCalls.getAuthorizationsList,
  more: authorizationCalls.getMoreAuthorizations,
  filterData: authorizationCalls.getAuthorizationsFilterDisplayData,
  sections: [
    {
      name: 'planYear',
      key: 'selectedAuthorizationsYearData',
      change: actions.changeAuthorizationsSelectedYearData,
      event: ['authorizations scenario', 'plan year', 'showing authorizations by year selected: '],
    },
    {
      name: 'members',
      key: 'selectedAuthorizationsMembersData',
      change: actions.changeAuthorizationsSelectedMembersData,
    },
    {
      name: 'planType',
      key: 'selectedAuthorizationsPlanTypeData',
      change: actions.changeAuthorizationsSelectedPlanTypeData,
      event: ['authorizations scenario', 'plan type', 'showing authorizations by plan type: '],
    },
    {
      name: 'providers',
      key: 'selectedAuthorizationsProvidersData',
      change: actions.changeAuthorizationsSelectedProvidersData,
      event: ['authorizations scenario', 'providers name', 'showing authorizations by providers name'],
    },
    {
      name: 'status',
      key: 'selectedAuthorizationsStatusData',
      change: actions.changeAuthorizationsSelectedStatusData,
      event: ['authorizations scenario', 'status', 'showing authorizations by status: '],
    },
  ],
  sorts: ['serviceDate', 'type', 'facility', 'status'],
  file: {
    title: 'Authorizations',
    request: actions.actionAuthorizationsDownloadRequest,
    // Called without arguments, whatever the caller passes.
    forget: () => actions.actionAuthorizationsDownloadClear(),
  },
  // `serviceDate` is taken out and put back as `date`, so the summary doesn't hold it twice.
  summaryOf: ({ serviceDate, ...authorization }) => ({ ...authorization, date: serviceDate }),
  // The screen is told the authorization's `id` under the name `claimId`.
  open: ({ id }, { navigate }) => navigate('authorizationsDetail', { claimId: id }),
  events: {
    more: ['authorizations scenario', 'loading more authorizations', 'load 10 more authorizations'],
    asc: ['authorizations scenario', 'authorizations sort', 'sorting authorizations ascending'],
    desc: ['authorizations scenario', 'authorizations sort', 'sorting authorizations descending'],
    takeOff: ['authorizations scenario', 'authorizations filter clear', 'clearing authorizations filter'],
    clear: ['authorizations scenario', 'filter and sort', 'Clearing filter and sort options'],
  },
};

export default function Authorizations() {
  return (
    <GrowingRecordList variant={authorizationsVariant}>
      <StatementsLink />
    </GrowingRecordList>
  );
}
