import { act, fireEvent, screen } from '@testing-library/react-native';
import { pressText } from '@/app/signedInForTest';
import { testWrites } from '@/app/writesForTest';
import { NavigationService } from '@/navigation/NavigationService';
import { claims } from './state';

testWrites(claims, {
  getSubmitAppeal: {
    member: 'emil',
    begin: async () => {
      await act(() => NavigationService.navigate('claims'));
      await pressText('Calvera Imaging Center');
      await pressText('Appeal this claim');
      await fireEvent.changeText(
        await screen.findByLabelText('Why should we look at it again?'),
        'My doctor ordered it.',
      );
      return 'Send the appeal';
    },
    says: /^We have your appeal/m,
    denies: 'Your appeal was not sent',
  },
});
