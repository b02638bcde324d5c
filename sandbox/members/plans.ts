import type { MemberConfiguration, MemberFlags } from '../../src/services/member/configuration';
import type { Contract } from '../../src/services/member/session';
import { newYear } from './days';
import { navigationKeys, navigationOf, tabItems } from './navigation';
import { shortcutsIn } from './shortcuts';

/** A plan as listed at sign-in, with its configuration. */
export interface Plan {
  contract: Contract;
  flags: MemberFlags;
  contractStatus?: string;
}

/** Earlier than all claims and tax forms. */
const BEGINS = newYear(-3);

export const plan = (
  number: string,
  contract: Partial<Contract> & Pick<Contract, 'app' | 'segment' | 'planName'>,
  flags: MemberFlags,
  contractStatus = 'ACTIVE',
): Plan => ({
  contract: {
    planInclude: 'Health',
    grpBusClsCd: '',
    hccId: `KX${number}`,
    contractNumber: `C${number}`,
    currentContract: `C${number}`,
    planId: `PL${number}`,
    partyId: `P${number}`,
    principalPartyId: `P${number}`,
    principalRole: 'MEM',
    cipid: number,
    effectiveDate: BEGINS,
    planEffectiveDate: contract.effectiveDate ?? BEGINS,
    expirationDate: '2099-12-31',
    ...contract,
  },
  flags: {
    isActive: true,
    touAccepted: true,
    isEnglish: true,
    isSubscriber: contract.principalRole !== 'SPOUSE',
    ...flags,
  },
  contractStatus,
});

/** The older platform doesn't have all pages of the digital one. */
export const isDigital = ({ contract, flags }: Pick<Plan, 'contract' | 'flags'>) =>
  contract.app === 'digital' || flags.medicare === true;

/** The digital platform has tabs, the older one has `navigation` instead. */
function menusOf(plan: Pick<Plan, 'contract' | 'flags'>, seesIntimate: boolean) {
  const { flags } = plan;
  return {
    tabItems: isDigital(plan) ? tabItems : undefined,
    navigation: navigationOf(isDigital(plan), flags.isEnglish ? 'en' : 'es', flags, seesIntimate),
  };
}

export const configurationOf = (
  { contract, flags, contractStatus }: Plan,
  {
    firstName,
    lastName = 'Sample',
    dob,
    gender,
    email,
    shortcuts,
    seesIntimate,
  }: {
    firstName: string;
    lastName?: string;
    dob: string;
    gender?: string;
    email: MemberConfiguration['email'];
    shortcuts: ReadonlyMap<string, boolean>;
    seesIntimate: boolean;
  },
): MemberConfiguration => ({
  externalPartyId: `X${contract.cipid}`,
  partyId: contract.partyId,
  tenantId: contract.app === 'pellar' ? 'pellar' : 'CalveraVaska',
  segment: contract.segment,
  contractStatus,
  flags,
  email,
  urls: {
    chatSpanishFAQ: 'https://example.com/es/preguntas-frecuentes.pdf',
    ...(flags.medicare && { dentalClaims: 'https://example.com/dental-claims' }),
  },
  data: {
    ...menusOf({ contract, flags }, seesIntimate),
    navigationKeys,
    springboard: shortcutsIn(flags.isEnglish ? 'en' : 'es', shortcuts),
    memberView: {
      role: contract.principalRole,
      contract: { contractID: contract.contractNumber, effectiveDate: contract.effectiveDate },
      demographicInfo: { firstName, lastName, dob, gender },
    },
  },
});
