import { act, screen } from '@testing-library/react-native';
import { testWrites } from '@/app/writesForTest';
import { NavigationService } from '@/navigation/NavigationService';
import { Prebill } from './state';

testWrites(Prebill, {
  messageCenter: {
    member: 'emil',
    begin: async () => {
      act(() => NavigationService.navigate('prebill'));
      await screen.findByText('$171.50');
      return 'Keep it for $171.50 a month';
    },
    says: 'Thank you for staying with us',
  },
});
