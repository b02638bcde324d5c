import type { With } from '../fill';

/** The tour's pages about doctors, places of care and medicines. */
export interface TourCareTexts {
  /** The label for choosing a person on the plan. */
  whoseDoctors: string;
  /** For members whose plan has its own care centers. */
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
  /** Follows the distance: "0.8 mi". */
  distanceFromPrimaryAddress: string;
  /** An item in the list of tiers that the editors don't write. */
  preventiveDrugsDesc: string;
  coveredDrugs: string;
  drugEstimatorLink: string;
  compareDrugPrices: string;
  /** The types of pharmacy, and the contents of the table with the prices of medicines. */
  standardPharmacy: string;
  preferredPharmacy: string;
  medicineTier: string;
  noMedicinePrices: string;
  /** What the icon next to the end of a phase explains: "More about: Yearly limit". */
  phaseNote: With<'phase'>;
}
