/*
 * Describes two onboarding writes for the shared write test: one is started through the
 * questionnaire screen and has texts for success and refusal, the other only gives the reason why
 * it isn't waited for.
 */
import { act, screen } from '@testing-library/react-native';
import { press } from '@/app/signedInForTest';
import { testWrites } from '@/app/writesForTest';
import { NavigationService } from '@/navigation/NavigationService';
import { unboxYourPlan } from './state';

testWrites(unboxYourPlan, {
  postHRAQuestionarySubmitRequest: {
    member: 'ivo',
    begin: async () => {
      await act(() => NavigationService.navigate('unboxYourPlan', { screen: 'Questionary' }));
      await press(await screen.findByText('Good'));
      return 'Continue';
    },
    says: 'What would you like to do for your health?',
    denies: 'wasn’t saved',
  },
  postRecordEvent: 'counts how far members get: nobody waits for its end',
});
