import type {
  AppointmentType,
  AvailableDate,
  AvailableTimes,
  TimeSlot,
  VendorQuestion,
} from '@/services/member/appointments';
import { createSelector } from '@/slices/createSelector';
import { answerIn, canBeAnswered } from './questions/answers';
import { booking } from './state';

const getConfig = (root: object) => booking.read(root).VendorInitSuccess?.vendorContext?.config;

/** The kinds of visit that the office offers. One without a value goes by its name. */
export const getAppointmentTypeDropDown = createSelector([getConfig], config =>
  (config?.appointmentTypes ?? []).map((type: AppointmentType) => ({
    ...type,
    value: type.value ?? type.label,
  })),
);

/** The free times of the chosen day. */
export const getNextAppointmentTime = createSelector(
  [(root: object) => booking.read(root).appointmentSchedulingCalendar],
  (days): readonly TimeSlot[] => [...(days?.[0]?.timeSlots ?? [])],
);

export const getAppointmentVendorLocation = (root: object) =>
  booking.read(root).VendorInitSuccess?.vendorContext?.locationId ?? '';

/** Whether only the member's word is missing: another kind of visit, or another answer, takes away what followed from it. */
export function isReadyToBook(root: object) {
  const held = booking.read(root);
  const asksMore =
    held.VendorInitSuccess?.vendorContext?.isQuestionnaire && !held.DocAsapQuestionSuccess?.finalQuestion;
  const isOpen = (question: VendorQuestion) => canBeAnswered(question) && !answerIn(question).length;
  return held.appointmentSchedulingTime !== null && !asksMore && !held.actualQuestionsArr.some(isOpen);
}

export type OpenDay = AvailableDate & { dateAvailable: string; timeSlots: readonly TimeSlot[] };

const isOpenDay = (day: AvailableDate): day is OpenDay => Boolean(day.dateAvailable && day.timeSlots?.length);

/** The days with free times, the first one first. Offices that confirm by hand have them in another place. */
export function daysOf(times: AvailableTimes | null, isAskedFor: boolean): OpenDay[] {
  const types = times?.appointmentTypes ?? [];
  const days = isAskedFor ? types : (types[0]?.availableDates ?? []);
  return days.filter(isOpenDay).sort((one, other) => one.dateAvailable.localeCompare(other.dateAvailable));
}
