/** The list of providers that were found, and the map of them. */
export interface ProviderResultTexts {
  /** The title of a search that is about nothing in particular. */
  allCare: string;
  /** While the list is on its way. */
  searching: string;
  /** Of a name to look for. */
  nameTooShort: string;
  /** Where a procedure is done. */
  outsideHospitals: string;
  inHospitals: string;
  /** To the next place on the map. */
  next: string;
  ownHome: string;
  ownPosition: string;
  /** Why there is no list, and what to do. */
  offlineTitle: string;
  offlineText: string;
  slowTitle: string;
  slowText: string;
  refusedTitle: string;
  refusedText: string;
  brokenTitle: string;
  brokenText: string;
  /** Where the member looks for one part of a treatment outside of the plan's state. */
  partAwayTitle: string;
  partAwayText: string;
  /** While nobody with room for a patient is near: a sentence, a link in it with its page, and the rest. */
  neutralNotificationOne: string;
  neutralNotificationLinkDesc: string;
  neutralNotificationLink: string;
  neutralNotificationTwo: string;
}
