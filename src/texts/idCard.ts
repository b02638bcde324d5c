import type { With } from './fill';
/** The member ID card: what stands on it, and what can be done with it. */
export interface IdCardTexts {
  whose: string;
  /** For who has cards of several plans. */
  planKinds: Readonly<Record<string, string>>;
  showBack: string;
  showFront: string;

  memberName: string;
  memberNumber: string;
  groupNumber: string;
  effectiveDate: string;
  benefitPlan: string;
  rxBin: string;
  rxPcn: string;
  /** Before the plan's two codes. */
  tl: string;
  vk: string;
  pCPCostShare: string;
  virtualCostShare: string;
  specialistBenefit: string;
  uCCCostShare: string;
  familyPractice: string;
  pcpDisclaimer: string;
  deductible: string;
  deductibleOutside: string;
  outOfPocket: string;
  outOfPocketOutside: string;
  virtualSpecialist: string;
  costDisclaimer: string;
  /** A supplement has no network. */
  costsAnywhere: string;
  backTitle: string;
  memberServices: string;
  memberServicesNumber: string;
  /** Whom doctors and pharmacists call, and where claims go; a line each. */
  contacts: string;

  /** Of a card that is a picture. Names stand for "[name]". */
  pictureOfFront: With<'name'>;
  pictureOfBack: With<'name'>;
  enlarge: string;
  largePrint: string;
  howToTurn: string;
  howToEnlarge: string;

  emptyTitle: string;
  emptyMessage: string;
  lookAgain: string;
  slow: string;
  /** Helps at a counter while there is no card to show. */
  knownNumber: With<'number'>;

  addToWallet: string;
  success: string;
  walletAdded: string;
  walletFailedTitle: string;
  walletFailed: string;

  downloadId: string;
  printIdBody: string;
  nonDentalPrintBody: string;
  documentTitle: string;
  share: string;

  mailIdCard: string;
  mailQuestion: string;
  mailAddress: string;
  noAddress: string;
  changeMailAddress: string;
  digitalMailButton: string;
  confirmation: string;
  successMailMessage: string;
  /** The days to wait stand between these two. */
  reqUpdate: string;
  requestCardError: string;
  days: string;
  mailFailed: string;
  /** No answer has come: the order may have arrived. */
  mailUnknown: string;
  mailAgain: string;
}
