import { eachGiven } from '../fields';
import { given, type Operation } from '../operation';
import { deviceOn, post, type Spoken, tail } from './rows';
import type { JudgedInside } from './statuses';

/** How somebody who isn't signed in says who they are. */
export interface IdentificationRequest extends Spoken {
  role?: 'member' | 'delegate';
  /** The purpose: a new password, finding the user ID, or a new account. */
  context?: 'password' | 'userid' | 'register';
  appId: string;
  transactionId: string;
  firstName?: string;
  lastName?: string;
  /** MM/DD/YYYY */
  dob?: string;
  zip?: string;
  userId?: string;
  memberNumber?: string;
  lastFourSSN?: string;
  email?: string;
  phone?: string;
  gender?: string;
  address?: string;
  city?: string;
  state?: string;
  token?: string;
  /** From the letter that invites a caregiver. */
  welcomeId?: string;
  expireDate?: string;
}

/** Under "Q1", "Q2" and "Q3". The answers are under "A1" and so on. */
export type SecurityQuestions = Readonly<Record<string, string>>;

export interface IdentificationAnswer extends JudgedInside {
  /** Sent with every later step. */
  token?: string;
  emailAddress?: string;
  hasVerifiedEmail?: boolean;
  /** Codes for this person are sent by letter. */
  isPHI?: boolean;
  questions?: SecurityQuestions;
  /** The company that their plans are with: "CV", "pellar" or "MULTI". */
  contractIndicator?: string;
  userId?: string;
  emailVerified?: boolean;
  homeEmail?: string;
  defaultEOB?: string;
  collectEOB?: boolean;
  isDelegate?: boolean;
}

type Request = IdentificationRequest;

export const identificationOperations = {
  postIdentification: post<Request, IdentificationAnswer>('identifications/{role}', {
    ...eachGiven<Request>(null, 'transactionId', 'appId', 'context'),
    ...eachGiven<Request>('', 'firstName', 'lastName', 'dob', 'zip', 'userId', 'memberNumber'),
    ...eachGiven<Request>('', 'lastFourSSN', 'email', 'phone', 'gender'),
    addressLineOne: given<Request>('address', ''),
    city: given<Request>('city', ''),
    state: ({ state = '' }) => state.toUpperCase(),
    token: given<Request>('token', ''),
    ...tail,
    device: deviceOn('MOBILE'),
  }),
  sendVerifyWelcomeId: post<Request, IdentificationAnswer>('identifications/delegate', {
    appId: given<Request>('appId', null),
    context: 'register',
    expireDate: given<Request>('expireDate', ''),
    ...eachGiven<Request>(null, 'transactionId', 'welcomeId'),
    ...tail,
  }),
} satisfies Record<string, Operation>;
