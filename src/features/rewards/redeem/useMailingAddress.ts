import { myAccount } from '@/member/account';
import { mailingAddresses } from '@/member/addressLines';
import { partState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';

/** The address to which a gift card is sent. */
export function useMailingAddress() {
  const { state, answer, retry } = useAnswer(
    myAccount,
    myAccount.calls.getMyAccount,
    {},
    { takesHeld: true },
  );
  const addresses = answer?.data?.addresses;
  return { state: partState(state, answer?.data), retry, address: mailingAddresses(addresses)[0] };
}
