import type { Facts } from './facts';
import { countPress, navigate, openAddress, type Step, tellUsage } from './steps';

export interface CareManagementPress {
  /** A call that is already arranged. */
  appointmentId?: string;
  label?: string;
}

/** Calls with a nurse, for members whose plan has them. Others learn more on the web. */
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
