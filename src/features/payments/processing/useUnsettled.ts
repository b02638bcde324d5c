import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'react-redux';
import { useIsHere } from '@/components/form/useIsHere';
import { unsettledOf } from '@/member/payments/heldPayments';
import type { PlanDetail } from '@/services/member/payments';
import { lookOn } from './lookOn';
import { resumePayment } from './pay';

/**
 * The contracts with a payment whose outcome is unknown. Keeps checking until it is known, except while another page is
 * on top.
 */
export function useUnsettled(plans: readonly PlanDetail[]) {
  const store = useStore<object>();
  const isHere = useIsHere();
  const isOpen = useIsFocused();
  const [unsettled, setUnsettled] = useState<readonly string[]>([]);
  const bills = plans.map(({ contractId, invoiceId }) => `${contractId} ${invoiceId}`).join();

  const look = useEffectEvent(async () => {
    const open = await unsettledOf(plans);
    if (isHere.current) setUnsettled(open);
    for (const plan of plans.filter(({ contractId }) => open.includes(contractId)))
      await resumePayment(store, [plan]);
    const left = open.length ? await unsettledOf(plans) : open;
    if (isHere.current) setUnsettled(left);
    return left.length > 0;
  });
  useEffect(() => {
    if (bills && isOpen) return lookOn(() => look(), 0);
  }, [bills, isOpen]);
  return unsettled;
}
