import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { getScheduledPayments } from '@/features/payments/selectors';
import { dashboard } from '@/member/dashboard';
import { unsettledOf } from '@/member/payments/heldPayments';

/**
 * Whether the outcome of a payment is still unknown, so that the premium may already be paid. The payments page finds
 * out.
 */
export function useIsPaymentOpen() {
  const plans = useSelector((root: object) => dashboard.read(root).accountBalanceSuccess?.planDetails);
  const planned = useSelector(getScheduledPayments);
  const isFocused = useIsFocused();
  const [isOpen, setOpen] = useState(false);
  useEffect(() => {
    if (!isFocused || !plans) return;
    let isHere = true;
    void unsettledOf(plans, planned).then(({ length }) => {
      if (isHere && length > 0 !== isOpen) setOpen(length > 0);
    });
    return () => {
      isHere = false;
    };
  }, [isFocused, plans, planned, isOpen]);
  return isOpen;
}
