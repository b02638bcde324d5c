import type { AppointmentSchedulingTexts } from '../../../src/texts/appointmentScheduling';

export const appointmentScheduling: AppointmentSchedulingTexts = {
  bookAppointmentTitle: '¿Salir sin reservar?',
  bookAppointmentCancelText: 'Su cita todavía no está reservada. Lo que ha elegido hasta ahora se perderá.',
  cancelButton: 'Quedarme aquí',
  okButton: 'Salir',
};
