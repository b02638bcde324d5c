import { myAccount } from '@/member/account';
import { useAnswer } from '@/module/useAnswer';
import { NavigationService } from '@/navigation/NavigationService';

/** Statements come by email once the address has been entered and confirmed, which happens on another page. */
export function useGoPaperless() {
  const account = useAnswer(myAccount, myAccount.calls.getMyAccount, {}).answer;
  const optIns = useAnswer(myAccount, myAccount.calls.getOptIn, {}).answer;
  return {
    isPaperless: Boolean(optIns?.data?.some(({ type, optIn }) => type?.toLowerCase() === 'eob' && optIn)),
    choose: () =>
      NavigationService.navigate('emailAndMobileVerification', {
        data: account?.data?.contacts?.find(({ type }) => type === 'email'),
      }),
  };
}
