import type { With } from './fill';
/** A provider's card in a list: its texts, and what can be done there. */
export interface ProviderCardTexts {
  /** The title of messages about a provider. */
  providerSearch: string;
  /** Above and below the amount. */
  youPayAbout: string;
  /** Replaces "You pay about" if the provider joins the network later. */
  fromDay: With<'date'>;
  forVisit: string;
  forMedicine: string;
  /** For one part of an estimate. */
  forPart: string;
  rated: With<'score'>;
  reviewCount: With<'count'>;
  /** Which patients a provider accepts. The back end sends exactly these texts. */
  acceptingPatients: string;
  acceptingCurrentPatients: string;
  acceptingFamily: string;
  notAcceptingPatients: string;
  /** Followed by a date. */
  leavingNetwork: string;
  leftNetwork: string;
  joiningNetwork: string;
  effectiveFrom: string;
  /** Next to the date on which the member's own doctor leaves the network. */
  newDoctor: string;
  /** Already chosen, but not in effect yet. */
  nextDoctor: string;
  /** Short facts about the provider, shown as marks. */
  pCP: string;
  /** Appointments can be booked online. */
  mCC: string;
  accessible: string;
  open24Hours: string;
  level1: string;
  anchor: string;
  /** The number of marks for which there is no room. */
  moreMarks: With<'count'>;
  /** The meaning of two of the marks. */
  virtualIcon: string;
  anchorIcon: string;
  /** Actions. */
  addToCareTeam: string;
  /** Shorter versions for narrow spaces. */
  careTeamShort: string;
  inCareTeam: string;
  compare: string;
  compared: string;
  compareLimitReached: string;
  scheduleAppointment: string;
  bookShort: string;
}
