import { screen } from '@testing-library/react-native';
import { press } from '@/app/signedInForTest';
import { navigationRef } from '@/navigation/NavigationService';
import { openRewards, pressText, shown } from '../rewardsForTest';

test('the oldest list tells what each month brought, and another can be chosen where there was nothing', async () => {
  await openRewards('carl', 'rewardsList');
  await shown('Your rewards by month');
  await shown('$25.00');
  const thisYear = screen.getAllByRole('tab');
  const lastYear = thisYear[1];
  if (!lastYear) return expect(new Date().getMonth()).toBe(0);
  await press(lastYear);
  await shown('Nothing earned by then');
  await press(screen.getAllByRole('tab')[0] as never);
  await shown('$25.00');
});

test('care programs lead to the nurse’s calendar', async () => {
  await openRewards('carl', 'carePrograms');
  await shown('Help for living with a condition');
  await pressText('Choose a time');
  expect(navigationRef.getCurrentRoute()?.name).toBe('careManagement');
});
