import { format } from 'date-fns/format';
import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { hiddenKey } from '@/native/hiddenKey';
import { readItem, removeItems, storeItem } from '@/native/userDefaults';
import type { TimeSlot } from '@/services/member/appointments';
import { savedFor } from '@/session/savedFor';
import type { BookedProvider } from '../provider';
import { dayOfSlot } from '../time/words';

/** Lists and pages know the place by different keys, and the doctor by the same. */
const doctorOf = ({ nationalProviderNumber, providerKey = '' }: BookedProvider) =>
  nationalProviderNumber || providerKey;

const isAhead = (slot: TimeSlot) => dayOfSlot(slot) >= format(new Date(), 'yyyy-MM-dd');

async function readTimes(place: string): Promise<readonly TimeSlot[]> {
  const text = await readItem(place).catch(() => '');
  const times = text.startsWith('[') ? (JSON.parse(text) as TimeSlot[]).filter(isAhead) : [];
  if (text && !times.length) await removeItems([place]);
  return times;
}

/**
 * Whether a visit with this doctor was asked for, and when, without anybody having seen the end of it. The device keeps
 * the times alone, until they have passed: neither a reload, another tab nor a new sign-in may lead to two visits.
 */
export function useUnanswered(provider: BookedProvider) {
  const { getState } = useStore<object>();
  const [times, setTimes] = useState<readonly TimeSlot[]>();
  const member = savedFor.read(getState()).partyId;
  const about = `${member} ${doctorOf(provider)}`;
  useEffect(() => {
    let isHere = true;
    const look = async () => {
      const known = await readTimes(await hiddenKey('visit', about));
      if (isHere) setTimes(known);
    };
    void look();
    return () => {
      isHere = false;
    };
  }, [about]);
  return {
    /** Undefined until it is known. */
    times,
    /** Before it leaves. */
    note: async (asked: readonly TimeSlot[]) =>
      // A device that keeps nothing costs the member only this safeguard.
      storeItem(JSON.stringify(asked), await hiddenKey('visit', about)).catch(() => {}),
    /** Once its end is known. */
    forget: async () => {
      setTimes([]);
      await removeItems([await hiddenKey('visit', about)]);
    },
  };
}

export type Unanswered = ReturnType<typeof useUnanswered>;
