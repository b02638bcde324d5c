/*
 * Runs the shared checks for writing calls on the feedback slice, with the problem report as the
 * example. The other two calls give a sentence in place of steps, which says why they have none.
 */
import { act, screen } from '@testing-library/react-native';
import { press } from '@/app/signedInForTest';
import { testWrites } from '@/app/writesForTest';
import { NavigationService } from '@/navigation/NavigationService';
import { feedback } from './state';

testWrites(feedback, {
  submitGenericFeedback: {
    member: 'ada',
    operation: 'postFeedbackSmartIT',
    // A problem has to be chosen first, because the form doesn't send a report without one.
    begin: async () => {
      await act(() =>
        NavigationService.navigate('feedbackTool', { screen: 'verifyScreenshot', imageData: '' }),
      );
      await press(await screen.findByText('A page doesn’t work'));
      return 'Send report';
    },
    says: 'Thank you for telling us',
    denies: 'wasn’t sent',
  },
  submitFeedback: 'goes the way of submitGenericFeedback, with the same hook and the same words',
  addFeedbackAttachment: 'leaves with the report, which says where the picture stayed behind',
});
