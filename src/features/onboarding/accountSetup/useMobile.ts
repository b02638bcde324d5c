import { useSelector } from 'react-redux';
import { getVerifiedInfo, writeNumber } from '@/member/account/contacts';

/** The member's mobile number, and whether it is confirmed. */
export function useMobile() {
  const { value = '', verified = false } =
    useSelector(getVerifiedInfo).find(({ type }) => type === 'mobile') ?? {};
  return { number: value, written: writeNumber(value), isConfirmed: verified };
}
