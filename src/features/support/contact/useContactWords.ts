import { useSelector } from 'react-redux';
import { useTexts } from '@/member/texts';
import type { Contacts, ContactTexts } from '@/texts/contact';
import { getPlanType, type PlanType } from '../selectors';

const ENDING = { Health: '', Medicare: '_M', Dental: '_D' } as const satisfies Record<PlanType, string>;

/** Words that a kind of plan has for itself take the place of the common ones, also when they are empty. */
export function contactWords(texts: Partial<ContactTexts>, type: PlanType) {
  return (name: keyof Contacts): string => {
    const own = `${name}${ENDING[type]}` as const;
    return (own in texts ? texts[own] : texts[name]) ?? '';
  };
}

/** `words('phoneNumber')` is the number for this member. */
export const useContactWords = () => contactWords(useTexts('support'), useSelector(getPlanType));
