import { screen } from '@testing-library/react-native';
import { press } from '@/app/signedInForTest';
import { navigationRef } from '@/navigation/NavigationService';
import { openRewards, pressText, shown } from '../rewardsForTest';

test('the oldest list tells what each month brought, and leads back from one without rewards', async () => {
  await openRewards('carl', 'rewardsList');
  await shown('Your rewards by month');
  await shown('$25.00');
  const thisYear = screen.getAllByRole('tab');
  const lastYear = thisYear[1];
  if (!lastYear) return expect(new Date().getMonth()).toBe(0);
  await press(lastYear);
  await pressText('See the latest month');
  await shown('$25.00');
});

test('care programs lead to the nurse’s calendar', async () => {
  await openRewards('carl', 'carePrograms');
  await shown('Help for living with a condition');
  await pressText('Choose a time');
  expect(navigationRef.getCurrentRoute()?.name).toBe('careManagement');
});
