import { endOfMonth } from 'date-fns/endOfMonth';
import { parseISO } from 'date-fns/parseISO';
import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { dayOf } from '@/format/dayOf';
import { readDated, storeUntil } from '@/native/storage/datedItems';
import { openLasting, sealToLast } from '@/native/storage/memberSeal';
import { removeItems } from '@/native/storage/userDefaults';
import type { TimeSlot } from '@/services/member/appointments';
import { hiddenName } from '@/slices/openWrites';
import type { BookedProvider } from '../provider';
import { dayOfSlot } from '../time/words';

/** What this member has asked a doctor's office for. */
export interface OwnVisit {
  times: readonly TimeSlot[];
  /** `unanswered`: nobody has seen the end of it. */
  state: 'unanswered' | 'booked' | 'askedFor';
}

/** Lists and pages know the place by different keys, and the doctor by the same. */
export const doctorOf = ({ nationalProviderNumber, providerKey = '' }: BookedProvider) =>
  nationalProviderNumber || providerKey;

const isAhead = (slot: TimeSlot) => dayOfSlot(slot) >= dayOf(new Date());

const PLACE = 'visit.';

const placeOf = async (root: object, provider: BookedProvider) =>
  `${PLACE}${await hiddenName(root, doctorOf(provider))}`;

async function openVisit(root: object, provider: BookedProvider): Promise<OwnVisit | null> {
  const visits = await readDated(PLACE);
  const sealed = visits.get(await placeOf(root, provider));
  return sealed ? JSON.parse(await openLasting(sealed)) : null;
}

/** A device that keeps nothing costs only the question before a second visit. */
async function readVisit(root: object, provider: BookedProvider): Promise<OwnVisit | null> {
  const visit = await openVisit(root, provider).catch(() => null);
  const times = visit?.times.filter(isAhead) ?? [];
  return visit && times.length ? { ...visit, times } : null;
}

async function storeVisit(root: object, provider: BookedProvider, visit: OwnVisit | null) {
  const place = await placeOf(root, provider);
  const days = visit?.times.map(dayOfSlot).sort() ?? [];
  const lastDay = days.at(-1);
  if (!lastDay) return removeItems([place]);
  // Everybody can read until when it is kept: the month doesn't tell the day.
  await storeUntil(endOfMonth(parseISO(lastDay)).getTime(), await sealToLast(JSON.stringify(visit)), place);
}

/**
 * The visit with this doctor that the member has booked or asked for. No service tells of it, so the device notes its
 * times, sealed, and neither with whom nor for whom: all tabs share the note, and it outlives a sign-out.
 */
export function useOwnVisit(provider: BookedProvider) {
  const { getState } = useStore<object>();
  const [visit, setVisit] = useState<OwnVisit | null>();
  const read = async () => {
    const found = await readVisit(getState(), provider);
    setVisit(found);
    return found;
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each doctor
  useEffect(() => void read(), [doctorOf(provider)]);

  const note = (now: OwnVisit | null) => storeVisit(getState(), provider, now).catch(() => {});
  return {
    /** Undefined until it is known. */
    visit,
    /** Another tab may have noted one since. */
    read,
    note,
    /** There is none, says the office. */
    forget: () => {
      setVisit(null);
      return note(null);
    },
  };
}

export type OwnVisitNote = ReturnType<typeof useOwnVisit>;
