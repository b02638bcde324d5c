import type { With } from './fill';
/** The member ID card: what is on it, and what can be done with it. */
export interface IdCardTexts {
  whose: string;
  /** For members with cards from several plans. */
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
  /** The labels of the plan's two codes. */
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
  /** For supplement plans, which have no network. */
  costsAnywhere: string;
  backTitle: string;
  memberServices: string;
  memberServicesNumber: string;
  /** Who doctors and pharmacists can call, and where to send claims, one per line. */
  contacts: string;

  /** For a card that is an image. */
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
  /** Useful at a reception desk while there is no card to show. */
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

  mailIdCard: string;
  mailQuestion: string;
  mailAddress: string;
  noAddress: string;
  changeMailAddress: string;
  digitalMailButton: string;
  confirmation: string;
  successMailMessage: string;
  /** A title, and the texts before and after the number of days to wait. */
  reqUpdate: string;
  requestCardError: string;
  days: string;
  mailFailed: string;
  /** No response arrived, so the card may have been ordered. */
  mailUnknown: string;
  mailAgain: string;
}
