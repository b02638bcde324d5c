import { eachGiven, eachSent, onlyWith } from '../fields';
import { given, newId, type Operation, sent } from '../operation';
import type { SecurityQuestions } from './identification';
import { deviceOn, get, post, put, tail } from './rows';
import type { Judged, JudgedInside } from './statuses';

interface UserIdRequest {
  role: 'member' | 'delegate';
  token?: string | null;
  context: 'register';
  userId: string;
  password: string;
}

/** Questions under "Q1" to "Q3", with their answers under "A1" to "A3". */
export type QuestionsAndAnswers = Readonly<Record<string, string>>;

export interface NewAccount {
  role: 'member' | 'delegate';
  userId: string;
  password: string;
  questionsAndAnswers: QuestionsAndAnswers;
  /** Whether benefit letters may be sent electronically. Null if the person wasn't asked. */
  updateEOB: boolean | null;
  securityToken?: string | null;
  /** Unique to this account, so that the same request can be sent again if no response arrives. */
  transactionId: string;
  email?: string;
}

interface SecurityAnswers {
  appId: string;
  token?: string | null;
  /** Under "A1" to "A3". */
  answers: QuestionsAndAnswers;
}

interface NewPassword {
  appId: string;
  token?: string | null;
  password: string;
}

interface KnownQuestions extends Judged {
  questions?: SecurityQuestions;
}

export const registrationOperations = {
  getUserID: post<UserIdRequest, Judged>('identifications/{role}/validateCredentials', {
    transactionId: newId,
    ...eachSent<UserIdRequest>('userId', 'token', 'password'),
    context: 'register',
    ...tail,
    device: deviceOn('mobile'),
  }),
  postSecurityHints: post<NewAccount, Judged>('registrations/{role}', {
    ...eachGiven<NewAccount>(null, 'password', 'updateEOB', 'questionsAndAnswers'),
    token: given<NewAccount>('securityToken', null),
    ...eachGiven<NewAccount>(null, 'userId', 'transactionId'),
    ...tail,
    context: 'register',
    ...onlyWith<NewAccount>(['email'], { email: sent<NewAccount>('email') }),
  }),
  /** For somebody who is signed in, like the next operation. */
  updateSecurityQuestions: post<{ questionsAndAnswers: QuestionsAndAnswers }, Judged>(
    'secure/questionsandanswers?{tx}',
    'request',
  ),
  getSecurityQuestions: get<void, KnownQuestions>('secure/questions?{tx}'),
  putSecurityAnswers: put<SecurityAnswers, JudgedInside>('verifications/verify/hints?', {
    ...eachSent<SecurityAnswers>('appId', 'token'),
    transactionId: newId,
    answers: given<SecurityAnswers>('answers', null),
    ...tail,
  }),
  putResetPassword: put<NewPassword, Judged>('resets/passwords?', {
    ...eachGiven<NewPassword>(null, 'token', 'password'),
    languagePreference: tail.languagePreference,
    companyId: '1',
    version: 'V2',
    context: 'password',
    transactionId: newId,
    sourceSystem: 'mobile',
  }),
} satisfies Record<string, Operation>;
