import type { With } from './fill';
/** The parts of the home, from top to bottom. Texts may hold places such as "[date]". */
export interface HomeTexts {
  memberId: With<'id'>;
  actingFor: string;
  switchContract: string;

  messages: string;
  newMessage: With<'sender' | 'date'>;
  /** Where the sender or the day isn't told. */
  newMessageAlone: string;
  noNewMessages: string;
  /** For everybody in it. */
  planNews: string;

  premiumDue: With<'date'>;
  premiumPastDue: With<'date'>;
  /** Of several plans that are paid together. */
  premiumsDue: With<'count' | 'date'>;
  premiumsPastDue: With<'count' | 'date'>;
  amountOn: With<'amount' | 'date'>;
  premiumAutopay: string;
  premiumPlanned: string;
  nothingDue: string;
  nothingDueNote: string;
  /** While nobody knows whether a payment has arrived. */
  premiumChecked: string;
  premiumCheckedNote: string;
  payNow: string;
  makePaymentTitle: string;
  makePayment: string;
  learnMore: string;
  learnMoreSpouse: string;
  learnMoreCaregiver: string;

  /** To who helps its member. */
  planOf: With<'name'>;
  planStarts: With<'date'>;
  planStartsNote: string;
  planEnded: With<'date'>;
  planEndedNote: string;
  findPlan: string;
  /** Instead, for members whose own care another plan pays for by now. */
  openCurrentPlan: string;
  /** In place of a page that only a plan which pays can offer. */
  planEndedPage: string;

  nurseCall: string;
  /** For whoever helps the one who gets the call. */
  nurseCallFor: With<'name'>;
  nurseCallText: With<'date' | 'time' | 'number'>;
  /** Later on the day of the call. */
  nurseCallMissed: string;
  nurseCallMissedFor: With<'name'>;
  nurseCallMissedText: With<'time' | 'number'>;
  newCallTime: string;
  addToCalendar: string;
  editCall: string;
  careManagement: string;
  careManagementDesc: string;
  careManagementLink: string;

  /** Names for quick links that go by several keys. */
  idCard: string;
  linkIDCard: string;
  linkBenefits: string;
  linkClaims: string;
  linkRewards: string;
  linkAccount: string;
  myZerozuz: string;
  thirdPartySharing: string;

  forYourHealth: string;
  seeAll: string;
  seeOne: string;
  /** From these words on, a card's text is small print. */
  disclaimerKey: string;

  taxStatements: string;
  taxStatementsDesc: string;
  taxStatementsLink: string;
  otcHeader: string;
  otcDesc: string;
  otcLink: string;
  behavioralHealthCta2: string;
  watchVideo: string;
  /** What the plan's statistics call the last banner's link. */
  staticLink: string;

  /** Stand in for a part that could not come. */
  missingPremium: string;
  missingCall: string;
  missingCards: string;
}
