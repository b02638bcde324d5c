/** Booking a visit with a provider. */
export interface AppointmentSchedulingTexts {
  /** Asks before a booking is left halfway. */
  bookAppointmentTitle: string;
  bookAppointmentCancelText: string;
  cancelButton: string;
  okButton: string;
}
