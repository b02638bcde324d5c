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

/** What a member tells of their nurse, in words and in a film. Medicare members hear others. */
export type StoryText = `testimonial${'Title' | 'Content' | 'Image' | 'Link'}${Number}`;

/** A form that all members know by the name for Medicare. */
type FormText = 'resourceLabel4M' | 'resourceLink4M';

/** Nobody else has this line. */
export type MedicareText = 'scheduleAppointmentTwoBody';

type ForMedicare =
  | `${ProgramText | StoryText | MedicareText}M`
  | `${ProgramText | MedicareText}M${number}`
  | `${FormText}${number}`;

/** Calls with a nurse. */
export interface CareManagementTexts
  extends Record<ProgramText | FormText, string>,
    Partial<Record<ForMedicare | StoryText, string>>,
    Record<`nurseBullet${Number}`, string>,
    Record<`userMessage${Number}`, string>,
    Partial<Record<`userMessage${Number}_M`, string>>,
    Record<`schedulerOption${1 | 2 | 3 | 4 | 5 | 6 | 7}M`, string> {
  /** Where members learn more whose plan has no such calls. */
  ineligibleLinkout: string;
  /** The year whose texts are tried out. */
  currentEffectiveYr: string;

  storiesTitle: string;
  quotesTitle: string;
  watchStory: string;
  healthCareSupportTitle: string;
  healthCareSupportBody: string;
  healthCareSupportButton: string;
  healthCareSupportLink: string;

  scheduleCallTitle: string;
  schedulerTitle1M: string;
  selectDate: string;
  dayAndTime: With<'day' | 'time'>;
  next: string;
  schedulerAlert: string;
  timeTaken: With<'time'>;
  /** The list of arranged calls didn't come. */
  callsUnknown: string;
  noDaysTitle: string;
  noDays: string;
  noTimes: string;
  noTimesText: string;

  whichNumber: string;
  homeNumber: string;
  mobileNumber: string;
  workNumber: string;
  schedulerEnterPhoneM: string;
  enterNumber: string;
  phoneAlert: string;
  whatAbout: string;
  needMissing: string;
  notes: string;
  weCall: With<'number' | 'day' | 'time'>;
  notArranged: string;
  maybeArranged: string;

  confirmTitle: string;
  scheduledCall: string;
  earlierStands: With<'when' | 'number'>;
  /** Calendars don't hear of it when a call moves. */
  oldEntry: string;
  when: string;
  whichNumberWeCall: string;
  keepFree: string;
  ifSomethingComesUp: string;
  editCall: string;
  editCallNote: string;
  callOff: string;
  callOffNote: With<'number'>;
  callNow: string;
  surveyTitle: string;
  surveyText: string;
  surveyButton: string;
  surveyLink: string;
  addToCalendar: string;
  backTo: string;
}
