import { useTexts } from '@/member/texts';
import { useHelp } from './useHelp';

/** The header of all recovery pages, for `StepPage`. */
export function useRecoveryHeader() {
  const { accountRecovery: header } = useTexts('login');
  return { header, action: useHelp() };
}
