/*
 * Describes to the shared write tests how a notification is deleted and what the screen says
 * afterwards. Registering the phone has only a sentence in place of such steps.
 */
import { act, screen } from '@testing-library/react-native';
import { press } from '@/app/signedInForTest';
import { testWrites } from '@/app/writesForTest';
import { NavigationService } from '@/navigation/NavigationService';
import { notifications } from './state';

testWrites(notifications, {
  postArchive: {
    operation: 'getArchiveMessages',
    member: 'ada',
    // The list must have loaded before its delete button can be pressed, hence the waiting find.
    begin: async () => {
      await act(() => NavigationService.navigate('pushNotifications'));
      await press(await screen.findByLabelText('Delete: A claim was decided'));
      return 'Delete: A new member ID card is here';
    },
    says: 'Nothing new',
    denies: 'That didn’t work',
  },
  postFCMToken: 'registers the phone, and again at the next start where that failed',
});
