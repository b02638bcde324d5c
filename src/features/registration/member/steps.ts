import type { ComponentProps } from 'react';
import { useSelector } from 'react-redux';
import type { StepPage } from '@/components/form/StepPage';
import { brand } from '@/themes/brand';
import { registration } from '../state';

export type StepKey = 'aboutYou' | 'email' | 'letter' | 'code' | 'credentials' | 'questions';

/** What all steps have in common on the page. */
export type Frame = Pick<
  ComponentProps<typeof StepPage>,
  'header' | 'action' | 'step' | 'count' | 'progress' | 'onBack'
>;

export interface Credentials {
  userId: string;
  password: string;
}

/** What each request says besides its own. */
export function useBasics() {
  const token = useSelector((root: object) => registration.read(root).token);
  return { appId: brand.appId, token, transactionId: '12345' };
}
