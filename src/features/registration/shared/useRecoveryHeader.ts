import { useTexts } from '@/member/texts';
import { useHelp } from './useHelp';

/** Of each page that brings somebody back in, for `StepPage`. */
export function useRecoveryHeader() {
  const { accountRecovery: header } = useTexts('login');
  return { header, action: useHelp() };
}
