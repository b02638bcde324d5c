import { act, screen } from '@testing-library/react-native';
import { press } from '@/app/signedInForTest';
import { testWrites } from '@/app/writesForTest';
import { NavigationService } from '@/navigation/NavigationService';
import { documents } from './state';

testWrites(documents, {
  requestEoc: {
    member: 'ada',
    begin: async () => {
      await act(() => NavigationService.navigate('evidenceOfCoverage'));
      await press((await screen.findAllByRole('checkbox'))[0]);
      return 'Send me these';
    },
    says: 'Your order is on its way',
    denies: 'Your order didn’t go through',
  },
  getTaxStatementsList: 'goes the way of requestEoc, by the same button',
});
