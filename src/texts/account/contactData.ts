import type { With } from '../fill';

/** The member's contact data. */
export interface ContactDataTexts {
  contactTitle: string;
  confirmYourEmail: string;
  contactOnlyLook: string;

  email: string;
  mobile: string;
  home: string;
  phone: string;
  newEmail: string;
  newMobile: string;
  newHome: string;
  noneYet: string;
  confirmed: string;
  notConfirmed: string;
  needsNoCode: string;
  change: string;
  add: string;
  sendCode: string;
  saveAndSendCode: string;
  saveNumber: string;
  codeSent: With<'to'>;
  /** Shown before the member leaves without entering the code for a new address or number. */
  unprovenTitle: string;
  unprovenMessage: string;
  typeCode: string;
  contactConfirmed: With<'value'>;
  numberSaved: With<'value'>;
  /** Nothing was changed. */
  contactRefused: string;
  contactTaken: string;
  contactUnknown: string;
  tooManyCodes: With<'minutes'>;
  writeAgain: string;
  notAlike: string;
  stillStuck: string;
  /** By the channel through which codes are sent. */
  codeMissing: Readonly<Record<'email' | 'text', { title: string; note: string }>>;
  talkToPerson: string;
  talkToPersonNote: string;

  /** Types of address, by the plan's names for them. */
  mailingAddress: string;
  billingAddress: string;
  permanentAddress: string;
  permanentAddressMedsupp: string;
  address: string;
  /** For members with Medicare. */
  permAddressInfo: string;
  noAddressYet: string;
  changeAddress: string;
  whichAddress: string;
  checkAddress: string;
  invalidAddress: string;
  addressNotChecked: string;
  chooseAddress: string;
  asEntered: string;
  asPostWrites: string;
  applyAddress: string;
  addressTermsTitle: string;
  addressTerms: string;
  billingTermsTitle: string;
  billingTerms: string;
  agreeToAddress: string;
  tickToAgree: string;
  saveAddress: string;
  updateAddressSuccess: string;
  updateAddressFailure: string;
  updateAddressUnknown: string;
  /** For members whose address is changed elsewhere. */
  changingAddressEmployer: string;
  changingAddressDescriptionEnroll: string;
  /**
   * Members who bought their plan on the marketplace must first report the change there: the reason, and the links to a
   * guide and to the marketplace.
   */
  changingAddressOnExchng: string;
  changingAddressDescriptionOnExchng1: string;
  changingAddressDescriptionOnExchng2: string;
  changingAddressDescriptionOnExchng3: string;
  changingAddressDescriptionOnExchng4: string;
  thisGuideLink: string;
  acaContactDescriptionLink: string;
  openAddressPage: string;
  /** On a separate page for one address. */
  editAddressDesc: string;
  sameAsMailing: string;
  sameAsBilling: string;
  sameAsPermanent: string;

  /** Confirming a number or an address, with what the plan may send there. */
  confirmYourMobile: string;
  goingPaperless: string;
  areYouSureWantOPt: string;
  endTexts: string;
  textsToMobile: string;
  startsOnceConfirmed: string;
  /** The number is new, but the consent to text messages didn't go with it. */
  textsNotMoved: string;
  /** The number is new, and nobody knows whether the old one got text messages. */
  textsMayBeOff: string;
}
