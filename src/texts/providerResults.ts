/** The list of providers that were found, and the map of them. */
export interface ProviderResultTexts {
  /** The title of a search without a particular topic. */
  allCare: string;
  /** Shown while the list is loading. */
  searching: string;
  /** For a search by name. */
  nameTooShort: string;
  /** Where a procedure can be done. */
  outsideHospitals: string;
  inHospitals: string;
  /** Moves to the next place on the map. */
  next: string;
  ownHome: string;
  ownPosition: string;
  /** Why there is no list, and what the member can do. */
  offlineTitle: string;
  offlineText: string;
  slowTitle: string;
  slowText: string;
  refusedTitle: string;
  refusedText: string;
  brokenTitle: string;
  brokenText: string;
  /** If the member searches for one part of a treatment outside the plan's state. */
  partAwayTitle: string;
  partAwayText: string;
  /** Shown if nobody nearby accepts new patients: a sentence, a link in it with its address, and the rest. */
  neutralNotificationOne: string;
  neutralNotificationLinkDesc: string;
  neutralNotificationLink: string;
  neutralNotificationTwo: string;
}
