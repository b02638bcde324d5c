/*
 * Runs a whole registration form through its fields, checks and submission. What is typed goes
 * through `PersonField` into the values of `useForm`; "Next" applies the checks of
 * `usePersonChecks` and hands the values to `send` only if they pass. The tests therefore look at
 * both ends: what the fields and alerts show, and what `send` receives.
 */
import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { AppButton } from '../../buttons/AppButton';
import { draw } from '../../drawForTest';
import { useForm } from '../useForm';
import { AddressFields, addressKinds, NO_ADDRESS } from './AddressFields';
import { ChosenField } from './ChosenField';
import { PersonField } from './PersonField';
import { usePersonChecks } from './usePersonChecks';

/**
 * The address lies flat among the other values, which lets `AddressFields` work on this same form.
 */
const NOBODY = { name: '', email: '', phone: '', birthday: '', userId: '', password: '', ...NO_ADDRESS };
/**
 * Has the same keys as `NOBODY`. A field's name and its kind may differ, as for `password`.
 */
const kinds = {
  name: 'name',
  email: 'email',
  phone: 'phone',
  birthday: 'birthday',
  userId: 'userId',
  password: 'newPassword',
  ...addressKinds,
} as const;

const send = jest.fn();

function Registration() {
  const form = useForm(NOBODY);
  // Without `optional`, the empty second address line would be reported as missing.
  const limits = { optional: ['addressLine2'], fromAge: 18, userId: 'userId' } as const;
  const checks = usePersonChecks<typeof NOBODY>(kinds, limits);
  return (
    <>
      <PersonField kind="name" {...form.field('name')} />
      <PersonField kind="email" {...form.field('email')} />
      <PersonField kind="phone" {...form.field('phone')} />
      <PersonField kind="birthday" {...form.field('birthday')} />
      <AddressFields form={form} />
      <ChosenField kind="userId" {...form.field('userId')} />
      <ChosenField kind="newPassword" userId={form.values.userId} {...form.field('password')} />
      <AppButton title="Next" onPress={() => form.check(checks, { every: true }) && send(form.values)} />
    </>
  );
}

const field = (label: string) => screen.getByLabelText(label);
/**
 * `queryAllByRole` gives an empty list when there is no alert, where `getAllByRole` would throw.
 */
const errors = () => screen.queryAllByRole('alert').map(({ props }) => props.children);

beforeEach(() => {
  // Months count from 0, so this is December 23, 2026. Ages and the limits for years depend on it.
  jest.useFakeTimers({ now: new Date(2026, 11, 23) });
  send.mockClear();
});
afterEach(() => jest.useRealTimers());

test('a form filled in as people write leaves as the plan takes it', async () => {
  // user-event waits between its events, and the fake clock moves only when told to.
  const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
  await draw(<Registration />);
  const written = {
    Name: 'José Núñez ',
    'Email address': 'jose+plan@example.com',
    'Phone number': '12025550143',
    'Date of birth': '03051980',
    'Street address': '12 Harbor Street',
    City: 'St. Louis',
    State: 'missouri',
    'ZIP code': '63101-1234',
    'User ID': 'jose.nunez',
    Password: 'Harbor2026',
  };
  for (const [label, text] of Object.entries(written)) await user.type(field(label), text);
  // `type` leaves the field at the end, and on blur the stored "2025550143" is shown formatted.
  expect(field('Phone number').props.value).toBe('(202) 555-0143');
  expect(screen.getByText('March 5, 1980')).toBeOnTheScreen();

  await user.press(screen.getByText('Next'));
  expect(errors()).toEqual([]);
  // The values are already in the plan's format here: the name has lost its last space, "missouri"
  // is "MO" and the ZIP code has no extension.
  expect(send).toHaveBeenCalledWith({
    name: 'José Núñez',
    email: 'jose+plan@example.com',
    phone: '2025550143',
    birthday: '03/05/1980',
    addressLine1: '12 Harbor Street',
    addressLine2: '',
    city: 'St. Louis',
    state: 'MO',
    zipCode: '63101',
    userId: 'jose.nunez',
    password: 'Harbor2026',
  });
});

// The added 6 completes the number, but the field goes on showing the bare digits, since they
// still read as the form's value. Blur clears `typed`, and `write` formats the number.
test('whoever mends the middle of a number is left alone until they leave the field', async () => {
  await draw(<Registration />);
  const phone = () => field('Phone number');
  await fireEvent.changeText(phone(), '202555014');
  await fireEvent.changeText(phone(), '2025655014');
  expect(phone().props.value).toBe('2025655014');
  await fireEvent(phone(), 'blur');
  expect(phone().props.value).toBe('(202) 565-5014');
});

// On the test's day these birthdays mean an age of 16, an age of 146, which is above the limit of
// 130, and a day in the future.
test.each([
  ['Date of birth', '3/5/2010', 'This is for people who are 18 or older.'],
  ['Date of birth', '3/5/1880', 'Check the year.'],
  ['Date of birth', '3/5/2030', 'Check the year.'],
  ['Name', 'Ada 2', 'Use letters, spaces, hyphens, periods and apostrophes.'],
  ['City', 'Boston 02134', 'Enter the city without digits.'],
  ['Password', 'Ada.Sample1', 'The list shows what is still missing.'],
])('%s says what is wrong with %s', async (label, text, message) => {
  await draw(<Registration />);
  // The password row needs this: "Ada.Sample1" contains the user ID, though with other capitals.
  await fireEvent.changeText(field('User ID'), 'ada.sample');
  await fireEvent.changeText(field(label), text);
  await fireEvent.press(screen.getByText('Next'));
  // Other required fields are still empty, so the message needn't be the only one.
  expect(errors()).toContain(message);
  expect(send).not.toHaveBeenCalled();
});

test('the rules of a password are ticked off while it is typed, and an empty one meets none', async () => {
  await draw(<Registration />);
  expect(screen.getByLabelText('Without your user ID: still needed')).toBeOnTheScreen();
  // Only an uppercase letter is lacking, hence 3 of 4.
  await fireEvent.changeText(field('Password'), 'harbor2026');
  expect(screen.getByText('3 of 4 done')).toBeOnTheScreen();
  expect(screen.getByLabelText('A lowercase and an uppercase letter: still needed')).toBeOnTheScreen();
  expect(screen.getByLabelText('A digit: done')).toBeOnTheScreen();
});
