/*
 * Gathers what the app needs before it opens the search for care or the care team. Both answers
 * are built anew from the plan, the people on it and the delegation that may be open, and nothing
 * is stored. An open delegation decides whether the user counts as a member or a delegate, and
 * which rights the care team page gets.
 */
import type { CareTeamInitResponse } from '../../../src/services/member/careTeamRecords';
import type { FindCareInit, SearchedMember } from '../../../src/services/member/findCareStart';
import { ownRight } from '../../account/rights';
import type { Asking } from '../../answering';
import { planFor } from '../../care/asking';
import { hasLevels } from '../../care/costs/limits';
import { officeOf } from '../../care/providers';
import { registered } from '../../care/records';
import { peopleFor, selfNumber } from '../../care/team/people';
import { openDelegation } from '../../members/openPlan';
import { isDigital } from '../../members/plans';
import { activePhysician } from './careTeam';

/**
 * The person's number fills several fields, because the app reads it under different names. The
 * last one puts the plan's party before it: party 77 and person 2 give "77-2".
 */
const searchedMember = (
  asking: Asking,
  { firstName, lastName, personNo, dob }: ReturnType<typeof peopleFor>[number],
): SearchedMember => ({
  firstName,
  lastName,
  label: `${firstName} ${lastName}`,
  value: personNo,
  personNo,
  dob,
  indDataSrcCd2: personNo,
  individualptyid: `${planFor(asking).contract.partyId}-${personNo}`,
});

/**
 * Returns a list with one doctor, or an empty one if there is no active physician. The names are
 * optional, since a provider needn't be a person.
 */
function physicianOf(asking: Asking) {
  const provider = activePhysician(asking);
  if (!provider) return [];
  const { place } = officeOf(provider);
  return [
    {
      providerStatus: 'Active',
      providerID: registered('C', provider.key),
      providerFirstName: provider.person?.first,
      providerLastName: provider.person?.last,
      location: [{ cityNm: place.city, line1Ad: place.addressLine1, zipCd: place.zipCode }],
    },
  ];
}

/** What the search for care must know before it opens. */
export function findCareStart(asking: Asking): FindCareInit {
  const plan = planFor(asking);
  const { flags, contract, contractStatus } = plan;
  const people = peopleFor(asking).map(person => searchedMember(asking, person));
  // Searched among the finished entries, so `demographicInfo` and the matching entry in
  // `relationships` are the same object. If no number matches, both `personNo` and
  // `demographicInfo` are undefined.
  const self = people.find(({ personNo }) => personNo === selfNumber(asking));
  return {
    data: {
      flags: {
        isActive: flags.isActive,
        isFuture: contractStatus === 'PRE',
        isHmo: flags.isHMO,
        isDentalOnly: flags.isDentalOnly,
        isMedicare: flags.medicare,
        isDsnp: flags.isDsnp,
        isMedRx: flags.isMedRx,
        isMPPorASOGroup: flags.isMPPorASOGroup,
        isLegacyASO: flags.isASOGroup && contract.app === 'legacy',
        isMyVaska: flags.isMyVaska,
        isMyVaskaConnectedCare: flags.isMyVaskaConnectedCare,
        isZerozuzPCP: flags.isZerozuzPCP,
        isPpnEligible: hasLevels(contract.contractNumber ?? ''),
      },
      // Uses the newer search, which also shows costs.
      useEps: isDigital(plan),
      primaryCarePhysician: physicianOf(asking),
      personNo: self?.personNo,
      demographicInfo: self,
      relationships: people,
      medicare: flags.medicare === true,
      isMember: !openDelegation(asking),
      isDelegate: Boolean(openDelegation(asking)),
    },
  };
}

export function careTeamStart(asking: Asking): CareTeamInitResponse {
  // Without a delegation, people look at their own plan and may edit. With one, its access applies
  // to all four rules about the care team. Inviting and editing delegates depends on `ownRight`
  // instead, so access to the care team doesn't include it.
  const may = openDelegation(asking)?.access ?? 'edit';
  return {
    data: {
      rules: {
        managePcp: may,
        pcp: may,
        manageCarePlace: may,
        manageCareTeam: may,
        inviteDelegate: ownRight(asking),
        editDelegate: ownRight(asking),
      },
      relationships: peopleFor(asking).map(
        ({ isSelf, relationship, firstName, lastName, dob, personNo }) => ({
          // For the others, the first person on the plan is their partner.
          relationship: isSelf ? 'SELF' : relationship.replace('SELF', 'SPOUSE'),
          firstName,
          lastName,
          dob,
          personNo,
        }),
      ),
    },
  };
}
