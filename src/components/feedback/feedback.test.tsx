/*
 * Tests the timing rules of questions and windows with fake timers: when the feedback question
 * appears and is used up, how a dropped window is retried, and when a press beside a dialog
 * counts. The feedback tests press a button on a small page and move the clock past the pause.
 * They share a module that remembers in memory what has been asked, so the test that uses up the
 * question comes after those that expect it unused.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import { requestReview } from '@/native/device/storeReview';
import { readItem } from '@/native/storage/userDefaults';
import { AppButton } from '../buttons/AppButton';
import { draw, pressBesideWindow } from '../drawForTest';
import { AlertHost } from './AlertHost';
import { AppModal } from './AppModal';
import { Dialog } from './Dialog';
import { useFeedbackQuestion } from './useFeedbackQuestion';
import { useOpened } from './useOpened';

// Resolves to true, as if the store had shown its request.
jest.mock('@/native/device/storeReview', () => ({ requestReview: jest.fn(async () => true) }));

/**
 * An open form brings a second `AlertHost` with it, which is how `isDialogOpen` notices that the
 * page is covered.
 */
function PaidPage({ isFormOpen = false }) {
  const askForFeedback = useFeedbackQuestion('paymentConfirmation');
  return (
    <>
      <AppButton title="Pay" onPress={askForFeedback} />
      <AlertHost />
      <AppModal isVisible={isFormOpen} title="Receipt" onDismiss={() => {}} />
    </>
  );
}

test.each([
  ['another page', false],
  ['a form', true],
])('over %s nobody is asked, and the question is not used up', async (_what, isFormOpen) => {
  jest.useFakeTimers();
  // For the form, the page counts as focused, so only the open dialog can hold the question back.
  // In the other case only the missing focus does.
  const place = { isFocused: () => isFormOpen } as never;
  const page = await draw(
    <NavigationContext value={place}>
      <PaidPage isFormOpen={isFormOpen} />
    </NavigationContext>,
  );
  await fireEvent.press(screen.getByText('Pay'));
  // Longer than the pause of 3000, so the check has run once. With a form open it has set the
  // timer again, and unmounting clears that.
  await act(() => jest.advanceTimersByTimeAsync(4000));
  expect(screen.queryByText('Are you enjoying your experience?')).toBeNull();
  await page.unmount();
  expect(await readItem('feedbackFlag')).toBe('');
});

test('the member is asked once per installation, however often something goes well', async () => {
  jest.useFakeTimers();
  await draw(<PaidPage />);
  const pay = () => fireEvent.press(screen.getByText('Pay'));
  await pay();
  // The second press restarts the pause instead of adding another question.
  await pay();
  await act(() => jest.advanceTimersByTimeAsync(2900));
  expect(screen.queryByText('Are you enjoying your experience?')).toBeNull();
  // 2900 and 200 make 3100, just past the pause.
  await act(() => jest.advanceTimersByTimeAsync(200));
  await fireEvent.press(screen.getByText('Yes'));
  // Lets the promises behind the review request settle before the calls are counted.
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(requestReview).toHaveBeenCalledTimes(1);

  expect(await readItem('feedbackFlag')).toMatch(/^20\d\d-/);
  await pay();
  await act(() => jest.advanceTimersByTimeAsync(4000));
  expect(screen.queryByText('Are you enjoying your experience?')).toBeNull();
});

test('a window that an iPhone has dropped opens again until it stands', async () => {
  jest.useFakeTimers();
  const { result } = await renderHook(useOpened);
  // Longer than the 600 that `useOpened` waits, so each call allows one more try.
  const wait = () => act(() => jest.advanceTimersByTime(700));
  await wait();
  await wait();
  expect(result.current.tries).toBe(2);
  // Once the window reports that it is shown, no further timer starts and the count stays at 2.
  await act(() => result.current.onShow());
  await wait();
  expect(result.current.tries).toBe(2);
});

test('the second click of a double click doesn’t close the window that the first one has opened', async () => {
  jest.useFakeTimers();
  const close = jest.fn();
  await draw(<Dialog title="Leave without sending?" onDismiss={close} />);
  // 350 lies within the 500 in which a press beside the window is ignored; the second step brings
  // it to 700.
  jest.advanceTimersByTime(350);
  await pressBesideWindow();
  expect(close).not.toHaveBeenCalled();
  jest.advanceTimersByTime(350);
  await pressBesideWindow();
  expect(close).toHaveBeenCalled();
});
