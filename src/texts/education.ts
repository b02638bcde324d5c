/** What dental coverage means, and where to find a dentist. */
export interface DentalEducationTexts {
  title: string;
  introduction: string;
  CDTDisclaimerCTA2025: string;
  CDTDisclaimerCTA2025Link: string;
  dentalPlansMedicare: string;

  DntlCardBenTitle: string;
  DntlCardBenDesc: string;
  DntlCardBenCtaTitleOne: string;
  DntlCardBenCtaTitleTwo: string;
  /** Left out where the app itself tells what treatments cost. */
  coverageBreakDownLink?: string;
  claimsTitle: string;
  claimsText: string;
  claimsLink: string;

  DentistCardDesc: string;
  DentistCardCtaTitle: string;
  dentistLink: string;

  CustServInfoTitle: string;
  CustServOfficeHours: string;
  CustServTime: string;
  CustServPhone: string;
  CustServPhoneNum: string;
  CustServTTY: string;
  CustServTTYNum: string;

  questionsTitle: string;
  /** A line for each: the question, "|" and the answer. */
  questions: string;
}

/** How medicines are covered, and how to pay less for them. */
export interface PharmacyEducationTexts {
  title: string;
  introduction: string;
  /** What the plan pays for. Members of a Medicare plan find it among their papers. */
  drugList: string;
  drugListLink: string;
  prescriptions: string;
  prescriptionsLink: string;
  questions: string;
  questionsLink: string;

  stagesTitle: string;
  /** A line for each: its name, "|" and what it means. */
  stages: string;
  stagesMedicare: string;
  /** For members whose plan pays for no medicine from the pharmacy. */
  stagesSupplement: string;

  deliveryTitle: string;
  /** A line for each way to get a medicine: its name, how it works and the words of its link, with "|" between. */
  deliveries: string;
  /** Where these links lead, in the same order. */
  deliveryLinks: string;

  helpTitle: string;
  helpDescription: string;
  helpButton: string;
  helpLink: string;

  /** The talk with a pharmacist that Medicare plans offer to those who take many medicines. */
  medicationTitle: string;
  /** A line for each: the question, "|" and the answer. */
  medicationQuestions: string;

  footerTitle: string;
  footerDescription: string;
  priceCheck: string;
  priceCheckLink: string;
  refills: string;
  refillsLink: string;
}
