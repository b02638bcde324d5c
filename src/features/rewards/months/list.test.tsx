import { screen } from '@testing-library/react-native';
import { holdClock } from '@/app/clockForTest';
import { press, pressText, shown } from '@/app/signedInForTest';
import { navigationRef } from '@/navigation/NavigationService';
import { openRewards } from '../rewardsForTest';

test('the oldest list tells what each month brought, and another can be chosen where there was nothing', async () => {
  // In January, the last complete month is in the previous year, which would then be the only one to choose.
  holdClock('11-20');
  await openRewards('carl', 'rewardsList');
  await shown('Your rewards by month');
  await shown('$25.00');
  await press(screen.getAllByRole('tab')[1]);
  await shown('Nothing earned by then');
  await press(screen.getAllByRole('tab')[0]);
  await shown('$25.00');
});

test('care programs lead to the nurse’s calendar', async () => {
  await openRewards('carl', 'carePrograms');
  await shown('Help for living with a condition');
  await pressText('Choose a time');
  expect(navigationRef.getCurrentRoute()?.name).toBe('careManagement');
});
