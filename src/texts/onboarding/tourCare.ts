/** The pages of the tour about doctors, places of care and medicines. */
export interface TourCareTexts {
  closestInNetwork: string;
}
