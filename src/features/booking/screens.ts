import type { Layouts } from '@/module/FeatureModule';

const booking = { appointmentScheduling: () => import('./AppointmentScheduling') };

/** Booking is the same in all generations. */
export const layouts = { frognew: booking, frog: booking, redesign: booking } satisfies Layouts;
