/*
 * Builds the request for free times, loads the answer, and combines it with the day and slots held
 * in the store. The stored choice is checked against the answer on every render, and defaults fill
 * in where nothing valid is left. The defaults are only returned, not stored, so a caller that
 * needs them later has to dispatch them.
 */
import { useSelector } from 'react-redux';
import { getCurrentSelectedContract } from '@/member/plan/contracts';
import { useAnswer } from '@/module/useAnswer';
import type { AvailableTimes, TimeSlot } from '@/services/member/appointments';
import { daysOf } from '../selectors';
import { booking, bookingCalls } from '../state';
import type { OpenVisit } from '../visit/useVisit';
import type { Wish } from '../visit/Wish';
import { unpaidOn } from './useUnpaid';

/** The request for the office's free times. */
export function useTimesQuestion(visit: OpenVisit, { more }: Wish) {
  const type = useSelector((root: object) => booking.read(root).appointmentSchedulingType?.data);
  const { id, memberToken, locationId = null } = visit.vendor.vendorContext ?? {};
  // Takes the last name out, so that the request carries only the patient's other fields.
  const { lastName: _lastName, ...patientInfo } = visit.patient;
  return {
    ...visit.calendar,
    address: visit.address,
    vendorContext: { id, clientType: 'api' as const, memberToken },
    locationId,
    appointmentType: { label: type?.label, value: type?.value ?? type?.label },
    secondAppointmentType: more,
    finalReasonId: type?.id,
    patientInfo,
  };
}

/** Whether a time is still available. */
export const isFree = (times: AvailableTimes | null, slot: TimeSlot, isAskedFor: boolean) =>
  daysOf(times, isAskedFor).some(({ timeSlots }) => timeSlots.some(({ ta }) => ta === slot.ta));

/** The days with free times, and the member's choice. Initially, that is the earliest time that the plan pays for. */
export function useTimes(visit: OpenVisit, wish: Wish) {
  const { state, answer, retry } = useAnswer(
    booking,
    bookingCalls.availableTimes,
    useTimesQuestion(visit, wish),
  );
  const { appointmentSchedulingCalendar: calendar, appointmentSchedulingTime: choice } = useSelector(
    booking.read,
  );
  const plan = useSelector(getCurrentSelectedContract) ?? {};
  const days = daysOf(answer, visit.isAskedFor);
  // The stored day comes first, then the first day that the plan pays for, then simply the first
  // day. With free days on 2026-03-31 and 2026-04-01 and a doctor who joins the network on April
  // 1, it starts on April 1.
  const day =
    days.find(({ dateAvailable }) => dateAvailable === calendar?.[0]?.dateAvailable) ??
    days.find(({ dateAvailable }) => !unpaidOn([dateAvailable], visit.provider, plan)) ??
    days[0];
  // Drops slots that the latest answer no longer offers. If none is left, the earliest slot of the
  // day takes over, or nothing if the visit is only asked for.
  const held = (choice?.timeList ?? []).filter(slot => isFree(answer, slot, visit.isAskedFor));
  const earliest = visit.isAskedFor ? [] : (day?.timeSlots.slice(0, 1) ?? []);
  return { state, retry, days, day, chosen: held.length ? held : earliest };
}
