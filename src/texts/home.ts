import type { With } from './fill';
/** The parts of the home screen, from top to bottom. Texts may contain placeholders such as "[date]". */
export interface HomeTexts {
  memberId: With<'id'>;
  actingFor: string;
  switchContract: string;

  messages: string;
  newMessage: With<'sender' | 'date'>;
  /** If the sender or the date is unknown. */
  newMessageAlone: string;
  /** For everybody on the plan. */
  planNews: string;

  premiumDue: With<'date'>;
  premiumPastDue: With<'date'>;
  /** For several plans that are paid together. */
  premiumsDue: With<'count' | 'date'>;
  premiumsPastDue: With<'count' | 'date'>;
  amountOn: With<'amount' | 'date'>;
  premiumAutopay: string;
  premiumPlanned: string;
  /** Shown while it isn't known whether a payment has arrived. */
  premiumChecked: string;
  premiumCheckedNote: string;
  payNow: string;
  makePaymentTitle: string;
  makePayment: string;
  learnMore: string;
  learnMoreSpouse: string;
  learnMoreCaregiver: string;

  /** For people who help the plan's member. */
  planOf: With<'name'>;
  planStarts: With<'date'>;
  planStartsNote: string;
  planEnded: With<'date'>;
  planEndedNote: string;
  findPlan: string;
  /** Shown instead to members whose own care is now paid for by another plan. */
  openCurrentPlan: string;
  /** Replaces a page that needs a plan that pays for care. */
  planEndedPage: string;

  nurseCall: string;
  /** For people who help the member who gets the call. */
  nurseCallFor: With<'name'>;
  nurseCallText: With<'date' | 'time' | 'number'>;
  /** Shown later on the day of the call. */
  nurseCallMissed: string;
  nurseCallMissedFor: With<'name'>;
  nurseCallMissedText: With<'time' | 'number'>;
  newCallTime: string;
  addToCalendar: string;
  editCall: string;
  careManagement: string;
  careManagementDesc: string;
  careManagementLink: string;

  /** Names for quick links that have several keys. */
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
  /** From these words on, a card's text is in small print. */
  disclaimerKey: string;

  taxStatements: string;
  taxStatementsDesc: string;
  taxStatementsLink: string;
  otcHeader: string;
  otcDesc: string;
  otcLink: string;
  behavioralHealthCta2: string;
  watchVideo: string;
  /** The name of the last banner's link in the plan's statistics. */
  staticLink: string;

  /** Replace a part that couldn't be loaded. */
  missingPremium: string;
  missingCall: string;
  missingCards: string;
}
