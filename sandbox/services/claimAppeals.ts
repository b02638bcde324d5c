/*
 * Lists, details, filters and downloads for appeals and authorizations, and the sending of new
 * appeals. An appeal has no record of its own: it is derived from a claim whose bill has one, and
 * its number from the claim's. Lists are filtered first and then cut to the requested range, and
 * the downloads reuse them. A new appeal is stored only after its claim, person, contract and
 * attachments have been checked.
 */
import {
  type AppealAttachment,
  type AppealDetails,
  type AppealRecord,
  appealOperations,
} from '../../src/services/member/appeals';
import { authorizationOperations } from '../../src/services/member/authorizations';
import type { Language } from '../../src/services/member/session';
import { olderClaimOperations } from '../../src/services/older/claims';
import { law } from '../../src/texts/law';
import { checkMayChange } from '../account/rights';
import { type Asking, answer, refuse } from '../answering';
import { isDocument } from '../fileTypes';
import { decisionOn } from '../members/claims/authorizationsOf';
import { reasons } from '../members/claims/catalogue';
import { authorizationsFor, claimsFor, sentAppeals } from '../members/claims/claimsFor';
import type { DemoClaim } from '../members/claims/claimsOf';
import { lastDayForReview } from '../members/claims/deadlines';
import { day } from '../members/days';
import { contractOf, languageOf } from '../members/openPlan';
import { kindOf } from '../members/planYear';
import { tellOfHelp } from '../post/tellOfHelp';
import { choicesIn, csvOf, type ListQuestion, matching, partOf, servicesIn } from './claimLists';

/** The plan decides a few days earlier than it promises. */
const DAYS_TO_DECIDE = law.daysToAnswer - 9;

/**
 * Claim "123" has the appeal "A-123". As the number is derived, a claim can have just one appeal,
 * and details are found by building the number again.
 */
const numberOf = (claimNumber: string) => `A-${claimNumber}`;

const appealedClaims = (asking: Asking) => claimsFor(asking).filter(({ bill }) => bill.appeal);

/**
 * The bill tells how many days ago the appeal was made, so 12 gives the date 12 days back. Any
 * status but 'Open' counts as closed and denied.
 */
const appealOf = ({ bill, record }: DemoClaim, language: Language): AppealRecord => ({
  id: numberOf(record.id),
  appealNumber: numberOf(record.id),
  claimNumber: record.id,
  appealDate: day({ days: -(bill.appeal?.days ?? 0) }),
  serviceDate: record.service,
  type: record.type,
  serviceDescription: record.serviceDescription,
  facility: record.facility,
  status: bill.appeal?.status,
  memberFname: record.memberFname,
  memberLname: record.memberLname,
  ...(bill.appeal?.status === 'Open'
    ? { statusReason: reasons.appealOpen[language] }
    : { statusReason: reasons.appealClosed[language], serviceDecision: 'Denied' }),
});

function appealDetailsOf(claim: DemoClaim, asking: Asking): AppealDetails {
  const { bill, details } = claim;
  // Takes out the fields that belong in `breakdown` or in the decisions on the services. Only the
  // rest is copied to the top level.
  const {
    appealNumber,
    claimNumber,
    appealDate,
    status = '',
    serviceDecision,
    ...record
  } = appealOf(claim, languageOf(asking));
  // Counts back from today. If the plan took 21 days, an appeal from 40 days ago was decided 21 -
  // 40 = -19, so 19 days ago. One from 15 days ago would give 6 days ahead, and the limit of 0
  // makes that today: a closed appeal can't have a decision in the future.
  const decisionDate =
    status === 'Open' ? undefined : day({ days: Math.min(DAYS_TO_DECIDE - (bill.appeal?.days ?? 0), 0) });
  // An open appeal has no decision date, and so no deadline for a further review. The services are
  // matched with those of the bill by position, so both lists must keep the same order.
  return {
    ...record,
    status,
    appealDeadline: decisionDate && lastDayForReview(kindOf(contractOf(asking)), decisionDate),
    user: {
      firstName: record.memberFname,
      lastName: record.memberLname,
      memberId: asking.member.memberNumber,
    },
    primaryDiagnosisCode: { description: details.claimDetails.diagnosisDescription },
    breakdown: {
      appealNumber,
      claimNumber,
      receivedDate: appealDate,
      decisionDate,
    },
    services: details.services.map((line, position) => ({
      serviceDateStart: line.claimServiceDateStart,
      serviceDateEnd: line.claimServiceDateEnd,
      serviceProvider: line.serviceProvider,
      serviceType: line.serviceType,
      procedureCd: line.procedureCd,
      procedureCdDesc: line.procedureCdDesc,
      providerBilled: line.providerBilled,
      totalMemberResponsibility: line.totalMemberResponsibility,
      ...decisionOn(bill.services[position] ?? 'visit', serviceDecision ?? status, position),
    })),
  };
}

