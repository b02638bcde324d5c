import type { With } from './fill';
/** The page of one doctor or place of care. */
export interface ProviderDetailsTexts {
  /** "FALSE" where reviews are kept under the ids of the national directory, too. */
  hidePRPFlag: string;
  findCareDetail: string;
  placeDetail: string;
  /** What decides first. */
  forOfficeVisit: string;
  patientsGive: string;
  /** "[count]" */
  inReviews: With<'count'>;
  noReviews: string;
  reviewsMissing: string;
  noPrice: string;
  noPriceText: string;
  /** Where there are many prices. */
  priceBelow: string;
  hoursUnknown: string;
  openUntil: With<'time'>;
  openAllDay: string;
  closedUntil: With<'day' | 'time'>;
  /** "[time]" */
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
  /** About. */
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
  /** The same on tablets. */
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
  /** "[place]" and "[total]" */
  hospitalOf: With<'place' | 'total'>;
  specialties: string;
  physicianGroupAffiliations: string;
  hospitalQualityDesc: string;
  qualityCareButton: string;
  qualityCareLink: string;
  seePrograms: string;
  suggestEdit: string;
  agesSeen: string;
  /** Locations. */
  handicapAccessible: string;
  otherLocation: string;
  seeLocation: string;
  /** Plans. */
  planAccepted: string;
  noPlans: string;
  rateProvider: string;
  readReviews: string;
  /** "[percent]" */
  recommend: With<'percent'>;
}
