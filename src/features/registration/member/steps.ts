import type { ComponentProps } from 'react';
import { useSelector } from 'react-redux';
import type { StepPage } from '@/components/form/StepPage';
import type { PersonalInformationRequest } from '@/services/registration/codes';
import { brand } from '@/themes/brand';
import { registration } from '../state';

/** What all steps have in common on the page. */
export type Frame = Pick<
  ComponentProps<typeof StepPage>,
  'header' | 'action' | 'step' | 'count' | 'progress' | 'onBack'
>;

/** Whose account it becomes. */
export type Role = 'member' | 'delegate';

export interface Credentials {
  userId: string;
  password: string;
}

/** The member who has invited a caregiver, as the caregiver knows them. */
export type Inviting = Pick<
  PersonalInformationRequest,
  'memberId' | 'memberFname' | 'memberLname' | 'memberEmail'
>;

/**
 * Asks for the code that proves an address: a member's own, or that of a caregiver whom a member has invited. Without one
 * it goes to the address that the plan has on file.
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

/** What each request says besides its own. */
export function useBasics() {
  const token = useSelector((root: object) => registration.read(root).token);
  return { appId: brand.appId, token, transactionId: '12345' };
}
