import { act, screen } from '@testing-library/react-native';
import { press } from '@/app/signedInForTest';
import { testWrites } from '@/app/writesForTest';
import { careManagement } from '@/member/careManagement';
import { NavigationService } from '@/navigation/NavigationService';

testWrites(careManagement, {
  scheduleCall: {
    member: 'carl',
    begin: async () => {
      await act(() => NavigationService.navigate('careManagement', { screen: 'scheduler' }));
      await screen.findAllByRole('radio', { name: /[AP]M$/ });
      await press(screen.getAllByRole('radio', { name: /^\d+:\d+ [AP]M$/, disabled: false })[0]);
      await press(await screen.findByText('Next'));
      await screen.findByText(/^We’ll call \(/);
      return 'Schedule a call';
    },
    says: 'Your call is scheduled',
    denies: /Somebody else has just taken|The call wasn’t scheduled/,
  },
});
