/*
 * Gives the English wording of the question asked before somebody leaves an unfinished booking.
 */
import type { AppointmentSchedulingTexts } from '../../../src/texts/appointmentScheduling';

/**
 * `okButton` is the one that gives up the booking, and `cancelButton` stays on the page.
 */
export const appointmentScheduling: AppointmentSchedulingTexts = {
  bookAppointmentTitle: 'Leave without booking?',
  bookAppointmentCancelText: 'Your appointment isn’t booked yet. What you have chosen so far will be lost.',
  cancelButton: 'Stay here',
  okButton: 'Leave',
};
