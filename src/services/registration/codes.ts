import { eachGiven } from '../fields';
import type { Made, Operation } from '../operation';
import { post, put, tail } from './rows';
import type { JudgedInside } from './statuses';

/** Requests a code, or names the member who invited a caregiver. */
export interface PersonalInformationRequest {
  appId: string;
  token?: string | null;
  transactionId: string;
  /** Whether the address differs from the one that the plan has. */
  updateEmail: boolean;
  context: 'register' | 'delegateCode' | 'phiRegister';
  /** For a caregiver's e-mail step: the code is then sent to `emailId`. */
  step3EmailPage?: boolean;
  emailId?: string;
  email?: string;
  /** The member who sent the invitation. */
  memberId?: string;
  memberFname?: string;
  memberLname?: string;
  memberEmail?: string;
  /** The caregiver. */
  firstName?: string;
  lastName?: string;
  lastFourSSN?: string;
  zip?: string;
  welcomeId?: string;
}

export interface PersonalInformationAnswer extends JudgedInside {
  token?: string;
  tempRegCode?: string;
}

interface RegistrationCodeRequest {
  appId: string;
  codeToVerify: string;
  token?: string | null;
  transactionId: string;
  context: 'register' | 'delegateCode' | 'phiRegister';
  email?: string;
}

/** For a new password. The code is only ever sent to the contact data that the plan has on file. */
interface RecoveryCodeRequest {
  appId: string;
  token?: string | null;
  transactionId: string;
  /** Set if the code is sent by letter. */
  context?: 'phiForgotPassword';
  updateEmail: 'false';
}

type RecoveryCodeCheck = Omit<RecoveryCodeRequest, 'updateEmail'> & { codeToVerify: string };

type Request = PersonalInformationRequest;

const start = {
  ...eachGiven<Request>(null, 'transactionId', 'appId', 'token'),
  updateEmail: ({ updateEmail }: Request) => (typeof updateEmail === 'boolean' ? updateEmail : null),
};
const from =
  (name: keyof Request): Made<Request> =>
  request =>
    request[name] || '';

const codeForm = {
  ...start,
  email: from('emailId'),
  ...eachGiven<Request>('', 'context', 'memberId', 'memberFname', 'memberLname', 'memberEmail'),
  ...tail,
};
const personForm = {
  ...start,
  ...eachGiven<Request>('', 'email', 'context', 'memberId'),
  invitingMemberFirstName: from('memberFname'),
  invitingMemberLastName: from('memberLname'),
  invitingMemberEmailAddress: from('memberEmail'),
  ...eachGiven<Request>('', 'firstName', 'lastName', 'lastFourSSN', 'zip'),
  tenantId: '1',
  welcomeId: from('welcomeId'),
  ...tail,
};

export const codeOperations = {
  sendCaregiverCode: post<Request, PersonalInformationAnswer>('verifications/send/codes', codeForm),
  postPersonalInformation: post<Request, PersonalInformationAnswer>('verifications/send/codes', personForm),
  checkRelation: post<Request, PersonalInformationAnswer>('identifications/member/checkrelation', personForm),
  postRegistrationCode: put<RegistrationCodeRequest, JudgedInside>('verifications/verify/codes', {
    ...eachGiven<RegistrationCodeRequest>(null, 'appId', 'codeToVerify', 'token', 'transactionId'),
    ...eachGiven<RegistrationCodeRequest>('', 'email', 'context'),
    ...tail,
  }),
  getResetPasswordVerification: post<RecoveryCodeRequest, PersonalInformationAnswer>(
    'verifications/send/codes?{tx}',
    {
      ...eachGiven<RecoveryCodeRequest>(null, 'appId', 'context', 'token', 'updateEmail', 'transactionId'),
      ...tail,
    },
  ),
  getResetPasswordVerificationCode: put<RecoveryCodeCheck, JudgedInside>('verifications/verify/codes?{tx}', {
    ...eachGiven<RecoveryCodeCheck>(null, 'appId', 'codeToVerify', 'context', 'token', 'transactionId'),
    ...tail,
  }),
} satisfies Record<string, Operation>;

/** A welcome ID links a caregiver to the member who invited them. Everybody else is sent a code. */
export function personalInformationOperation({ step3EmailPage, welcomeId }: Request) {
  if (step3EmailPage) return codeOperations.sendCaregiverCode;
  return welcomeId ? codeOperations.checkRelation : codeOperations.postPersonalInformation;
}
