/** A question and its answer, or a term and its meaning. */
export interface Explained {
  title: string;
  text: string;
}

interface WayToGet extends Explained {
  /** The text of the link to it. */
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
  /** Left out if the app itself shows what treatments cost. */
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
  /** What the plan pays for. Members of a Medicare plan find it among their documents. */
  drugList: string;
  /** The title of the plan's own document. */
  drugListName: string;
  drugListLink: string;
  prescriptions: string;
  prescriptionsLink: string;
  questions: string;
  questionsLink: string;

  stagesTitle: string;
  stages: readonly Explained[];
  stagesMedicare: readonly Explained[];
  /** For members whose plan doesn't pay for medicine from the pharmacy. */
  stagesSupplement: readonly Explained[];

  deliveryTitle: string;
  deliveries: readonly WayToGet[];
  /** The addresses of these links, in the same order. */
  deliveryLinks: readonly string[];

  helpTitle: string;
  helpDescription: string;
  helpButton: string;
  helpLink: string;

  /** The conversation with a pharmacist that Medicare plans offer to members who take many medicines. */
  medicationTitle: string;
  medicationQuestions: readonly Explained[];

  footerTitle: string;
  footerDescription: string;
  priceCheck: string;
  priceCheckLink: string;
  refills: string;
  refillsLink: string;
}
