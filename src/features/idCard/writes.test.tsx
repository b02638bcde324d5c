import { act, screen } from '@testing-library/react-native';
import { press } from '@/app/signedInForTest';
import { testWrites } from '@/app/writesForTest';
import { NavigationService } from '@/navigation/NavigationService';
import { idCard } from './state';

testWrites(idCard, {
  getIdCardByMail: {
    member: 'ada',
    begin: async () => {
      await act(() => NavigationService.navigate('idCard'));
      await press(await screen.findByText('Send me a new card by mail'));
      await screen.findByText('Send the card');
      return 'Send the card';
    },
    says: 'Your new card is on its way',
    denies: /could not order/,
  },
  createPass: 'makes a file for the wallet, which opens or doesn’t',
});
