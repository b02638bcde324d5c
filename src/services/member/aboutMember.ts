import type { SentFile } from '../body';
import { eachGiven } from '../fields';
import { type Operation, operationsOf } from '../operation';
import type { Envelope } from '../response';
import type { AccountRequest } from './account';
import type { ContentItem, ContentRequest } from './content';

const { get, post, put, remove } = operationsOf('member');

/** An answer to one of the plan's questions, such as "Ethnicity" or "Education Level". */
interface ChosenAnswer {
  selectedCode: string;
  type: string;
}

/** The questions about race, ethnicity, language and disability with the member's answers. */
interface QuestionSet {
  id: string;
  questions?: object[];
  branchingQuestions?: object[];
}

interface LanguageChoice {
  preferenceWritten?: string;
  preferenceSpoken?: string;
  /** Set where it is the language of a dependent. */
  personNumber?: string;
  dependentPersonFlag?: boolean;
}

/** A way in which the plan may write, and whether the member agreed to it. */
export interface CommunicationPreference {
  type: string;
  optIn?: boolean;
  consentVersion?: string | number;
  userConsentStatus?: string | number;
  value?: string;
  channels?: CommunicationPreference[];
}

interface LegalDocumentId {
  transactionId?: string;
  tenantId?: string;
  docId: string;
}

interface LegalDocumentUpload {
  profile: SentFile;
  documentName: string;
  documentFamily: string;
  notes?: string;
  fileType?: string;
}

interface LegalSetting {
  legalType?: string;
  firstName?: string;
  lastName?: string;
  phoneNum?: string;
}

/** What the plan knows of the member as a person, and what the member allows it. */
export const aboutMemberOperations = {
  getMyAccountRELD: get<AccountRequest, Envelope<QuestionSet[]>>(
    '/accountmanagement/reld?{tx}[&partyId={partyId}]',
  ),
  updateEthnicityRace: put<{ request: ChosenAnswer[] }, unknown>('/accountmanagement/reld?{tx}', 'request'),
  updateDisabilityInfo: put<object, unknown>('/accountmanagement/disability?{tx}', 'request'),
  getEducationLevel: get<string | undefined, unknown>('/accountmanagement/education?{+transaction}'),
  getLanguagePref: get<AccountRequest, Envelope<LanguageChoice>>(
    '/accountmanagement/contactLanguage?{tx}[&partyId={partyId}]',
  ),
  setLanguagePref: put<LanguageChoice, unknown>('/accountmanagement/contactLanguage?{tx}', 'request'),
  getPreferencesInfo: get<AccountRequest, Envelope<CommunicationPreference[]>>(
    '/accountmanagement/preferences?{tx}',
  ),
  updatePreferencesInfo: put<CommunicationPreference[], unknown>(
    '/accountmanagement/preferences?{tx}',
    'request',
  ),
  getLegalSettingUpdate: put<LegalSetting, unknown>(
    '/member/legalSettings?{tx}',
    eachGiven(null, 'legalType', 'firstName', 'lastName', 'phoneNum'),
  ),
  getAllLegalDocumentsInfo: post<object, Envelope<object[]>>(
    '/accountmanagement/legalDocuments/list?{tx}',
    'request',
  ),
  getLegalDocumentInfo: get<LegalDocumentId, unknown>('/accountmanagement/legalDocuments/{docId}?{tx}'),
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
