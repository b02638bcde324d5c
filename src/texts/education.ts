/** A question and its answer, or a name and what it means. */
export interface Explained {
  title: string;
  text: string;
}

interface WayToGet extends Explained {
  /** The words of the link that leads there. */
  link: string;
}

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
  questions: readonly Explained[];
}

/** How medicines are covered, and how to pay less for them. */
export interface PharmacyEducationTexts {
  title: string;
  introduction: string;
  /** What the plan pays for. Members of a Medicare plan find it among their papers. */
  drugList: string;
  /** As the plan's own paper is called. */
  drugListName: string;
  drugListLink: string;
  prescriptions: string;
  prescriptionsLink: string;
  questions: string;
  questionsLink: string;

  stagesTitle: string;
  stages: readonly Explained[];
  stagesMedicare: readonly Explained[];
  /** For members whose plan pays for no medicine from the pharmacy. */
  stagesSupplement: readonly Explained[];

  deliveryTitle: string;
  deliveries: readonly WayToGet[];
  /** Where these links lead, in the same order. */
  deliveryLinks: readonly string[];

  helpTitle: string;
  helpDescription: string;
  helpButton: string;
  helpLink: string;

  /** The talk with a pharmacist that Medicare plans offer to those who take many medicines. */
  medicationTitle: string;
  medicationQuestions: readonly Explained[];

  footerTitle: string;
  footerDescription: string;
  priceCheck: string;
  priceCheckLink: string;
  refills: string;
  refillsLink: string;
}
