import { type Operation, operationsOf } from '../operation';
import type { Envelope } from '../response';

const { get } = operationsOf('member');

/** A telephone call that a nurse makes to the member. */
export interface ScheduledCall {
  appointmentId?: string;
  /** "YYYY-MM-DD" */
  appointmentDate: string;
  /** Such as "1:30 PM". */
  appointmentTime: string;
  phoneNumber: string;
}

export const careManagementOperations = {
  getCareEligibility: get<void, Envelope<{ isEligible: boolean }>>('/care-management-svc/eligibility?{tx}'),
  getScheduledCalls: get<void, Envelope<ScheduledCall[]>>('/care-management-svc/scheduledCalls?{tx}'),
} satisfies Record<string, Operation>;
