import { useSelector } from 'react-redux';
import { myAccount } from '@/member/account';
import { getCommunicationPref } from '@/member/account/preferences';
import { useAccountRules } from '@/member/account/useAccountRules';
import { listState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';

/** What the member has agreed to, once all that tells it is there: also what they may change, and how they are reached. */
export function useConsentItems(rules?: { takesHeld: boolean }) {
  const { calls } = myAccount;
  const preferences = useAnswer(myAccount, calls.getPreferencesInfo, {}, rules);
  const answers = [
    useAccountRules(),
    preferences,
    useAnswer(myAccount, calls.getOptIn, {}, rules),
    useAnswer(myAccount, calls.getEmail, {}, rules),
    useAnswer(myAccount, calls.getPhone, {}, rules),
  ];
  const items = useSelector(getCommunicationPref);
  const unanswered = answers.filter(({ state }) => state !== 'shown');
  const state =
    unanswered.find(answer => answer.state !== 'loading')?.state ?? unanswered[0]?.state ?? 'shown';
  return {
    state: listState(
      state,
      items,
      items?.filter(({ type }) => type),
    ),
    items,
    // Where all have answered, the choices came without what they are about.
    retry: () => Promise.all((unanswered.length ? unanswered : [preferences]).map(({ retry }) => retry())),
  };
}
