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

/** The times that the member has booked with one doctor, or requested. */
export interface OwnVisit {
  times: readonly TimeSlot[];
  /** Those of the last booking, while nobody knows whether it arrived. */
  unanswered?: readonly TimeSlot[];
}

/** Lists and pages have different keys for the place, but the same one for the doctor. */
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

/** If the device can't store anything, the member just isn't asked before booking a second visit. */
async function readVisit(root: object, provider: BookedProvider): Promise<Required<OwnVisit> | null> {
  const visit = await openVisit(root, provider).catch(() => null);
  const times = visit?.times.filter(isAhead) ?? [];
  const unanswered = visit?.unanswered?.filter(isAhead) ?? [];
  return times.length || unanswered.length ? { times, unanswered } : null;
}

async function storeVisit(root: object, provider: BookedProvider, visit: OwnVisit) {
  const place = await placeOf(root, provider);
  const days = [...visit.times, ...(visit.unanswered ?? [])].map(dayOfSlot).sort();
  const lastDay = days.at(-1);
  if (!lastDay) return removeItems([place]);
  // The expiry date isn't encrypted, so it is the end of the month, which doesn't reveal the day of the visit.
  await storeUntil(endOfMonth(parseISO(lastDay)).getTime(), await sealToLast(JSON.stringify(visit)), place);
}

/**
 * The visit that the member has booked with this doctor, or requested. No service can provide it, so the device stores
 * its times, encrypted and without naming the doctor or the patient. The note is shared by all tabs and kept after
 * signing out.
 */
export function useOwnVisit(provider: BookedProvider) {
  const { getState } = useStore<object>();
  const [visit, setVisit] = useState<Awaited<ReturnType<typeof readVisit>>>();
  const read = async () => {
    const found = await readVisit(getState(), provider);
    setVisit(found);
    return found;
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: reads once for each doctor
  useEffect(() => void read(), [doctorOf(provider)]);

  const note = (now: OwnVisit) => storeVisit(getState(), provider, now).catch(() => {});
  return {
    /** Undefined while loading. */
    visit,
    /** Reads again, because another tab may have stored a visit since. */
    read,
    note,
    /** For when the office says that there is no visit. */
    forget: () => {
      setVisit(null);
      return note({ times: [] });
    },
  };
}

export type OwnVisitNote = ReturnType<typeof useOwnVisit>;
