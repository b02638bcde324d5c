/*
 * Runs the shared write tests on Prebill with a single case, the renewal sent from the prebill
 * page.
 */
import { act, screen } from '@testing-library/react-native';
import { holdClock } from '@/app/clockForTest';
import { testWrites } from '@/app/writesForTest';
import { NavigationService } from '@/navigation/NavigationService';
import { Prebill } from './state';

// Next year's plan is offered in the autumn.
beforeEach(() => holdClock('11-20'));

testWrites(Prebill, {
  messageCenter: {
    member: 'emil',
    // The price must be on screen before the text that contains it is handed back.
    begin: async () => {
      await act(() => NavigationService.navigate('prebill'));
      await screen.findByText('$171.50');
      return 'Keep it for $171.50 a month';
    },
    says: 'Thank you for staying with us',
  },
});
