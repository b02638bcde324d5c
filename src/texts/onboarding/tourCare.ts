import type { With } from '../fill';

/** The pages of the tour about doctors, places of care and medicines. */
export interface TourCareTexts {
  /** Names the choice among the people on the plan. */
  whoseDoctors: string;
  /** For members whose plan has care centers of its own. */
  careCentersZerozuz: string;
  careCentersVaskaConnect: string;
  urgentCareCost: string;
  emergencyRoomCost: string;
  urgentCareNear: string;
  noUrgentCareNear: string;
  findUrgentCare: string;
  /** Above each pharmacy that was found. */
  closestInNetwork: string;
  inNetworkpharmacy: string;
  /** After "0.8 mi". */
  distanceFromPrimaryAddress: string;
  /** A point of the list of tiers that the editors leave to the app. */
  preventiveDrugsDesc: string;
  coveredDrugs: string;
  drugEstimatorLink: string;
  compareDrugPrices: string;
  /** The kinds of pharmacies, and what a table of prices has for each medicine. */
  standardPharmacy: string;
  preferredPharmacy: string;
  medicineTier: string;
  noMedicinePrices: string;
  /** What a sign beside the end of a phase explains: "More about: Yearly limit". */
  phaseNote: With<'phase'>;
}
