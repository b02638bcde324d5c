import { createSelector } from 'reselect';
import type {
  AppointmentType,
  AvailableDate,
  AvailableTimes,
  TimeSlot,
  VendorQuestion,
} from '@/services/member/appointments';
import { answerIn, canBeAnswered } from './questions/answers';
import { booking } from './state';

const getConfig = (root: object) => booking.read(root).VendorInitSuccess?.vendorContext?.config;

/** The kinds of visit that the office offers. Those without a value are identified by their name. */
export const getAppointmentTypeDropDown = createSelector([getConfig], config =>
  (config?.appointmentTypes ?? []).map((type: AppointmentType) => ({
    ...type,
    value: type.value ?? type.label,
  })),
);

/** The free times on the selected day. */
export const getNextAppointmentTime = createSelector(
  [(root: object) => booking.read(root).appointmentSchedulingCalendar],
  (days): readonly TimeSlot[] => [...(days?.[0]?.timeSlots ?? [])],
);

export const getAppointmentVendorLocation = (root: object) =>
  booking.read(root).VendorInitSuccess?.vendorContext?.locationId ?? '';

/**
 * Whether everything has been chosen, so that the member only has to confirm. Changing the kind of visit or an answer
 * removes the choices that depend on it.
 */
export function isReadyToBook(root: object) {
  const held = booking.read(root);
  const asksMore =
    held.VendorInitSuccess?.vendorContext?.isQuestionnaire && !held.DocAsapQuestionSuccess?.finalQuestion;
  const isOpen = (question: VendorQuestion) => canBeAnswered(question) && !answerIn(question).length;
  return held.appointmentSchedulingTime !== null && !asksMore && !held.actualQuestionsArr.some(isOpen);
}

export type OpenDay = AvailableDate & { dateAvailable: string; timeSlots: readonly TimeSlot[] };

const isOpenDay = (day: AvailableDate): day is OpenDay => Boolean(day.dateAvailable && day.timeSlots?.length);

/**
 * The days with free times, starting with the earliest. Offices that confirm visits manually send them in another
 * field.
 */
export function daysOf(times: AvailableTimes | null, isAskedFor: boolean): OpenDay[] {
  const types = times?.appointmentTypes ?? [];
  const days = isAskedFor ? types : (types[0]?.availableDates ?? []);
  return days.filter(isOpenDay).sort((one, other) => one.dateAvailable.localeCompare(other.dateAvailable));
}
