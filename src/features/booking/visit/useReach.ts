import { useSelector } from 'react-redux';
import { myAccount } from '@/member/account';
import {
  getCurrentEmail,
  getMyPlanSmsDropDown,
  getTCPADropDown,
  plainNumber,
} from '@/member/account/contacts';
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
  const [mobile] = useSelector(getMyPlanSmsDropDown);
  const [phone] = useSelector(getTCPADropDown);
  return states.includes('loading') ? undefined : { email, mobile: plainNumber((mobile ?? phone)?.label) };
}
