import type { With } from './fill';

type Number = 1 | 2 | 3;

/** Texts about the nurses' program that the plan's editors also write for Medicare members, and for single years. */
export type ProgramText =
  | 'title'
  | 'nurseContentTitle'
  | 'nurseContentBody'
  | 'howItWorksTitle'
  | 'howItWorksBody'
  | `howItWorksAction${Number}`
  | `howItWorksContent${Number}`
  | 'statsTitle'
  | `stat${Number}`
  | `statContent${Number}`
  | 'member'
  | 'scheduleAppointmentBody'
  | 'scheduleButton'
  | `resourceLabel${Number}`
  | `resourceLink${Number}`;

type ForMedicare = `${ProgramText}M` | `${ProgramText}M${number}`;

/** Calls with a nurse. */
export interface CareManagementTexts
  extends Record<ProgramText, string>,
    Partial<Record<ForMedicare, string>>,
    Record<`nurseBullet${Number}`, string>,
    Record<`userMessage${Number}`, string>,
    Record<`schedulerOption${1 | 2 | 3 | 4 | 5 | 6 | 7}M`, string> {
  /** Where members learn more whose plan has no such calls. */
  ineligibleLinkout: string;

  scheduleCallTitle: string;
  schedulerTitle1M: string;
  selectDate: string;
  dayAndTime: With<'day' | 'time'>;
  next: string;
  schedulerAlert: string;
  timeTaken: With<'time'>;
  noDaysTitle: string;
  noDays: string;
  noTimes: string;

  whichNumber: string;
  homeNumber: string;
  mobileNumber: string;
  workNumber: string;
  schedulerEnterPhoneM: string;
  enterNumber: string;
  phoneAlert: string;
  whatAbout: string;
  notes: string;
  weCall: With<'number' | 'day' | 'time'>;
  notArranged: string;
  maybeArranged: string;

  confirmTitle: string;
  scheduledCall: string;
  earlierStands: With<'when' | 'number'>;
  when: string;
  whichNumberWeCall: string;
  keepFree: string;
  ifSomethingComesUp: string;
  editCall: string;
  editCallNote: string;
  callOff: string;
  callOffNote: With<'number'>;
  callNow: string;
  addToCalendar: string;
  backTo: string;
}
