import { act, screen } from '@testing-library/react-native';
import { press, pressText } from '@/app/signedInForTest';
import { testWrites } from '@/app/writesForTest';
import { NavigationService } from '@/navigation/NavigationService';
import { providerNamed } from '../../../sandbox/care/providers';
import { entryOf } from '../../../sandbox/care/records';
import { booking } from './state';

testWrites(booking, {
  book: {
    member: 'ada',
    begin: async () => {
      const provider = providerNamed('Dr. Ruth Okafor');
      const address = entryOf({ provider, office: provider.offices[0] }, 'en');
      await act(() => NavigationService.navigate('appointmentScheduling', { address }));
      await press(await screen.findByRole('combobox', { name: /Kind of visit/ }));
      await pressText('Follow-up');
      await pressText('Continue');
      await pressText(/^Continue with/);
      await pressText('Continue');
      return String((await screen.findByText(/^Book .+ at/)).props.children);
    },
    says: 'Your visit is booked',
    denies: 'The office didn’t take this booking',
  },
  rate: 'only tells how the member found booking',
});
