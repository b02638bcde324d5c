import type { Layouts } from '@/module/FeatureModule';

const booking = { appointmentScheduling: () => import('./AppointmentScheduling') };

/** Every generation books in the same way. */
export const layouts = { frognew: booking, frog: booking, redesign: booking } satisfies Layouts;