/** The app sends names without an extension. */
const isAccepted = ({ docName, docType }: AppealAttachment) =>
  isDocument(docType) && (!docName.includes('.') || isDocument(docName));

const appealsFor = (asking: Asking) =>
  appealedClaims(asking).map(claim => appealOf(claim, languageOf(asking)));

/**
 * The range must be applied last. Otherwise, it would count appeals that the filters remove.
 */
const listAppeals = (call: Asking & { request: ListQuestion }) =>
  partOf(matching(appealsFor(call), call), call.request.range);

answer(appealOperations, {
  getAppeals: listAppeals,
  getOlderAppeals: listAppeals,
  // Takes the same question as the list, so the file has the rows that the filters and range
  // select.
  getAppealDownload: call => csvOf(listAppeals(call).data, call),
  getAppealDetails: call => {
    // Despite its name, `claimId` has to contain the appeal number here, such as "A-123".
    const found = appealedClaims(call).find(({ record }) => numberOf(record.id) === call.request.claimId);
    if (!found) throw refuse(404);
    return { data: appealDetailsOf(found, call) };
  },
  // The choices come from all appeals, not the filtered ones, so choosing one filter doesn't
  // remove the others.
  getAppealFilterDisplayData: call => ({ data: choicesIn(appealsFor(call)) }),
  getSubmitAppeal: call => {
    checkMayChange(call);
    const [{ case: sent }] = call.request.caseDetails;
    // Searches only the claims this user can see, so any other number looks like one that doesn't
    // exist.
    const claim = claimsFor(call).find(({ record }) => record.id === sent.claimNumber);
    if (!claim) throw refuse(404, 'No such claim');
    const { firstName, lastName, contractNumber } = sent.memberDetails;
    const { memberFname, memberLname } = claim.record;
    // The names and the contract must be exactly those of the claim and the open plan. One plan
    // can cover several people, so the claim number alone doesn't tell whose appeal it is.
    if (firstName !== memberFname || lastName !== memberLname || contractNumber !== contractOf(call))
      throw refuse(400, 'This claim is somebody else’s');
    // An appeal without attachments passes, because `every` is true for an empty list.
    if (!sent.attachmentDetails.every(isAccepted)) throw refuse(400, 'Neither a document nor a photo');
    // A second appeal would get the same number as the first, so it is refused as a conflict.
    if (claim.record.claimAppealed) throw refuse(409, 'This claim has an appeal already');
    sentAppeals(call).push(sent);
    tellOfHelp(call, 'appealByHelper');
    return { data: { appealNumber: numberOf(sent.claimNumber) } };
  },
});

const listAuthorizations = (call: Asking & { request: ListQuestion }) => {
  const asked = authorizationsFor(call);
  const records = asked.map(({ record }) => record);
  // The filters get the services separately, since they are taken from the whole authorizations
  // and not just from the records.
  return partOf(matching(records, call, servicesIn(asked)), call.request.range);
};

answer(authorizationOperations, {
  getAuthorizationsList: listAuthorizations,
  getAuthorizationsDownload: call => csvOf(listAuthorizations(call).data, call),
  getAuthorizations: call => {
    // Unlike appeals, authorizations are found by the plain ID of their record.
    const found = authorizationsFor(call).find(({ record }) => record.id === call.request.claimid);
    if (!found) throw refuse(404);
    return { data: found.details };
  },
  getAuthorizationsFilterDisplayData: call => ({
    data: choicesIn(authorizationsFor(call).map(({ record }) => record)),
  }),
});
// The older operation shares the handler, so both give the same list.
answer(olderClaimOperations, { getAuthorizationsList: listAuthorizations });
