/**
 * Loads the booking container only when its route is first needed.
 */
export const routes = { appointmentScheduling: () => import('./BookingContainer') };
