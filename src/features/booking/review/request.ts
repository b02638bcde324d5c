/*
 * Builds the body of the booking request from the booking state, the open visit and the wish. It
 * changes nothing, and useBookVisit calls it just before sending, so it takes the choices as they
 * are then. Missing choices become empty strings, null or empty lists.
 */
import { formatPhoneNumber } from '@/format/formatPhoneNumber';
import type { AppointmentRequest } from '@/services/member/appointments';
import { booking } from '../state';
import { dayOfSlot } from '../time/words';
import type { OpenVisit } from '../visit/useVisit';
import type { Wish } from '../visit/Wish';

/** Everything that the office is told about the visit. */
export function appointmentRequest(root: object, visit: OpenVisit, { reason }: Wish): AppointmentRequest {
  const {
    selectedQuestions,
    appointmentSchedulingTime: choice,
    appointmentSchedulingType,
    appointmentSchedulingContact: reach,
  } = booking.read(root);
  const type = appointmentSchedulingType?.data;
  const slot = choice?.timeSlots ?? {};
  // Drops the gaps in the list first, because the filter in asked takes each entry apart and would
  // fail on undefined.
  const answered = selectedQuestions.filter(entry => entry !== undefined);
  // Splits the answers by their flag, so each lands in either questions or opQuestions, reduced to
  // its ID and answer.
  const asked = (isClosing: boolean) =>
    answered
      .filter(({ isOperationalQuestion }) => isOperationalQuestion === isClosing)
      .map(({ questionId, answer }) => ({ questionId, answer }));
  // Each entry is followed by the separator, even the last: "a" and "b" become "a ; b ; ".
  const wishes = (choice?.timeList ?? []).map(({ ta }) => `${ta} ; `).join('');
  // The calendar's fields come first, so any field of the same name below replaces them.
  return {
    ...visit.calendar,
    questions: asked(false),
    opQuestions: asked(true),
    emailId: reach?.email || null,
    phoneNumber: formatPhoneNumber(reach?.mobile),
    selectedAddress: visit.provider,
    pickedAppointmentType: type?.label ?? '',
    reasonForVisit: reason,
    locationId: visit.vendor.vendorContext?.locationId ?? '',
    selectedDate: dayOfSlot(slot),
    patientInfo: visit.patient,
    timePreferences: visit.isAskedFor ? wishes : (slot.ta ?? null),
    appointmentTypeId: type?.id ?? '',
    startDate: visit.isAskedFor ? dayOfSlot(slot) : `${dayOfSlot(slot)} ${slot.time ?? ''}`,
    vendorContext: visit.vendor,
    address: visit.addressWithCounty,
  };
}
