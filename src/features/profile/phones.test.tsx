/*
 * Follows phone numbers from the contact page to the sandbox: a mobile number that needs a code, a
 * home number that doesn't, and a number already on file. The tests compare the page's messages
 * with the stored contacts and the codes sent, because a message alone could claim something that
 * never happened. `person` reads the sandbox afresh, so one object serves for a whole test.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { fill, pressText, shown } from '@/app/signedInForTest';
import { getPhone } from '@/member/account/contacts';
import { behaveWell, orderMisbehaviour } from '../../../sandbox/misbehaviour';
import { openContacts, person, pressLabel } from './contactForTest';

beforeEach(behaveWell);

test('a new mobile number takes the place of the old one with its code, which stays nowhere', async () => {
  const { store } = await openContacts('ada');
  const ada = person('ada');
  await pressLabel('Change: Mobile');
  // Six digits are too few, and the form must stop them before a code is sent.
  await fill('New mobile number', '202 555');
  await pressText('Send a code to it');
  await shown(/all 10 digits/);
  expect(ada.codes()).toEqual([]);

  // The account is loaded again in the meantime. Even if that fails, the field for the code must stay.
  orderMisbehaviour({ operation: 'getMyAccount', status: 500, once: true });
  // The country code and the punctuation are dropped, so the code goes to '2025550199'.
  await fill('New mobile number', '+1 (202) 555-0199');
  await pressText('Send a code to it');
  await shown(/code to \(202\) 555-0199/);
  expect(ada.codes()).toMatchObject([{ way: 'text', to: '2025550199' }]);
  // A wrong code must leave the old number in place.
  await fill('6-digit code', '987651');
  await shown(/newest text message/);
  await shown('No text message from us');
  expect(ada.contact('mobile')?.value).toBe('2025550101');

  await fill('6-digit code', '123456');
  await shown('(202) 555-0199 is confirmed. Thank you.');
  expect(screen.queryByText('Still stuck?')).toBeNull();
  expect(ada.contact('mobile')).toMatchObject({ value: '2025550199', verified: true });
  // There is still only one code: a wrong try doesn't send another.
  expect(ada.codes()).toHaveLength(1);
  // Neither the wrong code nor the right one may be left anywhere in the store.
  expect(JSON.stringify(store.getState())).not.toMatch(/987651|123456/);
});

test('a number at home is kept without a code; refused, lost or empty, its answer claims nothing', async () => {
  const { store } = await openContacts('ada');
  const ada = person('ada');
  await pressLabel('Add: Home phone');
  await fill('New home number', '2025550111');
  orderMisbehaviour({ operation: 'getVerifyMobileNumber', status: 400, once: true });
  await pressText('Save number');
  await shown(/Nothing was changed/);
  expect(ada.contact('home')).toBeUndefined();

  // The answer is lost this time, so the page can't tell whether the number was saved. It offers
  // another try, and once that succeeds, the notice about the missing answer must go.
  orderMisbehaviour({ operation: 'getVerifyMobileNumber', status: 504, done: true, once: true });
  await pressText('Save number');
  await pressText('Try again');
  await shown('(202) 555-0111 is saved.');
  expect(screen.queryByText(/We got no answer/)).toBeNull();
  expect(ada.contact('home')?.value).toBe('2025550111');
  // Other pages must offer it too.
  await waitFor(() =>
    expect(getPhone(store.getState())).toContainEqual({ telephoneTypeCode: 'HOM', fullNumber: '2025550111' }),
  );

  await pressLabel('Change: Home phone');
  await fill('New home number', '2025550112');
  // An empty answer counts as none: the page must not say that the number is saved.
  orderMisbehaviour({ operation: 'getVerifyMobileNumber', spoilt: 'empty', once: true });
  await pressText('Save number');
  await shown(/We got no answer/);
  // None of the attempts above may have sent a code, because a home number doesn't need one.
  expect(ada.codes()).toEqual([]);
});

test('the number on file is confirmed by one code, and a caregiver who may only look changes nothing', async () => {
  await openContacts('carl');
  await shown('(202) 555-0183');
  await pressText('Send me a code');
  await fill('6-digit code', '123456');
  await shown('(202) 555-0103 is confirmed. Thank you.');
  expect(person('carl').codes()).toHaveLength(1);

  await openContacts('fay');
  // The note is awaited first, so that 'Change' isn't missing only because the page is still
  // loading.
  await shown('You can look at these details, but not change them.');
  expect(screen.queryByText('Change')).toBeNull();
});
