import { useSelector } from 'react-redux';
import { useTexts } from '@/member/texts';
import type { Contacts, ContactTexts } from '@/texts/contact';
import { getPlanType, type PlanType } from '../selectors';

const ENDING = { Health: '', Medicare: '_M', Dental: '_D' } as const satisfies Record<PlanType, string>;

/** Texts for a specific kind of plan replace the general ones, even if they are empty. */
export function contactWords(texts: Partial<ContactTexts>, type: PlanType) {
  return (name: keyof Contacts): string => {
    const own = `${name}${ENDING[type]}` as const;
    return (own in texts ? texts[own] : texts[name]) ?? '';
  };
}

/** Returns a function such as `words('phoneNumber')`, which gives the number for this member. */
export const useContactWords = () => contactWords(useTexts('support'), useSelector(getPlanType));
