import { type AccountRequest, accountOperations } from '@/services/member/account';
import {
  type AddressToValidate,
  type AddressUpdate,
  contactOperations,
  type EmergencyContact,
  type KnownEmergencyContact,
} from '@/services/member/contactData';
import { creatorOf } from '@/slices/actions';
import type { Call } from '@/slices/call';
import { readAgain } from './reload';

const addEmergencyContactRequest = creatorOf<EmergencyContact & AccountRequest>(
  'ADD_EMERGENCY_CONTACT_REQUEST',
);
const changeUpdateEmergencyContactRequest = creatorOf<KnownEmergencyContact & AccountRequest>(
  'CHANGE_UPDATE_EMERGENCY_CONTACT_REQUEST',
);

/** The address to check may be that of an emergency contact, who is saved with it afterwards. */
interface AddressCheck extends AddressToValidate {
  emergencyContactAdd?: boolean;
  emergencyContactAddRequest?: EmergencyContact & AccountRequest;
  emergencyContactUpdate?: boolean;
  emergencyContactUpdateRequest?: KnownEmergencyContact & AccountRequest;
}

function keepContact(_answer: unknown, check: AddressCheck) {
  if (check.emergencyContactAdd && check.emergencyContactAddRequest)
    return [addEmergencyContactRequest(check.emergencyContactAddRequest)];
  if (check.emergencyContactUpdate && check.emergencyContactUpdateRequest)
    return [changeUpdateEmergencyContactRequest(check.emergencyContactUpdateRequest)];
  return [];
}

const addedOrUpdatedEmergencyContact = creatorOf<string>('ADDED_OR_UPDATED_EMERGENCY_CONTACT');

const tellAndReadAgain = (answer: unknown, request?: AccountRequest) => [
  addedOrUpdatedEmergencyContact('tempValue'),
  ...readAgain(answer, request),
];

/** Where the member lives, and whom to call in an emergency. */
export const contactCalls = {
  getMyAccount: {
    request: 'actionMyAccountRequest',
    success: 'actionMyAccountSuccess',
    failure: 'actionMyAccountFailure',
    keys: ['myAccountFetching', 'myAccountSuccess', 'myAccountError', 'myAccountRequest'],
    service: accountOperations.getMyAccount,
    passes: 'ok+innerData',
  },
  /** About somebody else on the plan, so only the page that asked gets it. */
  getDependentAccount: {
    request: 'actionDependentAccountRequest',
    success: 'actionDependentAccountSuccess',
    failure: 'actionDependentAccountFailure',
    keys: ['dependentAccountFetching', null, 'dependentAccountError', 'dependentAccountRequest'],
    service: accountOperations.getDependentAccount,
  },
  getEmail: {
    request: 'getEmailRequest',
    success: 'getEmailSuccess',
    failure: 'getEmailFailure',
    keys: ['getEmailFetching', 'getEmailSuccess', 'getEmailError', 'getEmailRequest'],
    service: contactOperations.getEmailRequest,
    passes: 'ok+innerData',
  },
  getPhone: {
    request: 'getPhoneRequest',
    success: 'getPhoneSuccess',
    failure: 'getPhoneFailure',
    keys: ['getPhoneFetching', 'getPhoneSuccess', 'getPhoneError', 'getPhoneRequest'],
    service: contactOperations.getPhoneInfo,
    passes: 'ok+innerData',
  },
  getAddressUpdate: {
    request: 'changeUpdateAddressRequest',
    success: 'changeUpdateAddressSuccess',
    failure: 'changeUpdateAddressFailure',
    keys: ['updateAddressFetching', 'updateAddressSuccess', 'updateAddressError'],
    types: {} as { payload: AddressUpdate & AccountRequest },
    service: contactOperations.getAddressUpdate,
    writes: 'sets',
    passes: 'ok+confirmed',
    after: readAgain,
  },
  getValidateAddress: {
    request: 'actionValidateAddressRequest',
    success: 'actionValidateAddressSuccess',
    failure: 'actionValidateAddressFailure',
    keys: [
      'validateAddressFetching',
      'validateAddressSuccess',
      'validateAddressError',
      'validateAddressRequest',
    ],
    types: {} as { payload: AddressCheck },
    service: contactOperations.getValidateAddress,
    writes: 'sets',
    after: keepContact,
  },
  addEmergencyContact: {
    request: 'addEmergencyContactRequest',
    success: 'addEmergencyContactSuccess',
    failure: 'addEmergencyContactFailure',
    keys: ['addEmergencyContactFetching', 'addEmergencyContactSuccess', 'addEmergencyContactError'],
    types: {} as { payload: EmergencyContact & AccountRequest },
    service: contactOperations.addEmergencyContact,
    writes: 'adds',
    after: tellAndReadAgain,
  },
  getEmergencyContactUpdate: {
    request: 'changeUpdateEmergencyContactRequest',
    success: 'changeUpdateEmergencyContactSuccess',
    failure: 'changeUpdateEmergencyContactFailure',
    keys: ['updateEmergencyContactFetching', 'updateEmergencyContactSuccess', 'updateEmergencyContactError'],
    types: {} as { payload: KnownEmergencyContact & AccountRequest },
    service: contactOperations.getEmergencyContactUpdate,
    writes: 'sets',
    after: tellAndReadAgain,
  },
  getEmergencyContactDelete: {
    request: 'changeDeleteEmergencyContactRequest',
    success: 'changeDeleteEmergencyContactSuccess',
    failure: 'changeDeleteEmergencyContactFailure',
    keys: ['deleteEmergencyContactFetching', 'deleteEmergencyContactSuccess', 'deleteEmergencyContactError'],
    service: contactOperations.getEmergencyContactDelete,
    writes: 'sets',
    after: tellAndReadAgain,
  },
} as const satisfies Record<string, Call>;
