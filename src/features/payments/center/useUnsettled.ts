import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'react-redux';
import type { PlanDetail } from '@/services/member/payments';
import { isUnsettled, resumePayment } from '../pay/pay';
import { useIsHere } from '../useIsHere';

const PAUSE = 15_000;

/** The contracts with a payment that was never answered. Finds out, again and again, until it is known. */
export function useUnsettled(plans: readonly PlanDetail[]) {
  const store = useStore<object>();
  const isHere = useIsHere();
  const [unsettled, setUnsettled] = useState<readonly string[]>([]);
  const bills = plans.map(({ contractId, invoiceId }) => `${contractId} ${invoiceId}`).join();

  const look = useEffectEvent(async () => {
    const sent: PlanDetail[] = [];
    for (const plan of plans) if (await isUnsettled([plan])) sent.push(plan);
    if (isHere.current) setUnsettled(sent.map(({ contractId }) => contractId));
    const open: string[] = [];
    for (const plan of sent) {
      const { ended } = await resumePayment(store, [plan]);
      if (ended === 'notKnown' || ended === 'running') open.push(plan.contractId);
    }
    if (isHere.current) setUnsettled(open);
    return open.length > 0;
  });
  useEffect(() => {
    if (!bills) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const lookOn = async () => {
      if ((await look()) && isHere.current) timer = setTimeout(lookOn, PAUSE);
    };
    void lookOn();
    return () => clearTimeout(timer);
  }, [bills, isHere]);
  return unsettled;
}
