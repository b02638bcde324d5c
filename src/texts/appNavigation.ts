import type { FilmTitles } from './videos';

/** The names of the app's pages, used in their headers and wherever something opens them. */
export interface AppNavigationTexts extends FilmTitles {
  myPlan: string;
  myCare: string;
  findCare: string;
  virtualVisit: string;
  messageCenter: string;
  SupportScreen: string;
  mailingSupport: string;
  myAccount: string;
  claims: string;
  appeals: string;
  authorizations: string;
  benefits: string;
  benefitsVideo: string;
  dentalBenefits: string;
  deductibles: string;
  planUsage: string;
  planActivity: string;
  mySpending: string;
  deductibleDetails: string;
  hsa: string;
  idCard: string;
  careTeam: string;
  documentsAndForms: string;
  /** The names on the older platform. */
  formsDocuments: string;
  documentDetails: string;
  healthStatements: string;
  /** Monthly and yearly statements. The back end misspells the first key. */
  helathStatements: string;
  taxStatements: string;
  Payments: string;
  rewardsCenter: string;
  rewardsActivities: string;
  rewardsRedemption: string;
  pushNotifications: string;
  careManagement: string;
  careLaunchpad: string;
  unboxYourPlan: string;
  appointmentScheduling: string;
  doctorMatch: string;
  ageInHub: string;
  chatView: string;
  /** The conversation with the assistant, as a document. */
  downloadDocuments: string;
  /** Follows the month of a statement. */
  statement: string;
  email: string;
  mobile: string;
  home: string;
}
