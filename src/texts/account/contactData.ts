import type { With } from '../fill';

/** Where the plan reaches the member. */
export interface ContactDataTexts {
  contactTitle: string;
  contactOf: With<'name'>;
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
  contactConfirmed: With<'value'>;
  numberSaved: With<'value'>;
  /** Nothing was changed. */
  contactRefused: string;
  contactTaken: string;
  contactUnknown: string;
  tooManyCodes: With<'minutes'>;

  /** Kinds of addresses, by the plan's names for them. */
  mailingAddress: string;
  billingAddress: string;
  permanentAddress: string;
  permanentAddressMedsupp: string;
  address: string;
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
  agreeToAddress: string;
  tickToAgree: string;
  saveAddress: string;
  updateAddressSuccess: string;
  updateAddressFailure: string;
  updateAddressUnknown: string;
  /** For those whose address is changed elsewhere. */
  changingAddressEmployer: string;
  changingAddressDescriptionEnroll: string;
  changingAddressOnExchng: string;
  openAddressPage: string;

  /** Confirming one of them, with what the plan may send there. */
  confirmYourMobile: string;
  goingPaperless: string;
  areYouSureWantOPt: string;
  endTexts: string;
  textsToMobile: string;
  startsOnceConfirmed: string;
}
