import type { ByKind } from './law';

/** The plan's letters, forms, bills and estimates. */
export interface DocumentAndFormsTexts {
  billingStatementsTab: string;
  documentsTab: string;
  formsTab: string;
  estimatesTab: string;
  /** Search and filter. */
  search: string;
  filter: string;
  searchTooShort: string;
  /** The title of messages on an older page. */
  DocumentsForms: string;
  allTypes: string;
  noDocuments: string;
  noDocumentsText: string;
  /** For bills and estimates, while it isn't known whether the member may see them. */
  rightsMissing: string;
  noBills: string;
  noEstimates: string;
  paymentButton: string;
  /** Forms. */
  personalInfo: string;
  lifePlanning: string;
  lifePlanningLink: string;
  hippaForm: string;
  hippaFormLink: string;
  dentalFormsText: string;
  dentalClaimForm: string;
  dentalClaimFormLink: string;
  /** The name of the saved file. */
  healthDocuments: string;
  /** Ordering documents by mail. */
  byMail: string;
  eoc: string;
  eocText: string;
  formulary: string;
  planYear: string;
  mailLanguage: string;
  mailType: string;
  mailDocuments: string;
  /** The printers' names of documents that have a different name for members. */
  printedDocuments: Readonly<Record<string, string>>;
  mailAddress: string;
  chooseDocument: string;
  order: string;
  mailed: string;
  mailFailed: string;
  mailUnknown: string;
  /** For people who may only view a member's plan. */
  onlyMemberOrders: string;
}

export interface HealthStatementTexts {
  intro: string;
  monthly: string;
  annual: string;
  date: string;
  open: string;
  healthStatement: string;
  contentNoStatements: string;
  noYearlyStatements: string;
  /** Yearly statements, for Medicare. */
  yearsIntro: string;
  statementYear: string;
  sortBy: string;
  allYears: string;
  goPaperless: string;
  goPaperlessText: string;
  notNow: string;
}

export interface TaxStatementTexts {
  taxStatementsTitle: string;
  intro: string;
  /** Medicare, marketplaces and some employers send the form themselves. */
  emptyForms: ByKind;
  /** For people who may only view the plan. */
  formsOnPaper: string;
  /** Getting the form in the app. */
  consentTitle: string;
  consentText: string;
  consentTerms: string;
  consentButton: string;
  /** For members who can't be notified of a new form. */
  consentNeedsEmail: string;
  consentAddEmail: string;
  termsErrorMessage: string;
  concentTaxModalText: string;
  concentTaxModalDisc: string;
  /** Going back to paper. */
  digitalTaxDocModalText: string;
  digitalTaxDocModalDesc: string;
  modalCancelButton: string;
  modalProceedButton: string;
  termsTaxSectionText1: string;
  termsTaxSectionText2: string;
  termsTaxSectionText3: string;
  termsTaxSectionText4: string;
  withdrawConsentTitle: string;
  withdrawConsentDesc: string;
  withdrawConsentDesc1: string;
  withdrawConsentTerms: string;
  withdrawConcentButton1: string;
  withdrawConcentButton2: string;
  withdrawalBanner: string;
  /** The forms. */
  taxYear: string;
  getStatement: string;
  statementFailed: string;
  /** Ordering the form by mail. */
  mailBodyContent1: string;
  currentAddressVerify: string;
  currentAddressFile: string;
  mailButtonTitle: string;
  /** The back end's name for the order. */
  mail1095: string;
  statementTip: string;
  statementTipInfo: string;
  taxStatementLinkText: string;
  taxStatementURL: string;
  /** For plans bought on the marketplace, which sends the form itself. */
  iu65pageTitle: string;
  iu65pageSubTitle: string;
  iu65pageDescriptionOne: string;
  iu65pageDescriptionPartTwo: string;
  iu65pageDescriptionPartTwoLink: string;
  iu65pageNote: string;
  iu65pageNotePartTwo: string;
  iu65pageNotePartThree: string;
  iu65pageNotePartThreeLink: string;
  iu65pageButtonLabel: string;
  iu65pageButtonLabelLink: string;
}
