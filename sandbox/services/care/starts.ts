import type { CareTeamInitResponse } from '../../../src/services/member/careTeam';
import type { FindCareInit, SearchedMember } from '../../../src/services/member/findCareStart';
import { hasLevels } from '../../care/costs/limits';
import { officeOf } from '../../care/providers';
import { registered } from '../../care/records';
import { day } from '../../members/days';
import { openDelegation } from '../../members/openPlan';
import type { Plan } from '../../members/plans';
import { relationshipList } from '../../members/relationshipList';
import { type Asking, planFor } from './asking';
import { activePhysician } from './careTeam';

/** The newer search also knows costs. Older contracts stay with the older one. */
export const isNewerSearch = ({ contract, flags }: Plan) =>
  contract.app === 'digital' || flags.medicare === true;

/** Whose plan it is: the member, or the person that they act for. */
const planOwner = (asking: Asking) => openDelegation(asking)?.person.firstName ?? asking.member.firstName;

const isoDay = (date: string) => date.replace(/^(\d+)\/(\d+)\/(\d+)$/, '$3-$1-$2');

/** Partners are about as old as the member, children go to school. */
const bornOf = ({ member }: Asking, relationship: string, isSelf: boolean) => {
  if (isSelf) return isoDay(member.birthDate);
  return day({ years: relationship === 'CHILD' ? -9 : -38 });
};

function peopleOn(asking: Asking): (SearchedMember & { relationship: string; isSelf: boolean })[] {
  const { contract } = planFor(asking);
  const { relationships } = relationshipList(contract.contractNumber ?? '');
  const owner = planOwner(asking);
  const self = relationships.find(({ firstName }) => firstName === owner) ?? relationships[0];
  return relationships.map(person => ({
    firstName: person.firstName,
    lastName: person.lastName,
    label: `${person.firstName} ${person.lastName}`,
    value: person.personNo,
    personNo: person.personNo,
    dob: bornOf(asking, person.relationship, person === self),
    indDataSrcCd2: person.personNo,
    individualptyid: `${contract.partyId}-${person.personNo}`,
    relationship: person.relationship,
    isSelf: person === self,
  }));
}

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

/** What finding care must know before it opens. */
export function findCareStart(asking: Asking): FindCareInit {
  const plan = planFor(asking);
  const { flags, contract, contractStatus } = plan;
  const people = peopleOn(asking).map(({ relationship, isSelf, ...person }) => ({ person, isSelf }));
  const self = people.find(({ isSelf }) => isSelf)?.person;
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
      useEps: isNewerSearch(plan),
      primaryCarePhysician: physicianOf(asking),
      personNo: self?.personNo,
      demographicInfo: self,
      relationships: people.map(({ person }) => person),
      medicare: flags.medicare === true,
      isMember: !openDelegation(asking),
      isDelegate: Boolean(openDelegation(asking)),
    },
  };
}

export function careTeamStart(asking: Asking): CareTeamInitResponse {
  const may = openDelegation(asking)?.access ?? 'edit';
  return {
    data: {
      rules: {
        managePcp: may,
        pcp: may,
        manageCarePlace: may,
        manageCareTeam: may,
        inviteDelegate: may,
        editDelegate: may,
      },
      relationships: peopleOn(asking).map(({ isSelf, relationship, firstName, personNo }) => ({
        relationship: isSelf ? 'SELF' : relationship === 'SELF' ? 'SPOUSE' : relationship,
        firstName,
        personNo,
      })),
    },
  };
}
