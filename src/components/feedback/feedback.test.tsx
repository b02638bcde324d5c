import { act, fireEvent, screen } from '@testing-library/react-native';
import { requestReview } from '@/native/storeReview';
import { readItem } from '@/native/userDefaults';
import { AppButton } from '../buttons/AppButton';
import { draw } from '../drawForTest';
import { AlertHost } from './AlertHost';
import { useFeedbackQuestion } from './useFeedbackQuestion';

jest.mock('@/native/storeReview', () => ({ requestReview: jest.fn(async () => true) }));

function PaidPage() {
  const askForFeedback = useFeedbackQuestion('paymentConfirmation');
  return (
    <>
      <AppButton title="Pay" onPress={() => void askForFeedback()} />
      <AlertHost />
    </>
  );
}

test('the member is asked once per installation, however often something goes well', async () => {
  jest.useFakeTimers();
  draw(<PaidPage />);
  const pay = () => fireEvent.press(screen.getByText('Pay'));
  pay();
  pay();
  await act(() => jest.advanceTimersByTimeAsync(2900));
  expect(screen.queryByText('Are you enjoying your experience?')).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(200));
  fireEvent.press(screen.getByText('Yes'));
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(requestReview).toHaveBeenCalledTimes(1);

  expect(await readItem('feedbackFlag')).toMatch(/^20\d\d-/);
  pay();
  await act(() => jest.advanceTimersByTimeAsync(4000));
  expect(screen.queryByText('Are you enjoying your experience?')).toBeNull();
});
