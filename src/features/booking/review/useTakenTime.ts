/*
 * Compares the chosen times with a fresh list of free ones. useBookVisit calls look after a clear
 * refusal and shows the booking as still sending while isLooking is true. If a time is gone, the
 * choice in the store is reduced to those still free, taken gets its wording, and onTaken is
 * called last, when the store is already up to date.
 */
import { useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { useLanguage } from '@/member/useLanguage';
import { saysSomething } from '@/services/response';
import { ask } from '@/slices/flowMiddleware';
import { booking } from '../state';
import { isFree, useTimesQuestion } from '../time/useTimes';
import { slotInWords } from '../time/words';
import type { OpenVisit } from '../visit/useVisit';
import type { Wish } from '../visit/Wish';

const { actions } = booking;

/**
 * After a refusal, checks whether the time has been taken. If so, the member chooses another one, and all other entries
 * stay.
 */
export function useTakenTime(visit: OpenVisit, wish: Wish, onTaken: () => void) {
  const store = useStore<object>();
  const language = useLanguage();
  const question = useTimesQuestion(visit, wish);
  const times = useSelector(booking.read).appointmentSchedulingTime?.timeList ?? [];
  const [isLooking, setLooking] = useState(false);
  const [taken, setTaken] = useState<string>();

  const look = async () => {
    setLooking(true);
    const outcome = await ask(store, actions.actionAvailableTimeRequest(question));
    setLooking(false);
    // Without a usable answer nothing is known about the times, so the choice stays and only the
    // refusal is shown.
    if (outcome.ended !== 'succeeded' || !saysSomething(outcome.answer)) return;
    const free = times.filter(slot => isFree(outcome.answer, slot, visit.isAskedFor));
    // Only the first missing time is named, even if several are gone.
    const gone = times.find(slot => !free.includes(slot));
    if (!gone) return;
    // Of the times A, B and C with B gone, A and C remain and C becomes the latest choice. If none
    // is free, the whole choice becomes null.
    const last = free.at(-1);
    store.dispatch(
      actions.actionAppointmentSchedulingTime(last ? { timeSlots: last, timeList: free } : null),
    );
    setTaken(slotInWords(gone, language));
    onTaken();
  };
  return {
    /** The time that somebody else has taken. */
    taken,
    isLooking,
    look,
    forget: () => setTaken(undefined),
  };
}
