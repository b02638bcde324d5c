import type { With } from './fill';
/** One provider among others: what their card says, and what can be done there. */
export interface ProviderCardTexts {
  /** Over what the app has to say about a provider. */
  providerSearch: string;
  /** Stands above the amount, and under it. */
  youPayAbout: string;
  /** In place of "You pay about", for who joins the network later. */
  fromDay: With<'date'>;
  forVisit: string;
  forMedicine: string;
  /** One part of an estimate. */
  forPart: string;
  /** "[score]" */
  rated: With<'score'>;
  /** "[count]" */
  reviewCount: With<'count'>;
  /** How providers say whom they take. The back end sends these very texts. */
  acceptingPatients: string;
  acceptingCurrentPatients: string;
  acceptingFamily: string;
  notAcceptingPatients: string;
  /** A date follows. */
  leavingNetwork: string;
  leftNetwork: string;
  joiningNetwork: string;
  effectiveFrom: string;
  /** Beside the day on which the member's own doctor leaves the network. */
  newDoctor: string;
  /** Chosen already, but not from today. */
  nextDoctor: string;
  /** Marks. */
  pCP: string;
  /** Takes appointments without a call. */
  mCC: string;
  accessible: string;
  open24Hours: string;
  level1: string;
  anchor: string;
  /** "[count] more", after those that fit. */
  moreMarks: With<'count'>;
  /** What two of the marks mean. */
  virtualIcon: string;
  anchorIcon: string;
  /** What can be done. */
  addToCareTeam: string;
  /** The same, where there is little room. */
  careTeamShort: string;
  inCareTeam: string;
  compare: string;
  compared: string;
  compareLimitReached: string;
  scheduleAppointment: string;
  bookShort: string;
}
