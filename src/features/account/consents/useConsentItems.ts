import { useSelector } from 'react-redux';
import { myAccount } from '@/member/account';
import { getCommunicationPref } from '@/member/account/preferences';
import { useAccountRules } from '@/member/account/useAccountRules';
import { listState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';

/** The member's consents, once everything about them has loaded, including the member's rights and contact data. */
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
    // If every request was answered, something is missing in the preferences, so these are requested again.
    retry: () => Promise.all((unanswered.length ? unanswered : [preferences]).map(({ retry }) => retry())),
  };
}
