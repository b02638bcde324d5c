import { useSelector } from 'react-redux';
import type { IdentificationAnswer } from '@/services/registration/identification';
import { brand } from '@/themes/brand';
import { resetPassword } from '../state';

/** What the plan knows about the person who needs a new password. */
export interface Identified {
  data?: IdentificationAnswer;
}

/** The fields that all requests have in common. */
export function useBasics() {
  const token = useSelector((root: object) => resetPassword.read(root).token);
  return { appId: brand.appId, token, transactionId: '12345' };
}
