/*
 * Describes authorizations to GrowingRecordList by a single variant, with the calls, filter
 * sections, sort fields, export and analytics events that apply to them. The summaries come from
 * decidedSummary, so a card can show the outcome and the reason for a refusal. The link to the
 * statements goes in as a child.
 */
import type { AuthorizationRecord } from '@/services/member/authorizations';
import { authorizationCalls } from '../calls/authorizationCalls';
import { decidedSummary } from '../list/decidedSummary';
import { StatementsLink } from '../list/StatementsLink';
import { claims } from '../state';
import { GrowingRecordList } from './list/GrowingRecordList';
import type { GrowingVariant } from './list/GrowingVariant';

const { actions } = claims;

/**
 * The file has no event here, so ExportLink starts this export without sending one.
 */
const authorizationsVariant: GrowingVariant<AuthorizationRecord> = {
  name: 'authorizations',
  slice: claims,
  list: authorizationCalls.getAuthorizationsList,
  more: authorizationCalls.getMoreAuthorizations,
  filterData: authorizationCalls.getAuthorizationsFilterDisplayData,
  sections: ['planYear', 'members', 'planType', 'providers', 'status'],
  sorts: ['serviceDate', 'type', 'facility', 'status'],
  file: {
    title: 'Authorizations',
    request: actions.actionAuthorizationsDownloadRequest,
    // As a function without parameters, this drops anything a caller passes, and the action is
    // created only when it is called.
    forget: () => actions.actionAuthorizationsDownloadClear(),
  },
  // The service date serves as the main date. Since both dates in the summary are then equal,
  // RecordCard leaves out its separate line for the service date.
  summaryOf: authorization => decidedSummary(authorization, authorization.serviceDate),
  // The details screen gets the authorization's id as claimId, although it isn't the id of a
  // claim.
  open: ({ id }, { navigate }) => navigate('authorizationsDetail', { claimId: id }),
  events: {
    more: ['authorizations scenario', 'loading more authorizations', 'load 10 more authorizations'],
    asc: ['authorizations scenario', 'authorizations sort', 'sorting authorizations ascending'],
    desc: ['authorizations scenario', 'authorizations sort', 'sorting authorizations descending'],
    takeOff: ['authorizations scenario', 'authorizations filter clear', 'clearing authorizations filter'],
    clear: ['authorizations scenario', 'filter and sort', 'Clearing filter and sort options'],
  },
  choiceEvents: {
    planYear: ['authorizations scenario', 'plan year', 'showing authorizations by year selected: '],
    planType: ['authorizations scenario', 'plan type', 'showing authorizations by plan type: '],
    providers: ['authorizations scenario', 'providers name', 'showing authorizations by providers name'],
    status: ['authorizations scenario', 'status', 'showing authorizations by status: '],
  },
};

export default function Authorizations() {
  return (
    <GrowingRecordList variant={authorizationsVariant}>
      <StatementsLink />
    </GrowingRecordList>
  );
}
