/*
 * Answers the requests about claims from the records that `claimsFor` gives for the member. The
 * list and the download share `foundFor`, so the same question yields the same claims in both.
 * Details are looked up by ID, and the filter choices come from all claims, whatever the current
 * question is.
 */
import { claimOperations } from '../../src/services/member/claims';
import { type Asking, answer, refuse } from '../answering';
import { claimsFor } from '../members/claims/claimsFor';
import { newYear } from '../members/days';
import {
  choicesIn,
  counted,
  csvOf,
  type ListQuestion,
  matching,
  nameOf,
  partOf,
  servicesIn,
} from './claimLists';

const APPEALED = 'Claims Appealed';

const recordsFor = (asking: Asking) => claimsFor(asking).map(({ record }) => record);

/**
 * The choice of appealed claims comes after the common filters, because `matching` doesn't know
 * this field. Without that choice, all matches stay.
 */
const foundFor = (call: Asking & { request: ListQuestion & { claimAppealed?: unknown } }) =>
  matching(recordsFor(call), call, servicesIn(claimsFor(call))).filter(
    ({ claimAppealed }) => !call.request.claimAppealed || claimAppealed === call.request.claimAppealed,
  );

/**
 * Adds up the discounts of all claims since the new year, regardless of filters and page. A claim
 * without a payment or discount adds 0.
 */
const savingsThisYear = (asking: Asking) =>
  claimsFor(asking)
    .filter(({ record }) => String(record.service) >= newYear())
    .reduce((sum, { details }) => sum + Number(details.claimPaid?.memberDiscount ?? 0), 0);

answer(claimOperations, {
  getClaimsList: call => ({
    ...partOf(foundFor(call), call.request.range),
    annualSummary: { annualSavings: savingsThisYear(call) },
  }),
  // Exports only the requested range; without one, `partOf` takes the first 20 matches.
  getClaimDownload: call => csvOf(partOf(foundFor(call), call.request.range).data, call),
  getClaimDetails: call => {
    const found = claimsFor(call).find(({ record }) => record.id === call.request.claimid);
    if (!found) throw refuse(404);
    return { data: found.details };
  },
  getFilterDisplayData: call => {
    const records = recordsFor(call);
    // The plain list of members is taken out here, because the answer gives them with their counts
    // instead.
    const { members, ...choices } = choicesIn(records);
    return {
      data: {
        ...choices,
        appeals: records.some(({ claimAppealed }) => claimAppealed) ? [APPEALED] : [],
        membersWithCount: counted(records.map(nameOf)),
        providersWithCount: counted(records.map(({ facility }) => facility)),
        typesWithCount: counted(records.map(({ type }) => type)),
      },
    };
  },
});
