import type { With } from './fill';

type Number = 1 | 2 | 3;

/** Texts about the nurses' program that the plan's editors can also write for Medicare members and for single years. */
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

/** A member's story about their nurse, as text and video. Medicare members see different stories. */
export type StoryText = `testimonial${'Title' | 'Content' | 'Image' | 'Link'}${Number}`;

/** A form that is for all members, although its keys have the "M" for Medicare. */
type FormText = 'resourceLabel4M' | 'resourceLink4M';

/** Only Medicare members have this text. */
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
    Record<`schedulerOption${1 | 2 | 3 | 4 | 5 | 6 | 7}M`, string>,
    Partial<Record<`schedulerOption${number}MNote`, string>> {
  /** Where members whose plan has no such calls can learn more. */
  ineligibleLinkout: string;
  /** Only set when the app is being tested: the year of the texts. */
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
  /** The list of scheduled calls couldn't be loaded. */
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
  notesAgain: string;
  weCall: With<'number' | 'day' | 'time'>;
  notArranged: string;
  maybeArranged: string;

  confirmTitle: string;
  scheduledCall: string;
  earlierStands: With<'when' | 'number'>;
  /** The entry in the member's calendar stays the same when a call is moved. */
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
