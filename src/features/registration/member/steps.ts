import type { ComponentProps } from 'react';
import { useSelector } from 'react-redux';
import type { StepPage } from '@/components/form/StepPage';
import type { PersonalInformationRequest } from '@/services/registration/codes';
import { brand } from '@/themes/brand';
import { registration } from '../state';

/** What the pages of all steps have in common. */
export type Frame = Pick<
  ComponentProps<typeof StepPage>,
  'header' | 'action' | 'step' | 'count' | 'progress' | 'onBack'
>;

/** Who the account is for. */
export type Role = 'member' | 'delegate';

export interface Credentials {
  userId: string;
  password: string;
}

/** A new account. */
export interface Created {
  userId: string;
  /** The number of steps that led to it. */
  count: number;
}

/** The member who has invited the caregiver, in the caregiver's words. */
export type Inviting = Pick<
  PersonalInformationRequest,
  'memberId' | 'memberFname' | 'memberLname' | 'memberEmail'
>;

/**
 * Requests the code that confirms an address: the member's own, or that of an invited caregiver. Without an address,
 * the code is sent to the one on file.
 */
export const codeRequest = (
  basics: Pick<PersonalInformationRequest, 'appId' | 'token' | 'transactionId'>,
  email: string,
  inviting?: Inviting,
): PersonalInformationRequest =>
  inviting
    ? {
        ...basics,
        ...inviting,
        emailId: email,
        updateEmail: inviting.memberEmail !== email,
        context: 'delegateCode',
        step3EmailPage: true,
      }
    : { ...basics, email, updateEmail: email !== '', context: 'register' };

/** The fields that all requests have in common. */
export function useBasics() {
  const token = useSelector((root: object) => registration.read(root).token);
  return { appId: brand.appId, token, transactionId: '12345' };
}
