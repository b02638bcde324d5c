import { useSelector } from 'react-redux';
import { myAccount } from '@/member/account';
import { getCurrentEmail, getMyPlanSmsDropDown, plainNumber } from '@/member/account/contacts';
import { getCaregiverStatus } from '@/member/plan/contracts';
import { useAnswer } from '@/module/useAnswer';
import type { Reach } from '../state';

const { getEmail, getPhone } = myAccount.calls;

/**
 * The member's contact data, to prefill the form. Empty for caregivers, whose own number the plan doesn't know.
 * Undefined while loading.
 */
export function useReach(): Reach | undefined {
  const isCaregiver = useSelector(getCaregiverStatus);
  const question = isCaregiver ? undefined : {};
  const states = [
    useAnswer(myAccount, getEmail, question, { takesHeld: true }).state,
    useAnswer(myAccount, getPhone, question, { takesHeld: true }).state,
  ];
  const email = useSelector(getCurrentEmail);
  const mobile = useSelector(getMyPlanSmsDropDown)[0]?.label;
  if (isCaregiver) return { email: '', mobile: '' };
  return states.includes('loading') ? undefined : { email, mobile: plainNumber(mobile) };
}
