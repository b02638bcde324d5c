/** @jest-environment node */
import { type DemoMember, members } from '../members/members';
import { forgetAll } from '../memory';
import { accountOf, keepContact } from './books';

test('whoever gets a number that a member had is neither texted nor called about them', () => {
  forgetAll();
  const carl = members.find(({ userId }) => userId === 'carl') as DemoMember;
  const agreed = () =>
    accountOf(carl).preferences.flatMap(({ channels = [] }) =>
      channels.filter(({ optIn }) => optIn).map(({ type }) => type),
    );
  expect(agreed()).toEqual(['myPlanEmail', 'MOBILE', 'HOME']);
  keepContact(carl, { type: 'mobile', value: '2025550199', verified: true });
  expect(agreed()).toEqual(['myPlanEmail', 'HOME']);
});
