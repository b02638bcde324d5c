/*
 * Defines the state and requests for creating an account and for linking a caregiver to a member.
 * Most requests go through judged, which adds the language to the request and the status, its
 * message and the token to the answer. The token has to travel from step to step, so the successes
 * of identification, personal information and the registration code store it with keepToken.
 * Clearing the registration drops both the token and the typed form.
 */
import { delegateOperations, type LinkAnswer } from '@/services/member/delegates';
import { registrationOperations } from '@/services/registration/accounts';
import {
  codeOperations,
  type PersonalInformationAnswer,
  type PersonalInformationRequest,
  personalInformationOperation,
} from '@/services/registration/codes';
import { identificationOperations } from '@/services/registration/identification';
import { STATUS } from '@/services/registration/statuses';
import type { ServiceResponse } from '@/services/response';
import { makeSlice } from '@/slices/makeSlice';
import { FLOW, keepToken } from './flow';
import { judged } from './judged';
import { identificationFailure, type RequestFailure, requestFailure, shortFailure } from './reasons';

/**
 * Partial because a failed link has one of two shapes: the service's own answer, or a general
 * failure with identificationStatus. Check that a field exists before relying on it.
 */
export type LinkFailure = Partial<LinkAnswer & RequestFailure>;

/** What somebody has typed before signing in. Never includes passwords, codes, answers or parts of numbers. */
export type TypedFields = Partial<
  Record<
    | 'memberId'
    | 'dateOfBirth'
    | 'delegateDob'
    | 'firstName'
    | 'lastName'
    | 'zipCode'
    | 'emailId'
    | 'createUserId'
    | 'memberFname'
    | 'memberLname'
    | 'memberEmail'
    | 'welcomeId',
    string
  >
>;

/**
 * This is what changeRegistrationForm writes to registrationData, which is null until something
 * has been entered and again after clearing.
 */
interface RegistrationForm extends TypedFields {
  /** While true, all data is cleared after half an hour without any input. */
  startIdleTimeout?: boolean;
}

/**
 * The common part of three requests. Sending and resending keep these success and failure names,
 * so a single reducer stores the token for both, while the welcome verification overrides the
 * names and the failure text. The operation given to judged serves only to infer types; the one
 * under service is the one to call.
 */
const personalInformation = {
  success: 'sendPersonalInformationSuccess',
  failure: 'sendPersonalInformationFailure',
  service: personalInformationOperation,
  types: {} as { payload: PersonalInformationRequest },
  ...judged(codeOperations.postPersonalInformation, 'personalInformationStatus'),
  // Must stay after the spread of judged, whose looser check it replaces. The answer needs a
  // nested response, and its code mustn't be '-1'. Other refusals still pass, so the page can
  // react to their status: a response with STATUS.codeWrong is a success here, while an answer
  // with only a top-level responseCode is a failure.
  passes: ({ ok, data }: ServiceResponse<PersonalInformationAnswer>) =>
    ok && data?.response !== undefined && data.response.responseCode !== '-1',
  fails: requestFailure,
} as const;

