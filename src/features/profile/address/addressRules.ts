import { addressLines } from '@/member/addressLines';
import type { AccountRules, MemberAddress } from '@/services/member/account';
import type { MemberFlags } from '@/services/member/configuration';

/** How an address is changed: by the member in the app or on a website, or by somebody else. */
export type AddressWay = 'form' | 'website' | 'marketplace' | 'employer' | 'nobody';

interface Situation {
  rules: AccountRules | undefined;
  flags: MemberFlags;
}

const allows = (right = '') => right.includes('edit');

export function addressWay({ rules, flags }: Situation): AddressWay {
  const { mailingAddress = '', billingAddress, permanentAddress } = rules?.addresses ?? {};
  if (flags.isMedSupp) return allows(permanentAddress) ? 'form' : 'nobody';
  if (mailingAddress.toLowerCase() === 'contactemployeraddressmessage') return 'employer';
  const isOnMarketplace = mailingAddress === 'onExchangeChangeAddressMessage';
  const mayChangeMail = flags.isMPPorASOGroup
    ? rules?.ruleSet?.personalInfo?.contactInfo?.editPrimaryAddress === true
    : allows(mailingAddress) || isOnMarketplace;
  if (!mayChangeMail && !allows(billingAddress)) return 'nobody';
  if (flags.isGroup) return 'employer';
  if (isOnMarketplace) return 'marketplace';
  if (mailingAddress === 'editLinkOut' || flags.isEgwp) return 'website';
  return addressTypes({ rules, flags }).length ? 'form' : 'nobody';
}

/** The addresses that the member may change, by the names that the request uses. */
export function addressTypes({ rules, flags }: Situation) {
  const { mailingAddress, billingAddress } = rules?.addresses ?? {};
  if (flags.isMedSupp) return ['permanentAddress'] as const;
  if (flags.isMPPorASOGroup)
    return rules?.ruleSet?.personalInfo?.contactInfo?.editPrimaryAddress ? (['mailingAddress'] as const) : [];
  return [
    ...(allows(mailingAddress) ? (['mailingAddress'] as const) : []),
    ...(allows(billingAddress) ? (['billing'] as const) : []),
  ];
}

export type AddressType = ReturnType<typeof addressTypes>[number];

/** The name of this address in a request. */
export const typeOfChange = ({ type }: MemberAddress) => (type === 'billingAddress' ? 'billing' : type);

/**
 * The member's actions on the address card. `save` also counts if there are errors, and `check` means that the postal
 * service is asked. Each page with this card has its own log.
 */
export type AddressPress =
  'edit' | 'cancel' | 'save' | 'check' | 'useEntered' | 'useRecommended' | 'agree' | 'openGuide';
export type TellAddress = (press: AddressPress, type?: AddressType) => void;

/** Supplement plans have only a home address. Entries without a street are left out. */
export const shownAddresses = (addresses: readonly MemberAddress[], { isMedSupp }: MemberFlags) =>
  addresses.filter(address => {
    const isElsewhere = address.type === 'mailingAddress' || address.type === 'billingAddress';
    return addressLines(address) && !(isMedSupp && isElsewhere);
  });
