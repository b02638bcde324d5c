import { useSelector } from 'react-redux';
import { useTexts } from '@/member/texts';
import type { IdentificationAnswer } from '@/services/registration/identification';
import { brand } from '@/themes/brand';
import { useHelp } from '../shared/useHelp';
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

/** The header of each page. */
export function useHeader() {
  const { accountRecovery: header } = useTexts('login');
  return { header, action: useHelp() };
}
