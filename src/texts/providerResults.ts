/** The list of providers that were found, and the map of them. */
export interface ProviderResultTexts {
  /** The title of a search that is about nothing in particular. */
  allCare: string;
  /** Where a procedure is done. */
  outsideHospitals: string;
  inHospitals: string;
  /** To the next place on the map. */
  next: string;
  ownHome: string;
  ownPosition: string;
}
