import { readFileSync } from 'node:fs';
import type { IdCardRecord } from '../../../src/services/member/idCard';
import { planKind } from '../../../src/services/member/planKind';
import type { Language } from '../../../src/services/member/session';
import { homeOf } from '../../account/books';
import { physicianOf } from '../../care/team/careTeams';
import { brandOf } from '../brandOf';
import type { DemoMember } from '../members';
import type { Plan } from '../plans';
import { GROUP_NUMBER } from '../planTerms';
import { peopleOn } from '../relationshipList';
import { cardPdf } from './drawCard';

const picture = (name: string) =>
  readFileSync(`sandbox/members/idCards/pictures/${name}.png`).toString('base64');

type Look = (card: IdCardRecord, plan: Plan, language: Language) => Partial<IdCardRecord>;

/** The older platform has pictures of printed cards, the second brand has PDFs. The app draws all others. */
const LOOKS: Readonly<Record<string, Look>> = {
  C1005: ({ memberFirstName = '' }) => ({
    fileType: 'PNG',
    frontImage: picture(memberFirstName.toLowerCase()),
    back: picture('back'),
  }),
  C1008: (card, plan, language) => ({
    fileType: 'PDF',
    frontImage: cardPdf(card, plan, language).toString('base64'),
    back: null,
  }),
};

/** Large groups decide what is on their cards. */
const GROUP_PLAN = 2126;

/** A card for each person on the plan, starting with its owner. */
export function cardsOf(plan: Plan, member: DemoMember, language: Language): IdCardRecord[] {
  const { contract, flags } = plan;
  const number = contract.contractNumber ?? '';
  return peopleOn(number).map(({ firstName, lastName, personNo }) => {
    const card: IdCardRecord = {
      contractType: contract.planInclude === 'Dental' ? 'DENTAL' : 'HEALTH',
      memberFirstName: firstName,
      memberLastName: lastName,
      memberNumber: contract.hccId,
      groupNumber: GROUP_NUMBER,
      groupDivisionNumber: '01',
      primaryCareProvider: flags.isHMO ? physicianOf(number, personNo)?.name : '',
      brandName: brandOf(contract),
      planName: contract.planName,
      planNumber: flags.isASOGroup ? GROUP_PLAN : 1104,
      // Dental plans and supplements don't cover medicine from the pharmacy.
      ...(['dental', 'supplement'].includes(planKind(flags))
        ? null
        : { rxbin: '990011', rxpcn: 'KXRX', rxGrp: 'KXH' }),
      ...(flags.isGroup ? { tl: '400', vk: '401' } : null),
      homeAddress: homeOf(member),
    };
    return { ...card, ...LOOKS[number]?.(card, plan, language) };
  });
}
