/** @jest-environment node */
import { aboutMemberOperations } from '../../src/services/member/aboutMember';
import { contactOperations } from '../../src/services/member/contactData';
import { answered, memberAsks } from '../askForTest';
import { type DemoMember, members } from '../members/members';
import { forgetAll } from '../memory';
import { accountOf, keepContact, phoneOf } from './books';

beforeEach(forgetAll);

test('whoever gets a number that a member had is neither texted nor called about them', () => {
  const carl = members.find(({ userId }) => userId === 'carl') as DemoMember;
  const agreed = () =>
    accountOf(carl).preferences.flatMap(({ channels = [] }) =>
      channels.filter(({ optIn }) => optIn).map(({ type }) => type),
    );
  expect(agreed()).toEqual(['myPlanEmail', 'MOBILE', 'HOME']);
  // Many enter the same number twice.
  keepContact(carl, { type: 'home', value: phoneOf(carl), verified: true });
  expect(agreed()).toEqual(['myPlanEmail', 'MOBILE']);
  keepContact(carl, { type: 'mobile', value: '2025550199', verified: true });
  expect(agreed()).toEqual(['myPlanEmail']);
});

test.each([
  ['myPlanSms', 400],
  ['MOBILE', 400],
  ['HOME', 200],
])('a home number, which needs no code, is signed up for calls at home only: %s', async (type, status) => {
  const ada = memberAsks('ada');
  const phone = { phoneNumber: '2025550199', phoneType: 'HOM' } as const;
  await answered(ada, contactOperations.getVerifyMobileNumber, phone);
  const consent = { type, optIn: true, value: phone.phoneNumber };
  expect((await ada(aboutMemberOperations.updatePreferencesInfo, [consent])).status).toBe(status);
});
