import { type Credentials, type Operation, operationsOf, sent } from '../operation';

const { get, post, put } = operationsOf('older');

interface RecoveryRequest {
  /** The app's own credentials for the back end, since the member can't sign in. */
  service?: Credentials;
  userName?: string;
  birthDate?: string;
  dateOfBirth?: string;
  contractNumber?: string;
  email?: string;
  ip: string;
  /** From the response to the previous step. */
  token?: string;
  hintsVerifytoken?: string;
  enterCode?: string;
  question1?: string;
  question2?: string;
  securityAnswer1?: string;
  securityAnswer2?: string;
  enterPassword?: string;
  reEnterPassword?: string;
}

/** The plan provides these credentials while the app runs: if they were part of the app, anyone could read them. */
const signed = { credentials: ({ service }: RecoveryRequest) => service };

const field = sent<RecoveryRequest>;

const answers = {
  answer1: field('securityAnswer1'),
  answer2: field('securityAnswer2'),
  applicationId: 'mob',
  birthDate: field('birthDate'),
  question1: field('question1'),
  question2: field('question2'),
};

const passwordCode = {
  applicationId: 'MOB',
  birthDate: field('birthDate'),
};

export const forgotPasswordOperations = {
  postForgotPasswordIdentification: get<RecoveryRequest, unknown>(
    '/members/passwords/identifications',
    {
      userId: field('userName'),
      birthDate: field('birthDate'),
      context: 'forgotpassword',
      role: 'member',
      applicationId: 'MOB',
      clientIp: field('ip'),
    },
    signed,
  ),
  postForgotPasswordCodes: post<RecoveryRequest, unknown>(
    '/members/passwords/codes?context=forgotpassword&role=member&applicationId=MOB&clientIp={ip}&token={token}',
    { ...passwordCode, email: field('email'), userId: field('userName') },
    signed,
  ),
  postForgotPasswordHints: get<RecoveryRequest, unknown>(
    '/members/passwords/hints',
    {
      userId: field('userName'),
      birthDate: field('birthDate'),
      applicationId: 'mob',
      token: field('token'),
      context: 'forgotpassword',
      role: 'member',
      clientIp: field('ip'),
    },
    signed,
  ),
  postForgotPasswordAnswersVerfication: put<RecoveryRequest, unknown>(
    '/members/passwords/hints/verfications?role=member&context=forgotpassword&clientIp={ip}&token={hintsVerifytoken}',
    { ...answers, userId: field('userName') },
    signed,
  ),
  postForgotPasswordVerficationCode: put<RecoveryRequest, unknown>(
    '/members/passwords/codes/verfications?context=forgotpassword&role=member&clientIp={ip}&token={token}',
    {
      ...passwordCode,
      codeToVerify: field('enterCode'),
      email: field('email'),
      userId: field('userName'),
    },
    signed,
  ),
  postForgotPasswordReset: put<RecoveryRequest, unknown>(
    '/members/passwords/resets?role=member&context=forgotpassword&clientIp={ip}&token={token}',
    {
      applicationId: 'mob',
      birthDate: field('birthDate'),
      confirmPassword: field('enterPassword'),
      password: field('reEnterPassword'),
      userId: field('userName'),
    },
    signed,
  ),
} satisfies Record<string, Operation>;

const noPerson = { firstName: '', lastName: '' };

export const forgotUserIdOperations = {
  postForgotUserIdIdentification: get<RecoveryRequest, unknown>(
    '/members/passwords/userids/identifications',
    {
      MemberNumber: field('contractNumber'),
      BirthDate: field('dateOfBirth'),
      ApplicationId: 'MOB',
      clientIp: field('ip'),
      role: 'member',
    },
    signed,
  ),
  postForgotUserIdCodes: post<RecoveryRequest, unknown>(
    '/members/passwords/userids/codes?context=forgotuserid&role=member&clientIp={ip}&token={token}',
    {
      applicationId: 'MOB',
      birthDate: field('birthDate'),
      email: field('email'),
      ...noPerson,
      memberNumber: field('contractNumber'),
      zipcode: '',
    },
    signed,
  ),
  postForgotUserIdCodesVerification: put<RecoveryRequest, unknown>(
    '/members/passwords/userids/codes/verfications?context=forgotuserid&role=member&clientIp={ip}&token={token}',
    {
      applicationId: 'mob',
      birthDate: field('birthDate'),
      codeToVerify: field('enterCode'),
      email: field('email'),
      ...noPerson,
      memberNumber: field('contractNumber'),
      zipcode: '',
    },
    signed,
  ),
  postForgotUserIdHints: get<RecoveryRequest, unknown>(
    '/members/passwords/userids/hints',
    {
      memberNumber: field('contractNumber'),
      birthDate: field('birthDate'),
      applicationId: 'mob',
      token: field('token'),
      context: 'forgotuserid',
      role: 'member',
      ...noPerson,
      clientIp: field('ip'),
      zipcode: '',
    },
    signed,
  ),
  postForgotUserIdHintsVerfication: put<RecoveryRequest, unknown>(
    '/members/passwords/userids/hints/verfications?role=member&context=forgotuserid&clientIp={ip}&token={hintsVerifytoken}',
    {
      ...answers,
      firstName: ' ',
      lastName: ' ',
      memberNumber: field('contractNumber'),
      zipcode: ' ',
    },
    signed,
  ),
} satisfies Record<string, Operation>;
