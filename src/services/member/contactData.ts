/*
 * Defines the requests for the member's contact data: addresses, emergency contacts, electronic
 * delivery choices, and the e-mail address and phone numbers with their verification. Some entries
 * pass the request on as the body, some build the body field by field under other names, and
 * others put their values in the query. Verification takes several calls: POST starts it, PUT on
 * the same path sends again, and POST to the `/code` path checks what the member typed.
 */
import { eachGiven } from '../fields';
import { given, type Operation, operationsOf, present, sent } from '../operation';
import type { Confirmation, Envelope } from '../response';
import type { AccountRequest } from './account';

const { get, post, put, remove } = operationsOf('member');

/**
 * Has no second address line and no country, because `getAddressUpdate` fills these in itself,
 * with null and 'USA'.
 */
export interface AddressUpdate {
  /** The kind of address, such as "mailingAddress". */
  type?: string;
  addressLine1?: string;
  city?: string;
  /**
   * Mapped with `present`, unlike its neighbours, which use `given` or `eachGiven`. Keep it apart
   * when regrouping the fields.
   */
  countyCode?: string;
  zipCode?: string;
  state?: string;
}

/**
 * Two names change on the way out: `addressType` is sent as `type` and `postalCode` as `zipCode`.
 * So { addressType: 'mailingAddress', postalCode: '60601' } becomes { type: 'mailingAddress',
 * zipCode: '60601' }.
 */
export interface AddressToValidate {
  addressType?: string;
  addressLine1?: string;
  city?: string;
  state?: string;
  postalCode?: string;
}

export interface EmergencyContact {
  relationship?: string;
  firstName?: string;
  lastName?: string;
  emergencyContactCount?: number;
  address?: object;
  email?: string;
  phoneNum?: string;
  alternativePhoneNum?: string;
}

export interface KnownEmergencyContact extends EmergencyContact {
  /**
   * Travels in the query, not the body. Adding and updating are both a PUT on the same path, so
   * this id is what marks an update.
   */
  relatedPartyId: string;
}

/** An address in the format of the postal service. */
export interface PostalAddress {
  /**
   * These names differ from those in `AddressUpdate`, so a validated address must be mapped before
   * it is saved, for instance `StateProvCode` to `state` and `ZipFirstFive` to `zipCode`.
   */
  AddrLine1?: string;
  City?: string;
  StateProvCode?: string;
  ZipFirstFive?: string;
  CountyCode?: string;
}

/** What the member wants to receive electronically: "EOB" by e-mail, "SMS" as text messages. */
export interface OptIn {
  /**
   * Goes in the query with the other fields of this type, as in `optInInd=true&type=SMS`. The
   * bracketed e-mail and phone parts of the path are optional.
   */
  optInInd: boolean;
  type: string;
  email?: string;
  phoneNumber?: string;
}

export interface PhoneRecord {
  /** "MOB", "HOM" or one of the plan's other types. */
  telephoneTypeCode?: string;
  fullNumber?: string;
}

export interface EmailToVerify {
  emailAddress: string;
  transaction?: string | null;
}

export interface PhoneToVerify {
  phoneNumber: string;
  /** A home number is saved without a verification code. */
  phoneType: 'MOB' | 'HOM';
  transaction?: string | null;
}

/**
 * Holds what both channels share. The operations add the e-mail address, or the phone number and
 * its type.
 */
interface CodeToVerify {
  transactionId?: string;
  codeToVerify: string;
  partyId?: string;
}

/** A wrong code is reported in the body: the request itself succeeds. */
export interface VerificationAnswer extends Partial<Confirmation> {
  /**
   * Can be a number or a string, so convert it before a strict comparison: 200 === '200' is false.
   */
  statusCode?: number | string;
  status?: string;
  /**
   * Check for the string form before reading `verified`. On a string that property is undefined,
   * which looks the same as an answer without the flag.
   */
  data?:
    | { transactionId?: string; verified?: boolean; message?: string }
    /** The address belongs to another account. */
    | 'User is already present';
}

/**
 * Shared by adding and updating, so a change here affects both bodies. `address` uses `sent`,
 * which takes no fallback, while the other fields name null as theirs.
 */
const emergencyContactFields = {
  ...eachGiven<EmergencyContact>(null, 'relationship', 'firstName', 'lastName', 'emergencyContactCount'),
  address: sent<EmergencyContact>('address'),
  ...eachGiven<EmergencyContact>(null, 'email', 'phoneNum', 'alternativePhoneNum'),
};

export const contactOperations = {
  getAddressUpdate: put<AddressUpdate, Confirmation>('/accountmanagement/addresses?{tx}', {
    ...eachGiven<AddressUpdate>(null, 'type', 'addressLine1'),
    addressLine2: null,
    city: given('city', null),
    countyCode: present('countyCode', null),
    ...eachGiven<AddressUpdate>(null, 'zipCode', 'state'),
    country: 'USA',
  }),
  getValidateAddress: post<AddressToValidate, Envelope<{ Address?: PostalAddress }>>(
    '/accountmanagement/validateAddress?{tx}',
    {
      type: given('addressType', null),
      ...eachGiven<AddressToValidate>(null, 'addressLine1', 'city', 'state'),
      zipCode: given('postalCode', null),
    },
  ),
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
  getOptInUpdate: post<OptIn, Confirmation>(
    '/accountmanagement/optIn?{tx}&optInInd={optInInd}&type={type}[&email={email}][&phoneNumber={phoneNumber}]',
  ),
  getEmailRequest: get<AccountRequest, Envelope<{ email?: string; isEmailVerified?: boolean }>>(
    '/accountmanagement/email?{tx}[&partyId={partyId}]',
  ),
  getPhoneInfo: get<AccountRequest, Envelope<PhoneRecord[]>>(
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
  getVerifyMobileNumber: post<PhoneToVerify, VerificationAnswer>(
    '/accountmanagement/verification/mobile?{tx}',
    'request',
  ),
  getVerifyMobileNumberCode: post<
    CodeToVerify & Pick<PhoneToVerify, 'phoneNumber' | 'phoneType'>,
    VerificationAnswer
  >('/accountmanagement/verification/mobile/code?{tx}', 'request'),
  getResendVerifyMobileNumber: put<PhoneToVerify, VerificationAnswer>(
    '/accountmanagement/verification/mobile?{tx}',
    'request',
  ),
} satisfies Record<string, Operation>;
