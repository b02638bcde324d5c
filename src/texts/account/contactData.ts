import type { With } from '../fill';

/** Where the plan reaches the member. */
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
  /** Asked before a new address or number is given up that waits for its code. */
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
  /** By the way in which codes come. */
  codeMissing: Readonly<Record<'email' | 'text', { title: string; note: string }>>;
  talkToPerson: string;
  talkToPersonNote: string;

  /** Kinds of addresses, by the plan's names for them. */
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
  /** For those whose address is changed elsewhere. */
  changingAddressEmployer: string;
  changingAddressDescriptionEnroll: string;
  /** Who has bought their plan on the marketplace tells it first: why, and the links to a guide and to the marketplace. */
  changingAddressOnExchng: string;
  changingAddressDescriptionOnExchng1: string;
  changingAddressDescriptionOnExchng2: string;
  changingAddressDescriptionOnExchng3: string;
  changingAddressDescriptionOnExchng4: string;
  thisGuideLink: string;
  acaContactDescriptionLink: string;
  openAddressPage: string;
  /** On a page of its own, for one address. */
  editAddressDesc: string;
  sameAsMailing: string;
  sameAsBilling: string;
  sameAsPermanent: string;

  /** Confirming one of them, with what the plan may send there. */
  confirmYourMobile: string;
  goingPaperless: string;
  areYouSureWantOPt: string;
  endTexts: string;
  textsToMobile: string;
  startsOnceConfirmed: string;
}
