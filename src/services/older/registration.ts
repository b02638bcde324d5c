import { type Operation, operationsOf } from '../operation';

const { post } = operationsOf('older');

interface OlderRegistration {
  contractNumber: string;
  firstName: string;
  lastName: string;
  dateOfBirth: string;
  zipCode: string;
  token?: string;
  createUserId?: string;
  password?: string;
  email?: string;
  confirmEmail?: string;
  commElect?: string;
  enterCode?: string;
}

const contractOf = ({ contractNumber }: OlderRegistration) => ({
  applicationId: '1001',
  transactionId: contractNumber,
  contractnumber: contractNumber,
});

const personOf = ({ firstName, lastName, dateOfBirth, zipCode }: OlderRegistration) => ({
  firstName,
  lastName,
  dob: dateOfBirth,
  zip: zipCode,
});

export const olderRegistrationOperations = {
  postIdentification: post<OlderRegistration, unknown>('/identifications', {
    User: request => ({
      applicationId: '1001',
      contractnumber: request.contractNumber,
      transactionId: request.contractNumber,
      ...personOf(request),
      languagePreference: 'en',
      companyId: '1',
    }),
  }),
  postPersonalInformation: post<OlderRegistration, unknown>('/codes', {
    SendRegistrationCode: request => ({
      ...contractOf(request),
      ...personOf(request),
      token: request.token,
      userid: request.createUserId,
      password: request.password,
      email: request.confirmEmail,
      emailupdated: 'true',
      eobOptin: request.commElect,
    }),
  }),
  postRegistrationCode: post<OlderRegistration, unknown>('/codes/verifications', {
    VerifyRegcode: request => ({
      ...contractOf(request),
      ...personOf(request),
      token: request.token,
      code: request.enterCode,
    }),
  }),
  /** `token` is from the response to the check of the code. */
  postRegisterUser: post<OlderRegistration, unknown>('/registrations', {
    RegisterUser: request => ({
      ...contractOf(request),
      dob: request.dateOfBirth,
      email: request.email,
      emailupdated: 'true',
      eobOptin: request.commElect,
      firstName: request.firstName,
      lastName: request.lastName,
      userid: request.createUserId,
      password: request.password,
      zip: request.zipCode,
      token: request.token,
    }),
  }),
} satisfies Record<string, Operation>;
