import { act, screen } from '@testing-library/react-native';
import { testWrites } from '@/app/writesForTest';
import { NavigationService } from '@/navigation/NavigationService';
import { rewardsDigital } from './state';

testWrites(rewardsDigital, {
  rewardsRedemption: {
    member: 'ada',
    begin: async () => {
      await act(() => NavigationService.navigate('rewardsCenter', { screen: '/rewardsRedemption' }));
      await screen.findByText('Put $25.00 on the card');
      return 'Put $25.00 on the card';
    },
    says: 'Your rewards are going on your card',
    denies: /wasn’t|weren’t/,
    isFinal: true,
  },
  putRewardsActivation: 'is looked up afterwards: rewards.test.tsx',
  updateCelebrations: 'only notes that the member has seen a greeting',
  deleteRewardsTask: 'takes an entry off the member’s own list, which is read again',
});
