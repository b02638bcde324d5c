import { storeForTest } from '@/app/storeForTest';
import { myAccount } from '@/member/account';
import type { AccountRules } from '@/services/member/account';
import { accountRequests } from './accountRequests';

const ALWAYS = ['ACTION_MY_ACCOUNT_REQUEST', 'ACTION_MY_ACCOUNT_MEMBER_DETAIL_REQUEST'];

test.each<[AccountRules | undefined, string[]]>([
  [undefined, []],
  [{ languagePreference: '' }, []],
  [{ pcp: 'view' }, ['GET_LANGUAGE_PREF_REQUEST']],
  [
    { languagePreference: '', contacts: { email: 'view', mobile: '' }, thirdPartyApps: 'edit' },
    ['GET_EMAIL_REQUEST', 'GET_THIRD_PARTY_APPS_REQUEST'],
  ],
  [
    { languagePreference: '', reld: { race: '' }, communicationPreferences: { EOB: 'view' } },
    ['GET_PREFERENCES_REQUEST'],
  ],
])('with the rights %j only what may be seen is asked for', async (rules, expected) => {
  const { ask, store } = storeForTest(() => ({
    ok: true,
    status: 200,
    data: { data: { rules, title: '' } },
  }));
  if (rules) await ask(myAccount.actions.getAccountConfigRequest());
  expect(accountRequests(store.getState()).map(({ type }) => type)).toEqual([...ALWAYS, ...expected]);
});
