import type { SentFile } from '../body';
import { eachGiven } from '../fields';
import { type Operation, operationsOf } from '../operation';
import type { Confirmation, Envelope } from '../response';
import type { AccountRequest, DependentRequest } from './account';
import type { ContentItem, ContentRequest } from './content';

const { get, post, put, remove } = operationsOf('member');

/** An answer to one of the plan's questions, such as "Ethnicity" or "Education Level". */
export interface ChosenAnswer {
  selectedCode: string;
  type: string;
  /** The person whose answer this is, if it isn't the member. */
  personNumber?: string;
}

interface Answer {
  id?: string;
  value?: string;
  selected?: boolean;
  /** "1" means yes, "D" that the member prefers not to say. */
  selectedCode?: string;
  code?: string;
  type?: string;
  subItems?: { value?: string; code?: string; type?: string; selected?: boolean }[];
}

export interface Question {
  id: string;
  /** Such as "Q15", or "Q15a" for its follow-up question. */
  code?: string;
  title?: string | null;
  value?: string;
  selected?: boolean;
  disabilityType?: string;
  disabilityTypeText?: string;
  personalEnteredText?: string;
  /** Which answers lead to which follow-up questions. */
  predicate?: { facts?: { answers?: string[]; results?: string[] }[] };
  answers?: Answer[];
}

/** The questions about race, ethnicity, language and disability, with the member's answers. */
export interface QuestionSet {
  id: string;
  questions?: Question[];
  branchingQuestions?: Question[];
}

/** An answer about a disability or, for permissions, about what the plan may do with it. */
export interface DisabilityAnswer extends Answer {
  questionId?: string;
  text?: string;
  touched?: boolean;
  preferenceCode?: string;
  optType?: string;
  optValue?: string;
  personNumber?: string;
}

/** The person whose answers these are, if it isn't the member. */
export interface DependentAnswersRequest {
  personNumber: string;
  dependentPersonFlag: boolean;
}

export interface EducationLevel {
  value: string;
  label: string;
  selected?: boolean;
}

export interface SpokenLanguage {
  type?: string;
  value?: string;
}

export interface LanguageChoice {
  preferenceWritten?: string;
  preferenceSpoken?: string;
  /** Set if this is a dependent's language. */
  personNumber?: string;
  dependentPersonFlag?: boolean;
}

/** A channel through which the plan may contact the member, and whether the member agreed to it. */
export interface CommunicationPreference {
  type: string;
  optIn?: boolean;
  consentVersion?: string | number;
  userConsentStatus?: string | number | boolean;
  value?: string;
  /** What the member agrees to, in the plan's words. */
  consentVerbiage?: string;
  /** What the member has agreed to receive from the plan's partner. */
  emailConsentAccepted?: boolean;
  phoneConsentAccepted?: boolean;
  channels?: CommunicationPreference[];
}

/** A document that says who may act for the member, such as a power of attorney. */
export interface LegalDocument {
  docId: string;
  documentName?: string;
  fileType?: string;
  documentFamily?: string;
  notes?: string;
  uploadedOn?: string;
}

export interface LegalDocumentId {
  transactionId?: string;
  tenantId?: string;
  docId: string;
}

interface LegalDocumentUpload {
  profile: SentFile;
  documentName: string;
  documentFamily: string;
  notes?: string;
  docUpload?: boolean;
  fileType?: string;
  /** The name of this field for photos. */
  filetype?: string;
}

interface LegalSetting {
  legalType?: string;
  firstName?: string;
  lastName?: string;
  phoneNum?: string;
}

/** What the plan knows about the member as a person, and what the member allows it to do. */
export const aboutMemberOperations = {
  getMyAccountRELD: get<AccountRequest & Partial<DependentAnswersRequest>, Envelope<QuestionSet[]>>(
    '/accountmanagement/reld?{tx}[&partyId={partyId}][&personNumber={personNumber}][&dependentPersonFlag={dependentPersonFlag}]',
  ),
  updateEthnicityRace: put<{ request: ChosenAnswer[] }, Confirmation>(
    '/accountmanagement/reld?{tx}',
    'request',
  ),
  updateDisabilityInfo: put<{ request: DisabilityAnswer[] }, Confirmation>(
    '/accountmanagement/disability?{tx}',
    'request',
  ),
  getEducationLevel: get<string | undefined, Envelope<EducationLevel[]>>(
    '/accountmanagement/education?{+transaction}',
  ),
  getLanguagePref: get<AccountRequest & Partial<DependentRequest>, Envelope<SpokenLanguage[]>>(
    '/accountmanagement/contactLanguage?{tx}[&partyId={partyId}][&personNo={personNo}][&dependentPersonFlag={dependentPersonFlag}]',
  ),
  setLanguagePref: put<LanguageChoice, Confirmation>('/accountmanagement/contactLanguage?{tx}', 'request'),
  getPreferencesInfo: get<AccountRequest, Confirmation & { data?: CommunicationPreference[] }>(
    '/accountmanagement/preferences?{tx}',
  ),
  updatePreferencesInfo: put<CommunicationPreference[], Confirmation>(
    '/accountmanagement/preferences?{tx}',
    'request',
  ),
  getLegalSettingUpdate: put<LegalSetting, unknown>(
    '/member/legalSettings?{tx}',
    eachGiven(null, 'legalType', 'firstName', 'lastName', 'phoneNum'),
  ),
  getAllLegalDocumentsInfo: post<object, Envelope<LegalDocument[]>>(
    '/accountmanagement/legalDocuments/list?{tx}',
    'request',
  ),
  getLegalDocumentInfo: get<LegalDocumentId, Envelope<string>>(
    '/accountmanagement/legalDocuments/{docId}?{tx}',
  ),
  uploadLegalDocumentInfo: post<LegalDocumentUpload, object | null>(
    '/accountmanagement/legalDocuments?{tx}',
    'request',
    { multipart: true },
  ),
  deleteLegalDocumentInfo: remove<LegalDocumentId, object | null>(
    '/accountmanagement/legalDocuments/{docId}?{tx}',
  ),
  getAccountAgeInContent: post<ContentRequest, Envelope<ContentItem[]>>(
    '/accountmanagement/contentItems?{tx}',
    'request',
  ),
} satisfies Record<string, Operation>;
