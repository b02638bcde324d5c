import { useSelector } from 'react-redux';
import { myAccount } from '@/member/account';
import { getCurrentEmail, getTCPADropDown, plainNumber } from '@/member/account/contacts';
import { useAnswer } from '@/module/useAnswer';
import type { Reach } from '../state';

const { getEmail, getPhone } = myAccount.calls;

/** The contact data of the member whose plan is open. Undefined while loading. */
export function useReach(): Reach | undefined {
  const states = [
    useAnswer(myAccount, getEmail, {}, { takesHeld: true }).state,
    useAnswer(myAccount, getPhone, {}, { takesHeld: true }).state,
  ];
  const email = useSelector(getCurrentEmail);
  const phones = useSelector(getTCPADropDown);
  const phone = phones.find(({ type }) => type === 'MOB') ?? phones[0];
  return states.includes('loading') ? undefined : { email, mobile: plainNumber(phone?.label) };
}
