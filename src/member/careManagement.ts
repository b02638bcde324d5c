import { addHours } from 'date-fns/addHours';
import { parse } from 'date-fns/parse';
import { dayOf } from '@/format/dayOf';
import { clockIn, PLAN_ZONE } from '@/format/zones';
import {
  careManagementOperations,
  type NurseSchedule,
  type ScheduledCall,
} from '@/services/member/careManagement';
import type { Envelope, ServiceResponse } from '@/services/response';
import { actionType, creatorOf } from '@/slices/actions';
import { STANDARD_FAILURE_TEXT } from '@/slices/answers';
import { makeSlice } from '@/slices/makeSlice';
import { getOrvStatus } from './plan/contracts';

/** Both the health center and the calls with a nurse store these answers. */
export const SHARED_ANSWERS = [
  'actionEligibilitySuccess',
  'actionEligibilityFailure',
  'actionScheduledCallsSuccess',
  'actionScheduledCallsFailure',
] as const;

/** The scheduler needs all of these lists, though they may be empty. */
const hasSchedule = ({ ok, data }: ServiceResponse<{ data?: Partial<NurseSchedule> }>) => {
  const { holidays, availableDates, memberPhoneNumbers, scheduleTimes } = data?.data ?? {};
  return Boolean(ok && holidays && availableDates && memberPhoneNumbers && scheduleTimes);
};

/** Medicare members' homes request the calls themselves. */
const callsOfEligible = ({ data }: Envelope<{ isEligible: boolean }>, _nothing: unknown, root: object) =>
  data?.isEligible && !getOrvStatus(root)
    ? [creatorOf<void>(actionType('actionScheduledCallsRequest'))()]
    : [];

type CallTime = Pick<ScheduledCall, 'appointmentDate' | 'appointmentTime'>;

/** What a call is about, which the plan's list of calls doesn't say. */
interface CallMatter extends CallTime {
  need: string;
  notes: string;
}

/** Calls with a nurse who looks after the member. */
export const careManagement = makeSlice(
  'careManagement',
  {
    state: { callMatter: null as CallMatter | null },
    // Eligibility isn't stored: it is only requested where it is unknown, and has to be fresh.
    saves: ['scheduledCallsSuccess'],
    // The health center fetches these answers by requests of its own.
    shared: SHARED_ANSWERS,
    calls: {
      getCareEligibility: {
        request: 'actionEligibilityRequest',
        success: 'actionEligibilitySuccess',
        failure: 'actionEligibilityFailure',
        keys: ['eligibilityFetching', 'eligibilitySuccess', 'eligibilityError'],
        service: careManagementOperations.getCareEligibility,
        after: callsOfEligible,
        fails: () => STANDARD_FAILURE_TEXT,
      },
      getScheduledCalls: {
        request: 'actionScheduledCallsRequest',
        success: 'actionScheduledCallsSuccess',
        failure: 'actionScheduledCallsFailure',
        keys: ['scheduledCallsFetching', 'scheduledCallsSuccess', 'scheduledCallsError'],
        service: careManagementOperations.getScheduledCalls,
        passes: 'ok+innerData',
        fails: () => STANDARD_FAILURE_TEXT,
      },
      getCareAccessCode: {
        request: 'actionAccessCodeRequest',
        success: 'actionAccessCodeSuccess',
        failure: 'actionAccessCodeFailure',
        keys: ['accessCodeFetching', 'accessCodeSuccess', 'accessCodeError'],
        service: careManagementOperations.getCareAccessCode,
        fails: () => STANDARD_FAILURE_TEXT,
      },
      getNurseSchedule: {
        request: 'actionNurseScheduleRequest',
        success: 'actionNurseScheduleSuccess',
        failure: 'actionNurseScheduleFailure',
        keys: ['nurseScheduleFetching', 'nurseScheduleSuccess', 'nurseScheduleError', 'nurseScheduleRequest'],
        service: careManagementOperations.getNurseSchedule,
        passes: hasSchedule,
        delegates: true,
        fails: () => STANDARD_FAILURE_TEXT,
      },
      getNurseHours: {
        request: 'actionNurseHoursRequest',
        success: 'actionNurseHoursSuccess',
        failure: 'actionNurseHoursFailure',
        keys: ['nurseHoursFetching', 'nurseHoursSuccess', 'nurseHoursError', 'nurseHoursRequest'],
        service: careManagementOperations.getNurseHours,
        fails: () => STANDARD_FAILURE_TEXT,
      },
      scheduleCall: {
        request: 'actionScheduleCallRequest',
        success: 'actionScheduleCallSuccess',
        failure: 'actionScheduleCallFailure',
        keys: ['scheduleCallFetching', 'scheduleCallSuccess', 'scheduleCallError'],
        service: careManagementOperations.scheduleCall,
        writes: 'adds',
        shownBy: 'actionScheduledCallsSuccess',
        passes: 'ok+innerData',
        fails: () => STANDARD_FAILURE_TEXT,
      },
    },
  },
  { keepCallMatter: 'callMatter' },
);

/** A call whose time or number is missing is of no use to the member. */
export const isKnownCall = (call: ScheduledCall | null | undefined) =>
  Boolean(call?.appointmentDate && call.appointmentTime && call.phoneNumber);

export const isAtSameTime = (one: CallTime, other?: CallTime | null) =>
  one.appointmentDate === other?.appointmentDate && one.appointmentTime === other.appointmentTime;

/** Appointments are in the plan's time zone, wherever the phone is. */
const startOf = ({ appointmentDate, appointmentTime }: ScheduledCall) =>
  parse(`${appointmentDate} ${appointmentTime}`, 'yyyy-MM-dd h:mm a', clockIn(PLAN_ZONE));

/** Nurses may be up to an hour late. */
export const wasMissed = (call: ScheduledCall) => addHours(startOf(call), 1) < clockIn(PLAN_ZONE);

/** The next call. If there is none, one of today that was missed, so that the member can ask for another. */
export function nextCallOf(calls: readonly ScheduledCall[] | null | undefined) {
  const today = dayOf(clockIn(PLAN_ZONE));
  const known = calls?.filter(call => isKnownCall(call) && call.appointmentDate >= today) ?? [];
  known.sort((one, other) => startOf(one).getTime() - startOf(other).getTime());
  return known.find(call => !wasMissed(call)) ?? known[0];
}
