import { eachGiven } from '../fields';
import { given, type Operation, operationsOf, present, sent } from '../operation';
import type { Envelope } from '../response';
import type { AccountRequest } from './account';

const { get, post, put, remove } = operationsOf('member');

interface AddressUpdate {
  /** The kind of address, such as "mailingAddress". */
  type?: string;
  addressLine1?: string;
  city?: string;
  countyCode?: string;
  zipCode?: string;
  state?: string;
}

interface AddressToValidate {
  addressType?: string;
  addressLine1?: string;
  city?: string;
  state?: string;
  postalCode?: string;
}

interface EmergencyContact {
  relationship?: string;
  firstName?: string;
  lastName?: string;
  emergencyContactCount?: number;
  address?: object;
  email?: string;
  phoneNum?: string;
  alternativePhoneNum?: string;
}

interface KnownEmergencyContact extends EmergencyContact {
  relatedPartyId: string;
}

/** What the member wants to get without paper: "EOB" by e-mail, "SMS" as text messages. */
interface OptIn {
  optInInd: boolean;
  type: string;
  email?: string;
  phoneNumber?: string;
}

interface EmailToVerify {
  emailAddress: string;
  transaction?: string | null;
}

interface MobileToVerify {
  phoneNumber: string;
  phoneType: 'MOB';
  transaction?: string | null;
}

interface CodeToVerify {
  transactionId: string;
  codeToVerify: string;
  partyId?: string;
}

/** A wrong code is told in the body: the request itself went well. */
type VerificationAnswer = Envelope<{ transactionId?: string; verified?: boolean; message?: string }>;

const emergencyContactFields = {
  ...eachGiven<EmergencyContact>(null, 'relationship', 'firstName', 'lastName', 'emergencyContactCount'),
  address: sent<EmergencyContact>('address'),
  ...eachGiven<EmergencyContact>(null, 'email', 'phoneNum', 'alternativePhoneNum'),
};

export const contactOperations = {
  getAddressUpdate: put<AddressUpdate, unknown>('/accountmanagement/addresses?{tx}', {
    ...eachGiven<AddressUpdate>(null, 'type', 'addressLine1'),
    addressLine2: null,
    city: given('city', null),
    countyCode: present('countyCode', null),
    ...eachGiven<AddressUpdate>(null, 'zipCode', 'state'),
    country: 'USA',
  }),
  getValidateAddress: post<AddressToValidate, unknown>('/accountmanagement/validateAddress?{tx}', {
    type: given('addressType', null),
    ...eachGiven<AddressToValidate>(null, 'addressLine1', 'city', 'state'),
    zipCode: given('postalCode', null),
  }),
  getEmergencyContactUpdate: put<KnownEmergencyContact, unknown>(
    '/accountmanagement/emergencyContacts?{tx}&relatedPartyId={relatedPartyId}',
    emergencyContactFields,
  ),
  addEmergencyContact: put<EmergencyContact, unknown>(
    '/accountmanagement/emergencyContacts?{tx}',
    emergencyContactFields,
  ),
  getEmergencyContactDelete: remove<{ relatedPartyId: string; relationship?: string }, unknown>(
    '/accountmanagement/emergencyContacts?{tx}&relatedPartyId={relatedPartyId}',
  ),
  getOptIn: get<AccountRequest, Envelope<{ type: string; optIn?: boolean }[]>>(
    '/accountmanagement/optIn?{tx}[&partyId={partyId}]',
  ),
  getOptInUpdate: post<OptIn, unknown>(
    '/accountmanagement/optIn?{tx}&optInInd={optInInd}&type={type}[&email={email}][&phoneNumber={phoneNumber}]',
  ),
  getEmailRequest: get<AccountRequest, Envelope<{ email?: string; isEmailVerified?: boolean }>>(
    '/accountmanagement/email?{tx}[&partyId={partyId}]',
  ),
  getPhoneInfo: get<AccountRequest, Envelope<{ telephoneTypeCode: string; fullNumber?: string }[]>>(
    '/accountmanagement/phones?{tx}[&partyId={partyId}]',
  ),
  getVerifyEmailAddress: post<EmailToVerify, VerificationAnswer>(
    '/accountmanagement/verification/email?{tx}',
    'request',
  ),
  getVerifyEmailAddressCode: post<CodeToVerify & { emailAddress: string }, VerificationAnswer>(
    '/accountmanagement/verification/email/code?{tx}',
    'request',
  ),
  getResendVerifyEmailAddress: put<EmailToVerify, VerificationAnswer>(
    '/accountmanagement/verification/email?{tx}',
    'request',
  ),
  getVerifyMobileNumber: post<MobileToVerify, VerificationAnswer>(
    '/accountmanagement/verification/mobile?{tx}',
    'request',
  ),
  getVerifyMobileNumberCode: post<
    CodeToVerify & Pick<MobileToVerify, 'phoneNumber' | 'phoneType'>,
    VerificationAnswer
  >('/accountmanagement/verification/mobile/code?{tx}', 'request'),
  getResendVerifyMobileNumber: put<MobileToVerify, VerificationAnswer>(
    '/accountmanagement/verification/mobile?{tx}',
    'request',
  ),
} satisfies Record<string, Operation>;
