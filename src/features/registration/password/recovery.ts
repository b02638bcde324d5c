import { useSelector } from 'react-redux';
import type { IdentificationAnswer } from '@/services/registration/identification';
import { brand } from '@/themes/brand';
import { resetPassword } from '../state';

/** What the plan has told of whoever wants a new password. */
export interface Identified {
  data?: IdentificationAnswer;
}

/** What each request says besides its own. */
export function useBasics() {
  const token = useSelector((root: object) => resetPassword.read(root).token);
  return { appId: brand.appId, token, transactionId: '12345' };
}
