/*
 * Reads the mailing addresses from the account's answer. The state is judged by the addresses as
 * received, before those for mail are picked out.
 */
import { myAccount } from '@/member/account';
import { mailingAddresses } from '@/member/addressLines';
import { listState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';

/** The addresses to which documents are sent. */
export function useMailingAddresses() {
  const { state, answer, retry } = useAnswer(myAccount, myAccount.calls.getMyAccount, {});
  const known = answer?.data?.addresses;
  return { state: listState(state, known), retry, addresses: mailingAddresses(known) };
}