/** Creating new accounts, and connecting caregivers with the members who invited them. */
export const registration = makeSlice(
  'registration',
  {
    state: { ...FLOW, registrationData: null as RegistrationForm | null },
    shared: ['clearRegistration'],
    // The answers are only passed to the page that requested them.
    calls: {
      sendRegistrationIdentificationRequest: {
        request: 'sendRegistrationIdentificationRequest',
        success: 'sendRegistrationIdentificationSuccess',
        failure: 'sendRegistrationIdentificationFailure',
        keys: ['registrationIdentificationFetching', null, null],
        service: identificationOperations.postIdentification,
        ...judged(identificationOperations.postIdentification, 'identificationStatus'),
        fails: identificationFailure,
      },
      sendPersonalInformationRequest: {
        ...personalInformation,
        request: 'sendPersonalInformationRequest',
        keys: ['personalInformationFetching', null, null],
      },
      resendPersonalInformationRequest: {
        ...personalInformation,
        request: 'resendPersonalInformationRequest',
        keys: ['resendpersonalInformationFetching', null, null],
      },
      sendWelcomeVerificationRequest: {
        ...personalInformation,
        request: 'sendWelcomeVerificationRequest',
        success: 'sendWelcomeVerificationSuccess',
        failure: 'sendWelcomeVerificationFailure',
        keys: ['fetching', null, null],
        fails: shortFailure,
      },
      sendRegistrationCodeRequest: {
        request: 'sendRegistrationCodeRequest',
        success: 'sendRegistrationCodeSuccess',
        failure: 'sendRegistrationCodeFailure',
        keys: ['registrationCodeFetching', null, null],
        service: codeOperations.postRegistrationCode,
        ...judged(codeOperations.postRegistrationCode, 'registrationCodeStatus'),
        fails: shortFailure,
      },
      getUserID: {
        request: 'userIdAvailableRequest',
        success: 'userIdAvailableSuccess',
        failure: 'userIdAvailableFailure',
        keys: [null, null, null],
        service: registrationOperations.getUserID,
        ...judged(registrationOperations.getUserID, 'registerUserStatus'),
        fails: shortFailure,
      },
      sendSecurityHintsRequest: {
        request: 'sendSecurityHintsRequest',
        success: 'sendSecurityHintsSuccess',
        failure: 'sendSecurityHintsFailure',
        keys: ['securityHintsFetching', null, null],
        service: registrationOperations.postSecurityHints,
        ...judged(registrationOperations.postSecurityHints, 'securityHintsStatus'),
        fails: requestFailure,
        writes: 'sets',
      },
      getSecurityQuestions: {
        request: 'getSecurityHintsRequest',
        success: 'getSecurityHintsSuccess',
        failure: 'getSecurityHintsFailure',
        keys: [null, null, null],
        service: registrationOperations.getSecurityQuestions,
        // Stricter than the judged requests: any code other than STATUS.done is a failure, even
        // STATUS.doneWithRemark. Without judged, neither a status message nor a token is added to
        // the answer.
        passes: ({ ok, data }) => ok && data?.responseCode === STATUS.done,
      },
      updateSecurityQuestions: {
        request: 'updateSecurityHintsRequest',
        success: 'updateSecurityHintsSuccess',
        failure: 'updateSecurityHintsFailure',
        keys: [null, null, null],
        service: registrationOperations.updateSecurityQuestions,
        // The same strict rule as for reading the questions, so a refused update can't be taken
        // for a saved one.
        passes: ({ ok, data }) => ok && data?.responseCode === STATUS.done,
        writes: 'sets',
      },
      linkMemberToDelegate: {
        request: 'linkMemberToDelegateRequest',
        success: 'linkMemberToDelegateSuccess',
        failure: 'linkMemberToDelegateFailure',
        keys: ['linkMemberToDelegateFetching', 'linkMemberToDelegateSuccess', 'linkMemberToDelegateFailure'],
        service: delegateOperations.linkMemberToDelegate,
        writes: 'sets',
        // A refusal that arrives as a proper answer fails here too, and is then handed to fails
        // below.
        passes: ({ ok, data }) => ok && data?.responseCode === STATUS.done,
        // Keeps the service's answer when there is one, so the page can see the code of the
        // refusal. For example, ok with a responseCode other than STATUS.done returns that data
        // itself. If the request failed or the answer had no data, the result is the short general
        // failure instead.
        fails: ({ ok, data }: ServiceResponse<LinkAnswer>): LinkFailure => (ok && data) || shortFailure(),
      },
    },
  },
  {
    changeRegistrationForm: 'registrationData',
    // Returns the token to null together with the form. A token left behind could otherwise end up
    // in the next person's flow.
    clearRegistration: () => ({ ...FLOW, registrationData: null }),
    sendRegistrationIdentificationSuccess: keepToken,
    sendPersonalInformationSuccess: keepToken,
    sendRegistrationCodeSuccess: keepToken,
  },
);

/**
 * Merges this slice into the global FeatureStates interface. The type is derived from read, so it
 * follows changes to the state or the keys above without being edited.
 */
declare global {
  interface FeatureStates {
    registration: ReturnType<typeof registration.read>;
  }
}
