import { addressLines } from '@/member/addressLines';
import type { AccountRules, MemberAddress } from '@/services/member/account';
import type { MemberFlags } from '@/services/member/configuration';

/** Who changes an address: the member in the app, or on a web page, or somebody else for them. */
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

/** Which of their addresses the member may change, by the names that a change goes under. */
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

/** What a change of this address goes under. */
export const typeOfChange = ({ type }: MemberAddress) => (type === 'billingAddress' ? 'billing' : type);

/**
 * What a member does on the address card: `save` also when something is wrong with what they wrote, `check` when the post
 * is asked. Each page that shows the card has a log of its own.
 */
export type AddressPress =
  'edit' | 'cancel' | 'save' | 'check' | 'useEntered' | 'useRecommended' | 'agree' | 'openGuide';
export type TellAddress = (press: AddressPress, type?: AddressType) => void;

/** A supplement has one address: where the member lives. A plan may keep the name of one without its street. */
export const shownAddresses = (addresses: readonly MemberAddress[], { isMedSupp }: MemberFlags) =>
  addresses.filter(address => {
    const isElsewhere = address.type === 'mailingAddress' || address.type === 'billingAddress';
    return addressLines(address) && !(isMedSupp && isElsewhere);
  });
