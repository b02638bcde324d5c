import { format } from 'date-fns/format';
import { useState } from 'react';
import { useStore } from 'react-redux';
import { useKeptForm } from '@/components/form/useKeptForm';
import type { TimeSlot } from '@/services/member/appointments';
import { keepForm, readForm } from '@/session/keptForms';
import type { BookedProvider } from '../provider';
import { dayOfSlot } from '../time/words';

/** By doctor: the times that were asked for, without an answer so far. */
type Asked = Readonly<Record<string, readonly TimeSlot[]>>;

const NAME = 'unansweredVisits';
/** Offices tell their free times for some weeks ahead. */
const LONGEST_DAYS = 60;

/** Lists and pages know the place by different keys, and the doctor by the same. */
const doctorOf = ({ nationalProviderNumber, providerKey = '' }: BookedProvider) =>
  nationalProviderNumber || providerKey;

const isAhead = (slot: TimeSlot) => dayOfSlot(slot) >= format(new Date(), 'yyyy-MM-dd');

/**
 * Whether a visit with this doctor was asked for, and when, without anybody having seen the end of it. The device keeps
 * no more than that, sealed, until the day has passed, so that a reload or a lost answer doesn't lead to two visits.
 */
export function useUnanswered(provider: BookedProvider) {
  const { getState } = useStore<object>();
  const { kept } = useKeptForm<Asked>(NAME);
  const [isForgotten, setForgotten] = useState(false);
  const doctor = doctorOf(provider);
  const change = async (times: readonly TimeSlot[]) => {
    const { [doctor]: _earlier, ...others } = ((await readForm(NAME, getState())) ?? {}) as Asked;
    await keepForm(NAME, times.length ? { ...others, [doctor]: times } : others, getState(), LONGEST_DAYS);
  };
  return {
    /** Undefined until it is known. */
    times: kept === undefined ? undefined : isForgotten ? [] : (kept?.[doctor] ?? []).filter(isAhead),
    /** Before it leaves. */
    note: change,
    /** Once its end is known. */
    forget: () => {
      setForgotten(true);
      return change([]);
    },
  };
}

export type Unanswered = ReturnType<typeof useUnanswered>;
