import type { Facts } from './facts';
import { countPress, navigate, openAddress, type Step, tellUsage } from './steps';

export interface CareManagementPress {
  /** Identifies a call that is already scheduled. */
  appointmentId?: string;
  label?: string;
}

/** Opens the calls with a nurse, if the member's plan has them, or else a web page about them. */
export function followCareManagement({ appointmentId, label }: CareManagementPress, facts: Facts): Step[] {
  const usage = tellUsage({ label, prefix: 'CARE_MANAGEMENT_PROGRAM' });
  if (!facts.isCareEligible) return [...usage, openAddress(facts.ineligibleLinkout)];
  return appointmentId
    ? [
        ...usage,
        countPress(appointmentId, 'Appointment scheduler'),
        navigate('careManagement', { screen: 'scheduler', appointmentId }),
      ]
    : [...usage, countPress('', 'careManagement'), navigate('careManagement', { screen: 'careManagement' })];
}
