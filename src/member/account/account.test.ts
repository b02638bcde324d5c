import { storeForTest } from '@/app/storeForTest';
import type { ServiceResponse } from '@/services/response';
import { myAccount } from '../account';
import { writeContact } from './contacts';

const { actions } = myAccount;
const done: ServiceResponse = { ok: true, status: 200, data: { responseCode: '0' } };
const emailChoice = { optInInd: true, type: 'EOB', email: 'ada@example.com' };
const phoneChoice = { optInInd: true, type: 'SMS', phoneNumber: '2025550101' };

test.each([
  [
    'a choice for a new address sends it a code',
    actions.changeUpdateOptInRequest({ ...emailChoice, comingFrom: 'UpateEmailVerification' }),
    ['optIn', 'preferences', 'verification/email', 'member'],
  ],
  [
    'a number that is marked twice gets one code',
    actions.changeUpdateOptInRequest({
      ...phoneChoice,
      comingFrom: 'MobileVerification',
      verifyPhone: 'PhoneUpdate',
    }),
    ['optIn', 'preferences', 'verification/mobile', 'member'],
  ],
  ['a plain choice sends none', actions.changeUpdateOptInRequest(emailChoice), ['optIn', 'preferences']],
  [
    'a contact is kept once the address is checked',
    actions.actionValidateAddressRequest({
      emergencyContactAdd: true,
      emergencyContactAddRequest: { firstName: 'Ben' },
    }),
    ['emergencyContacts', 'member'],
  ],
  [
    'preferences are read again with what outweighs them',
    actions.updatePreferencesRequest([]),
    ['preferences', 'optIn'],
  ],
])('%s', async (_name, request, followedBy) => {
  const { ask, sent } = storeForTest(() => done);
  await ask(request);
  await new Promise(resolve => setTimeout(resolve));
  const after = sent.slice(1).map(({ path }) => path.replace('/accountmanagement/', ''));
  expect(after).toEqual(followedBy);
});

test('neither a code nor who checks it stays in the store', async () => {
  const { ask, store } = storeForTest(() => done);
  const code = { emailAddress: 'ada@example.com', codeToVerify: '123456' };
  await ask(actions.actionVerifyEmailAddressCodeRequest(code));
  expect(JSON.stringify(store.getState())).not.toContain('123456');
});

test('a web page in place of the rules is a failure, and rules of employers stand among the others', async () => {
  const answer: ServiceResponse = { ok: true, status: 200, data: '<!DOCTYPE html>' };
  const { ask, store } = storeForTest(() => answer);
  await ask(actions.getAccountConfigRequest());
  expect(myAccount.read(store.getState()).accountConfigError).toBeTruthy();
  const ruleSet = { communicationSettings: { salesMarketing: true } };
  answer.data = { data: { rules: { pcp: 'view' }, ruleSet } };
  await ask(actions.getAccountConfigRequest());
  expect(myAccount.read(store.getState()).accountConfigSuccess?.data.rules).toEqual({ pcp: 'view', ruleSet });
});

test('a form may be left once each of its fields says something', async () => {
  const { ask, store } = storeForTest(() => done);
  const told = () => myAccount.read(store.getState());
  await ask(actions.actionNavigateToBackRequest({ firstName: 'Ben', lastName: '', phone: null, age: 0 }));
  expect(told()).toMatchObject({ dataSuccess: null, dataError: { response: ['lastName', 'phone'] } });
  await ask(actions.actionNavigateToBackRequest({ firstName: 'Ben', age: 0 }));
  expect(told()).toMatchObject({ dataSuccess: true, dataError: null });
});

test.each([
  ['mobile', '+1 202.555.0133', '(202) 555-0133'],
  ['mobile', '(202) 555-0133 ext. 5', '(202) 555-0133 ext. 5'],
  ['email', '2025550133@example.com', '2025550133@example.com'],
])('what reaches a member by %s is written as people write it: %s', (type, value, written) =>
  expect(writeContact({ type, value })).toBe(written),
);
