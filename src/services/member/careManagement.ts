import { eachGiven, eachPresent } from '../fields';
import { type Operation, operationsOf } from '../operation';
import type { Envelope } from '../response';

const { get, post } = operationsOf('member');

/** A scheduled call from a nurse to the member. */
export interface ScheduledCall {
  appointmentId?: string;
  /** "YYYY-MM-DD" */
  appointmentDate: string;
  /** Such as "1:30 PM". */
  appointmentTime: string;
  phoneNumber: string;
}

/** The same call as it is sent in a request. */
interface CallRequest extends ScheduledCall {
  firstName: string;
  lastName: string;
  contractId: string;
  notes: string;
  /** Both are sent for Medicare members only. */
  email?: string;
  typeOfNeed?: string;
}

/** A time of a day, such as "1:30 PM". */
export interface ScheduleSlot {
  time?: string;
  /** Shown if there is no time. */
  label?: string;
  available?: boolean;
}

/** One of the member's numbers: home, mobile or work. */
export interface MemberPhone {
  fullNumber: string;
  telephoneTypeCode: 'HOM' | 'MOB' | 'WRK';
}

/** Dates are "MM/DD/YYYY", "YYYY-MM-DD" or ISO 8601. */
export interface NurseSchedule {
  holidays: { date: string }[];
  availableDates: string[];
  memberPhoneNumbers: MemberPhone[];
  scheduleTimes: ScheduleSlot[];
}

export const careManagementOperations = {
  getCareEligibility: get<void, Envelope<{ isEligible: boolean; pager?: boolean }>>(
    '/care-management-svc/eligibility?{tx}',
  ),
  getScheduledCalls: get<void, Envelope<ScheduledCall[]>>('/care-management-svc/scheduledCalls?{tx}'),
  getCareAccessCode: get<void, unknown>('/care-management-svc/accessCode?{tx}'),
  getNurseSchedule: get<void, Envelope<NurseSchedule>>('/care-management-svc/nurseSchedule?{tx}'),
  /** The day is sent as its start time in milliseconds. */
  getNurseHours: get<number, Envelope<{ scheduleTimes: ScheduleSlot[] }>>(
    '/care-management-svc/nurseHours?{tx}&date={date}',
  ),
  scheduleCall: post<CallRequest, Envelope<ScheduledCall>>('/care-management-svc/saveScheduledCalls?{tx}', {
    ...eachGiven<CallRequest>(
      '',
      'firstName',
      'lastName',
      'contractId',
      'appointmentDate',
      'appointmentTime',
      'phoneNumber',
      'notes',
    ),
    ...eachPresent<CallRequest>('', 'email', 'typeOfNeed'),
  }),
} satisfies Record<string, Operation>;
