import type { With } from './fill';
/** The page of one doctor or place of care. */
export interface ProviderDetailsTexts {
  /** "FALSE" if reviews are also stored under the ids of the national directory. */
  hidePRPFlag: string;
  findCareDetail: string;
  placeDetail: string;
  /** The most important facts for choosing a provider. */
  forOfficeVisit: string;
  patientsGive: string;
  inReviews: With<'count'>;
  noReviews: string;
  reviewsMissing: string;
  noPrice: string;
  noPriceText: string;
  /** If there are many prices. */
  priceBelow: string;
  hoursUnknown: string;
  openUntil: With<'time'>;
  openAllDay: string;
  closedUntil: With<'day' | 'time'>;
  opensToday: With<'time'>;
  addToCare8: string;
  removeFromCare: string;
  providerBookAppointment: string;
  /** The tabs. */
  about: string;
  cost: string;
  locations: string;
  reviews: string;
  plansAccepted: string;
  /** The "About" tab. */
  open: string;
  hourPharm: string;
  extSupplyNet: string;
  yes: string;
  no: string;
  graduationYear: string;
  history: string;
  accreditationStatusLabel: string;
  accreditationBodyLabel: string;
  accreditationsTitleLabel: string;
  servOffered: string;
  diagnosticImgQuality: string;
  physiciansHeader: string;
  physiciansSubHeader: string;
  /** Replaces `physiciansHeader` on tablets. */
  physicianAssociationTitle: string;
  boardCertification: string;
  /** Departments of hospitals. */
  specialtyServicesTitle: string;
  pathologyTitle: string;
  intesiveVisitTitle: string;
  emergencyTitle: string;
  radiologyTitle: string;
  neonatalTitle: string;
  anesthesiologyTitle: string;
  departmentCovered: string;
  departmentUnknown: string;
  hospitalOf: With<'place' | 'total'>;
  specialties: string;
  physicianGroupAffiliations: string;
  hospitalQualityDesc: string;
  qualityCareButton: string;
  qualityCareLink: string;
  seePrograms: string;
  suggestEdit: string;
  agesSeen: string;
  /** The "Locations" tab. */
  handicapAccessible: string;
  otherLocation: string;
  seeLocation: string;
  /** The "Plans" tab. */
  planAccepted: string;
  noPlans: string;
  rateProvider: string;
  readReviews: string;
  recommend: With<'percent'>;
}
