/*
 * Tests how codes are read, and the whole code step as a member sees it, with the real hook and
 * component but mocked `check` and `resend`. The clock is fake and starts at 3:30 PM, so waits,
 * countdowns and locks are exact and take no real time. Each test sets the answers it needs, acts
 * on the field or the buttons, and lets time pass before it looks.
 */
import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { AppButton } from '../../buttons/AppButton';
import { draw } from '../../drawForTest';
import { readCode } from './readCode';
import { type CodeAnswer, type ResendAnswer, useVerificationCode } from './useVerificationCode';
import { VerificationCode } from './VerificationCode';

const check = jest.fn<Promise<CodeAnswer>, [string]>();
const resend = jest.fn<Promise<ResendAnswer>, []>();

/**
 * Leaving out `checksAfter` gives the hook's own 2000 ms, while null leaves the checking to the
 * Next button.
 */
function Step({ checksAfter, isSent = true }: { checksAfter?: null; isSent?: boolean }) {
  const code = useVerificationCode({ check, resend, checksAfter, isSent });
  return (
    <>
      <VerificationCode {...code} channel="email" />
      <AppButton title="Next" onPress={code.submit} />
    </>
  );
}

const field = () => screen.getByLabelText('6-digit code');
/**
 * The async form also lets promises settle, so `pass(0)` is enough to receive a mocked answer.
 */
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2026, 11, 23, 15, 30) });
  // Refused unless a test says otherwise. The reset also removes answers that an earlier test set.
  check.mockReset().mockResolvedValue('refused');
  resend.mockReset().mockResolvedValue('sent');
});
afterEach(() => jest.useRealTimers());

// In the seventh row the added "7" is no code and seven digits in a row aren't one either, so the
// first six digits are kept. In the last row the added part is "654321", a whole code, which
// replaces the old one.
test.each([
  ['123456', '', '123456'],
  ['123 456', '', '123456'],
  ['123-456', '', '123456'],
  ['1 2 3 4 5 6', '', '123456'],
  ['Your code is 123456. It expires in 15 minutes.', '', '123456'],
  ['12a', '12', '12'],
  ['1234567', '123456', '123456'],
  ['123456654321', '123456', '654321'],
])('%s, after %j, is the code %s', (text, before, code) => expect(readCode(text, before)).toBe(code));

test('a typed code is checked by itself, once, and a refused one makes room for the next', async () => {
  // The pauses between simulated key presses need the fake clock to be moved on, or typing would
  // never end.
  const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
  await draw(<Step />);
  await user.type(field(), '12345', { skipBlur: true });
  await pass(5000);
  expect(check).not.toHaveBeenCalled();

  await fireEvent.changeText(field(), '123456');
  expect(screen.getByText('We are checking your code.')).toBeOnTheScreen();
  // Half of the 2000 ms wait. The correction that follows cancels that timer, and the sixth digit
  // starts a full new wait.
  await pass(1000);
  // Corrected in time, so that only the right code is sent.
  await fireEvent.changeText(field(), '12345');
  await fireEvent.changeText(field(), '123457');
  await pass(2000);
  expect(check.mock.calls).toEqual([['123457']]);
  expect(field().props.value).toBe('');
  expect(screen.getByRole('alert')).toHaveTextContent(/That code is not right/);

  await fireEvent.changeText(field(), '1');
  expect(screen.queryByRole('alert')).toBeNull();
});

test('a pasted code waits for the button where the page has one', async () => {
  check.mockResolvedValue('accepted');
  await draw(<Step checksAfter={null} />);
  await fireEvent.press(screen.getByText('Next'));
  expect(screen.getByRole('alert')).toHaveTextContent('Enter all 6 digits.');
  await fireEvent.changeText(field(), '123 456');
  await pass(5000);
  expect(check).not.toHaveBeenCalled();

  await fireEvent.press(screen.getByText('Next'));
  // The second press does nothing, because the state is by then checking or accepted and `submit`
  // returns early.
  await fireEvent.press(screen.getByText('Next'));
  await pass(0);
  expect(check.mock.calls).toEqual([['123456']]);
  expect(screen.getByText('That code is right. Thank you.')).toBeOnTheScreen();
});

test('without an answer the code stays, to be checked again', async () => {
  check.mockResolvedValueOnce('unknown').mockResolvedValueOnce('accepted');
  await draw(<Step />);
  await fireEvent.changeText(field(), '123456');
  await pass(2000);
  // A refused code is cleared, but one without an answer may be right, so it stays for another
  // check.
  expect(field().props.value).toBe('123456');
  await fireEvent.press(screen.getByText('Check again'));
  await pass(0);
  expect(check.mock.calls).toEqual([['123456'], ['123456']]);
});

test('a code runs out after 15 minutes, and a new one starts anew', async () => {
  await draw(<Step />);
  // 355 of the 900 seconds leave 545, which is 9:05. The next step passes exactly those 545.
  await pass(355_000);
  expect(screen.getByText('Code Expires in 9:05 minutes')).toBeOnTheScreen();
  await pass(545_000);
  expect(screen.getByText('Code Expired')).toBeOnTheScreen();

  await fireEvent.press(screen.getByText('Send a new code'));
  await pass(0);
  expect(resend).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Code Expires in 15:00 minutes')).toBeOnTheScreen();
});

test('nothing is said about how long a code holds that somebody brings from elsewhere', async () => {
  await draw(<Step isSent={false} />);
  expect(screen.queryByText(/Expires/)).toBeNull();
  await fireEvent.press(screen.getByText('Send a new code'));
  await pass(0);
  expect(screen.getByText('Code Expires in 15:00 minutes')).toBeOnTheScreen();
});

test('who asks for code after code can still type the last one', async () => {
  // The hook turns this `lockedUntil` into `nextCodeAt`, so that only sending is held back and the
  // field doesn't rest.
  resend.mockResolvedValue({ lockedUntil: new Date(2026, 11, 23, 15, 40) });
  await draw(<Step />);
  await fireEvent.press(screen.getByText('Send a new code'));
  await pass(0);
  expect(screen.getByRole('alert')).toHaveTextContent(
    /Type the newest one. You can ask for another at 3:40.PM/,
  );
  await fireEvent.changeText(field(), '123456');
  await pass(2000);
  expect(check).toHaveBeenCalledWith('123456');
});

test('after too many tries the field rests until the plan takes the next one', async () => {
  check.mockResolvedValue({ lockedUntil: new Date(2026, 11, 23, 15, 40) });
  await draw(<Step />);
  await fireEvent.changeText(field(), '123456');
  await pass(2000);
  expect(screen.getByRole('alert')).toHaveTextContent(/You can try again at 3:40.PM/);
  expect(field().props.readOnly).toBe(true);
  // Two seconds went by before the lock came, so these ten minutes end just after 3:40 PM, when
  // the hook's timer has reopened the field.
  await pass(600_000);
  check.mockResolvedValue('accepted');
  await fireEvent.changeText(field(), '654321');
  await pass(2000);
  expect(check).toHaveBeenLastCalledWith('654321');
});
