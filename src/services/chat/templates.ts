/** What the assistant shows in addition to text, by the name of the template. */
export interface TemplateData {
  /** Doctors to choose from. */
  changePCP: { data?: ChatPcpRecord[] };
  /** One doctor: the member's own. */
  pcpCard: ChatPcpRecord;
  claims: { data?: ChatClaim[] };
  authorizations: { data?: ChatAuthorization[] };
  /** The card's pictures come with the message. Plans whose cards the app draws send none. */
  quick_replies_idcard: undefined;
  /** Asks the member for a month. */
  monthlyHealthStatements: { data?: { timePeriodSelection?: ChatPeriod[] } };
  statements: { statementType?: string; data?: { statementsList?: ChatStatement[] } };
  paymentHistory: { data?: ChatPaymentRecord[]; maxDisplay?: number };
  /** Titles and values, ready to be shown. */
  buttonTable: Readonly<Record<string, string>>;
  paymentMethod: undefined;
  amount: undefined;
  emailAddress: undefined;
  guestPay: undefined;
  termsAndConditions: undefined;
  supportSurvey: FcrSurveyMeta;
}

export type TemplateName = keyof TemplateData;

/** Responses to a template's own requests. They are never shown in the conversation. */
export interface DirectAnswers {
  changePCPMoreDetails: {
    key_about?: { key?: string; value?: unknown }[];
    key_address?: { key_officeLocation?: ChatOffice }[];
    key_reviews?: ChatReview[];
    key_plansAccepted?: { planName?: string }[];
  };
  healthStatement_PDFByteStream: { data?: { byteStream?: string } };
}

/** Its dates are strings, to be shown as they are. */
export interface ChatPcpRecord {
  providerKey?: string;
  providerAddressKey?: string;
  ostrelcvProviderId?: string;
  tarnellAssignedSuffixNumber?: string;
  providerFirstName?: string;
  providerLastName?: string;
  providerFullName?: string;
  specialty?: string;
  address?: ChatAddress[];
  PhoneNo?: string;
  /** Only filled for the member's current physician. */
  isCurrentPCP?: string;
  untill?: string;
  /** Only filled for the physician who comes next. */
  isFuturePCP?: string;
  start?: string;
  requestEffectiveDate?: string;
  leavingNetwork?: string;
  enteringNetwork?: string;
  acceptingNewPatients?: { code?: string; label?: string };
  programs?: { programName?: string }[];
  /** The doctor's card as a PDF, in Base64 text. */
  cardPdf?: string;
}

export interface ChatAddress {
  addressLine1?: string;
  addressLine2?: string;
  city?: string;
  state?: string;
  zipCode?: string;
}

export interface ChatOffice extends ChatAddress {
  facilityName?: string;
  PhoneNo?: string;
  officeHours?: { value?: { dayOfWeek?: string; beginHour?: string; endHour?: string }[] };
}

export interface ChatReview {
  rating?: number;
  title?: string;
  comment?: string;
  date?: string;
}

/** The app finds an amount by a part of its key. */
export interface ChatAmount {
  key?: string;
  value?: number | string;
}

export interface ChatServiceLine {
  desc?: string;
  status?: string;
  amounts?: ChatAmount[];
}

export interface ChatClaim {
  /** Opens the same claim among the member's claims. */
  claimId?: string;
  provider?: string;
  patient?: string;
  /** "YYYY-MM-DD", like all dates of claims and authorizations. */
  serviceDate?: string;
  status?: string;
  amounts?: ChatAmount[];
  services?: ChatServiceLine[];
}

interface ChatAuthorization {
  authorizationId?: string;
  provider?: string;
  patient?: string;
  receivedDate?: string;
  serviceDate?: string;
  status?: string;
  statusReason?: string;
  services?: ChatServiceLine[];
}

/** A year, and those of its months that have a statement: 1 to 12. */
interface ChatPeriod {
  year: number;
  months: number[];
}

interface ChatStatement {
  guid?: string;
  key_statementDate?: string;
}

/** All fields are strings, to be shown as they are. */
export interface ChatPaymentRecord {
  text?: string;
  pymtReceivedDt?: string;
  confirmationNumber?: string;
  paymentAmount?: string;
  originalPaymentAmount?: string;
  amountRefunded?: string;
  paymentStatus?: string;
}

/** One question with two answers, and the survey that records them. */
export interface FcrSurveyMeta {
  sessionId?: string;
  embeddedData?: { selfServiceId?: string };
  questions?: {
    questionId?: string;
    display?: string;
    choices?: { choiceId?: string; display?: string }[];
  }[];
}
