import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import { requestReview } from '@/native/device/storeReview';
import { readItem } from '@/native/storage/userDefaults';
import { AppButton } from '../buttons/AppButton';
import { draw } from '../drawForTest';
import { AlertHost } from './AlertHost';
import { AppModal } from './AppModal';
import { Dialog } from './Dialog';
import { useFeedbackQuestion } from './useFeedbackQuestion';
import { useOpened } from './useOpened';

jest.mock('@/native/device/storeReview', () => ({ requestReview: jest.fn(async () => true) }));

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
  const place = { isFocused: () => isFormOpen } as never;
  const page = draw(
    <NavigationContext value={place}>
      <PaidPage isFormOpen={isFormOpen} />
    </NavigationContext>,
  );
  fireEvent.press(screen.getByText('Pay'));
  await act(() => jest.advanceTimersByTimeAsync(4000));
  expect(screen.queryByText('Are you enjoying your experience?')).toBeNull();
  page.unmount();
  expect(await readItem('feedbackFlag')).toBe('');
});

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

test('a window that an iPhone has dropped opens again until it stands', () => {
  jest.useFakeTimers();
  const { result } = renderHook(useOpened);
  const wait = () => act(() => jest.advanceTimersByTime(700));
  wait();
  wait();
  expect(result.current.tries).toBe(2);
  act(() => result.current.onShow());
  wait();
  expect(result.current.tries).toBe(2);
});

test('the second click of a double click doesn’t close the window that the first one has opened', () => {
  jest.useFakeTimers();
  const close = jest.fn();
  draw(<Dialog title="Leave without sending?" onDismiss={close} />);
  const page = screen.UNSAFE_root.find(
    ({ type, props }) => String(type) === 'View' && props.onResponderRelease !== undefined,
  );
  const pressBeside = () => fireEvent(page, 'responderRelease', { preventDefault() {} });
  jest.advanceTimersByTime(350);
  pressBeside();
  expect(close).not.toHaveBeenCalled();
  jest.advanceTimersByTime(350);
  pressBeside();
  expect(close).toHaveBeenCalled();
});
