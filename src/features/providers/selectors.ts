/*
 * Reads the care team's part of the store and works out which prices fit the provider who was
 * loaded last. It makes two separate decisions. getCostFlow picks one flow from the search, the
 * plan flags, the code lists and the loaded prices, while getCostVisibilityFlags gives a set of
 * switches from the specialty, the EPS value and the patients' ages. Both judge the provider by
 * the first contracted specialty alone.
 */
import { createSelector } from 'reselect';
import { getEpsValue, getFindCareFlags, isOutOfState } from '@/care/selectors';
import { myCareTeam } from '@/care/state';
import type { CostDetails } from '@/services/member/costs';
import { isAdultWellness, isChildWellness } from './ages';
import { pricedAs } from './pricedSpecialties';

export { limitOf } from '@/care/costs/limitOf';

const care = myCareTeam.read;

/** The provider whose details were loaded last. */
export const getProviderDetailData = (root: object) => care(root).providerDetailsSuccess?.provider;

export const getCostDetails = (root: object) => care(root).postCostDetailsSuccess;

export const getListOfCompareProvider = (root: object) => care(root).compareProvider;

/** Which price the page shows: a procedure's, an office visit's, or none until the member chooses something. */
type CostFlow = 'triage' | 'common' | 'previouslyNon';

/**
 * Later entries in contractedSpecialties are ignored. The result is undefined while no provider is
 * loaded or the list has no entries.
 */
const specialtyOf = (root: object) =>
  getProviderDetailData(root)?.contractedSpecialties?.[0]?.contractedSpecialtyCode;

/** An empty text means that there is no price. A missing field means that it hasn't been requested. */
function hasVisitPrice(costs: CostDetails | null, isVcsp: boolean) {
  const { specialistOfficeVisitVCSP, specialistOfficeVisit, specialistOfficeVisitLevelTwo } = costs ?? {};
  const prices = [specialistOfficeVisit, specialistOfficeVisitLevelTwo];
  // Compares with the empty text instead of testing for truthiness, so prices that haven't been
  // requested count as possible. With null costs the list is [undefined, undefined] and the result
  // is true; with both fields '' it is false.
  return (isVcsp ? [specialistOfficeVisitVCSP, ...prices] : prices).some(price => price !== '');
}

export function getCostFlow(root: object): CostFlow {
  const { actionEpsFindCareRequest: search, isTriageFlow, costCodesSuccess } = care(root);
  // Comes first because a procedure search, triage or being out of state decides the flow whatever
  // the specialty is.
  if (search?.searchTerm?.type === 'procedure' || isTriageFlow || isOutOfState(root)) return 'triage';
  const flags = getFindCareFlags(root);
  const { pcpCodes, specialtyCodes } = costCodesSuccess?.costCodes ?? {};
  const specialty = specialtyOf(root);
  if (flags?.isDentalOnly || flags?.isTorvaGroup || !pcpCodes?.length || !specialtyCodes?.length)
    return 'previouslyNon';
  // The code lists may hold numbers or texts, so both sides are compared as text: 207 matches
  // '207'.
  const isListed = (codes: readonly (string | number)[]) =>
    codes.some(code => String(code) === String(specialty));
  // Primary care codes win without a look at the prices. Only specialty codes also need
  // hasVisitPrice below.
  if (isListed(pcpCodes)) return 'common';
  const isVcsp = Boolean(
    getProviderDetailData(root)?.programList?.some(({ programCode }) => programCode === 'ele'),
  );
  return isListed(specialtyCodes) && hasVisitPrice(getCostDetails(root), isVcsp) ? 'common' : 'previouslyNon';
}

/** Which prices for office visits are shown on the provider's page. */
export const getCostVisibilityFlags = createSelector(
  [specialtyOf, getEpsValue, (root: object) => getProviderDetailData(root)?.providerPatientAgeRange],
  (specialty, useEps, ages) => {
    const { isSpecialist, isPrimaryCare } = pricedAs(specialty ?? '', useEps);
    // The wellness prices need a known age range as well as primary care, so the age checks aren't
    // called without ages.
    const seesBoth = isPrimaryCare && Boolean(ages);
    return {
      showSpecialtyCost: isSpecialist,
      showPcpCost: isPrimaryCare,
      showAdultWellness: seesBoth && isAdultWellness(ages),
      showChildWellness: seesBoth && isChildWellness(ages),
    };
  },
);
