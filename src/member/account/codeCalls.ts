import type { AccountRequest } from '@/services/member/account';
import {
  contactOperations,
  type EmailToVerify,
  type OptIn,
  type PhoneToVerify,
} from '@/services/member/contactData';
import { isAccepted } from '@/services/response';
import { creatorOf } from '@/slices/actions';
import type { Call } from '@/slices/call';
import { readAgain, readAgainWhenAnswered, sameAccount } from './reload';

export const actionOptInRequest = creatorOf<AccountRequest>('ACTION_OPT_IN_REQUEST');
const actionVerifyEmailAddressRequest = creatorOf<EmailToVerify>('ACTION_VERIFY_EMAIL_ADDRESS_REQUEST');
const actionResendVerifyEmailAddressRequest = creatorOf<EmailToVerify>(
  'ACTION_RESEND_VERIFY_EMAIL_ADDRESS_REQUEST',
);
const actionVerifyMobileNumberRequest = creatorOf<PhoneToVerify>('ACTION_VERIFY_MOBILE_NUMBER_REQUEST');

interface OptInChange extends OptIn, AccountRequest {
  /** Which kind of code to send after the choice. */
  comingFrom?: 'RetriggerEmailVerification' | 'UpateEmailVerification' | 'MobileVerification';
  verifyPhone?: 'PhoneUpdate';
}

/** A choice may include an address or number to confirm by a code. Both phone fields mean the same code. */
function sendCode(change: OptInChange) {
  const { comingFrom, verifyPhone, email = '', phoneNumber = '', transaction = null } = change;
  if (comingFrom === 'RetriggerEmailVerification')
    return [actionResendVerifyEmailAddressRequest({ emailAddress: email, transaction })];
  if (comingFrom === 'UpateEmailVerification')
    return [actionVerifyEmailAddressRequest({ emailAddress: email, transaction })];
  if (comingFrom === 'MobileVerification' || verifyPhone === 'PhoneUpdate')
    return [actionVerifyMobileNumberRequest({ phoneNumber, phoneType: 'MOB', transaction })];
  return [];
}

const getEmailRequest = creatorOf<AccountRequest>('GET_EMAIL_REQUEST');
const getPhoneRequest = creatorOf<AccountRequest>('GET_PHONE_REQUEST');
const getPreferencesRequest = creatorOf<object>('GET_PREFERENCES_REQUEST');
const getConfigRequest = creatorOf<undefined>('GET_CONFIG_REQUEST');

/** Also fetches the consents' copy of the address, and the configuration, which can ask for a check. */
const readEmailAgain = (answer: unknown, request: AccountRequest) =>
  answer ? [...readAgain(answer, request), getEmailRequest(sameAccount(request)), getConfigRequest()] : [];

const readPhonesAgain = (answer: unknown, request: AccountRequest) =>
  answer ? [...readAgain(answer, request), getPhoneRequest(sameAccount(request))] : [];

/** Paperless choices, and the codes that confirm an address or a number. Codes are never stored. */
export const codeCalls = {
  getOptIn: {
    request: 'actionOptInRequest',
    success: 'actionOptInSuccess',
    failure: 'actionOptInFailure',
    keys: ['optInFetching', 'optInSuccess', 'optInError', 'optInRequest'],
    service: contactOperations.getOptIn,
    passes: 'ok+innerData',
  },
  updateOptIn: {
    request: 'changeUpdateOptInRequest',
    success: 'changeUpdateOptInSuccess',
    failure: 'changeUpdateOptInFailure',
    keys: ['updateOptInFetching', 'updateOptInSuccess', 'updateOptInError'],
    types: {} as { payload: OptInChange },
    service: contactOperations.getOptInUpdate,
    writes: 'sets',
    // The consents name the number for which they were given.
    after: (_answer, change: OptInChange) => [
      actionOptInRequest(sameAccount(change)),
      getPreferencesRequest({}),
      ...sendCode(change),
    ],
  },
  getVerifyEmailAddress: {
    request: 'actionVerifyEmailAddressRequest',
    success: 'actionVerifyEmailAddressSuccess',
    failure: 'actionVerifyEmailAddressFailure',
    keys: [
      'verifyEmailAddressFetching',
      'verifyEmailAddressSuccess',
      'verifyEmailAddressError',
      'verifyEmailIdRequest',
    ],
    service: contactOperations.getVerifyEmailAddress,
    writes: 'sets',
    // The address belongs to somebody else's account, so no code was sent.
    passes: ({ ok, data }) => ok && isAccepted(data) && data?.data !== 'User is already present',
    after: () => readAgain(null),
  },
  getVerifyEmailAddressCode: {
    request: 'actionVerifyEmailAddressCodeRequest',
    success: 'actionVerifyEmailAddressCodeSuccess',
    failure: 'actionVerifyEmailAddressCodeFailure',
    keys: ['verifyEmailAddressCodeFetching', 'verifyEmailAddressCodeSuccess', 'verifyEmailAddressCodeError'],
    service: contactOperations.getVerifyEmailAddressCode,
    writes: 'sets',
    after: readEmailAgain,
  },
  getResendVerifyEmailAddress: {
    request: 'actionResendVerifyEmailAddressRequest',
    success: 'actionResendVerifyEmailAddressSuccess',
    failure: 'actionResendVerifyEmailAddressFailure',
    keys: [
      'resendVerifyEmailAddressFetching',
      'resendVerifyEmailAddressSuccess',
      'resendVerifyEmailAddressError',
    ],
    service: contactOperations.getResendVerifyEmailAddress,
    writes: 'sets',
  },
  getVerifyMobileNumber: {
    request: 'actionVerifyMobileNumberRequest',
    success: 'actionVerifyMobileNumberSuccess',
    failure: 'actionVerifyMobileNumberFailure',
    keys: [
      'verifyMobileNumberFetching',
      'verifyMobileNumberSuccess',
      'verifyMobileNumberError',
      'verifyMobileNumberRequest',
    ],
    service: contactOperations.getVerifyMobileNumber,
    writes: 'sets',
    after: (answer, request: PhoneToVerify) =>
      request.phoneType === 'HOM' ? readPhonesAgain(answer, {}) : readAgainWhenAnswered(answer),
  },
  getVerifyMobileNumberCode: {
    request: 'actionVerifyMobileNumberCodeRequest',
    success: 'actionVerifyMobileNumberCodeSuccess',
    failure: 'actionVerifyMobileNumberCodeFailure',
    keys: ['verifyMobileNumberCodeFetching', 'verifyMobileNumberCodeSuccess', 'verifyMobileNumberCodeError'],
    service: contactOperations.getVerifyMobileNumberCode,
    writes: 'sets',
    after: readPhonesAgain,
  },
  getResendVerifyMobileNumber: {
    request: 'actionResendVerifyMobileNumberRequest',
    success: 'actionResendVerifyMobileNumberSuccess',
    failure: 'actionResendVerifyMobileNumberFailure',
    keys: [
      'resendVerifyMobileNumberFetching',
      'resendVerifyMobileNumberSuccess',
      'resendVerifyMobileNumberError',
    ],
    service: contactOperations.getResendVerifyMobileNumber,
    writes: 'sets',
    after: readAgainWhenAnswered,
  },
} as const satisfies Record<string, Call>;
