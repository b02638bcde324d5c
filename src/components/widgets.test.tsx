import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { useState } from 'react';
import { Modal, ScrollView } from 'react-native';
import { AppButton } from './buttons/AppButton';
import { draw } from './drawForTest';
import { AlertHost } from './feedback/AlertHost';
import { AppModal } from './feedback/AppModal';
import { showAlert } from './feedback/showAlert';
import { AmountInput } from './form/AmountInput';
import { AppInput } from './form/AppInput';
import type { FormCheck } from './form/checkForm';
import { DropDownButton } from './form/DropDownButton';
import { useForm } from './form/useForm';

function EmailField() {
  const [email, setEmail] = useState('');
  return <AppInput label="E-mail" type="EMAIL" value={email} onChangeText={setEmail} />;
}

const contactChecks: FormCheck<{ phone: string; email: string }>[] = [
  { fails: ({ phone }) => phone.length < 10, message: 'Enter all 10 digits.', fields: ['phone'] },
  { fails: ({ email }) => !email, message: 'Enter your e-mail.', fields: ['email'] },
];

function ContactForm({ every, send }: { every: boolean; send: () => void }) {
  const form = useForm({ phone: '202555', email: '' });
  return (
    <>
      <AppInput label="Phone" {...form.field('phone')} />
      <AppInput label="E-mail" {...form.field('email')} />
      <AppButton title="Save" onPress={() => form.check(contactChecks, { every }) && send()} />
    </>
  );
}

function AmountForm() {
  const { field, check } = useForm({ amount: '0.00' });
  const isTooLittle = { fails: () => true, message: 'Too little', fields: ['amount' as const] };
  return (
    <>
      <AmountInput label="Amount" {...field('amount')} />
      <AppButton title="Send" onPress={() => void check([isTooLittle])} />
    </>
  );
}

test('a button can not be pressed twice while its work runs, and says so when that takes long', async () => {
  jest.useFakeTimers();
  let finish = () => {};
  const work = jest.fn(() => new Promise<void>(resolve => (finish = resolve)));
  draw(<AppButton title="Pay now" onPress={work} />);
  const press = () => fireEvent.press(screen.getByRole('button', { name: 'Pay now' }));

  press();
  press();
  expect(work).toHaveBeenCalledTimes(1);
  expect(screen.getByRole('button', { busy: true })).toBeOnTheScreen();
  act(() => jest.advanceTimersByTime(2000));
  expect(screen.getByText('Still waiting for an answer')).toBeOnTheScreen();

  await act(async () => finish());
  expect(screen.getByText('Pay now')).toBeOnTheScreen();
  press();
  expect(work).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});

test('alerts wait for each other, and one that needs an answer can not be dismissed', () => {
  draw(<AlertHost />);
  const back = () => fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  const leave = jest.fn();
  const dismissed = jest.fn();
  act(() => {
    showAlert({
      title: 'Leave this page?',
      buttons: [{ title: 'Leave', onPress: leave }],
      dismissable: false,
    });
    showAlert({ title: 'Saved', onDismiss: dismissed });
  });
  expect(screen.queryByText('Saved')).toBeNull();

  back();
  fireEvent.press(screen.getByText('Leave'));
  expect(leave).toHaveBeenCalledTimes(1);

  expect(screen.getByText('Saved')).toBeOnTheScreen();
  back();
  expect(dismissed).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Saved')).toBeNull();
});

test('an alert over an open window is drawn in that window, once', () => {
  draw(
    <>
      <AlertHost />
      <AppModal isVisible title="Do you need help?" onDismiss={() => {}} />
    </>,
  );
  act(() => showAlert({ title: '1-800-555-0100' }));
  expect(
    within(screen.UNSAFE_getByProps({ label: 'Do you need help?' })).getAllByText('1-800-555-0100'),
  ).toHaveLength(1);
  expect(screen.getAllByText('1-800-555-0100')).toHaveLength(1);
  fireEvent.press(screen.getByText('OK'));
});

test('a long list opens where the choice is', () => {
  const states = ['Delaware', 'Maryland', 'Virginia'].map(label => ({ label }));
  draw(<DropDownButton title="State" entries={states} selected="Virginia" onSelect={() => {}} />);
  fireEvent.press(screen.getByRole('combobox'));
  const scroll = jest.spyOn(screen.UNSAFE_getByType(ScrollView).instance, 'scrollTo');
  const layOut = (name: string, y: number) =>
    fireEvent(screen.getByRole('radio', { name }), 'layout', { nativeEvent: { layout: { y } } });
  layOut('Delaware', 0);
  layOut('Virginia', 104);
  expect(scroll.mock.calls).toEqual([[{ y: 104, animated: false }]]);
});

test('what is wrong with an amount stays while the member goes there', () => {
  draw(<AmountForm />);
  fireEvent.press(screen.getByText('Send'));
  fireEvent(screen.getByLabelText('Amount'), 'focus');
  fireEvent(screen.getByLabelText('Amount'), 'blur');
  expect(screen.getByText('Too little')).toBeOnTheScreen();
});

test('a field is judged when it is left, and from then on while it is mended', () => {
  draw(<EmailField />);
  const field = screen.getByLabelText('E-mail');
  fireEvent(field, 'focus');
  fireEvent.changeText(field, 'ada@');
  expect(screen.queryByRole('alert')).toBeNull();

  fireEvent(field, 'blur');
  expect(screen.getByRole('alert')).toHaveTextContent('Invalid E-mail');

  fireEvent(field, 'focus');
  fireEvent.changeText(field, 'ada@example.com');
  expect(screen.queryByRole('alert')).toBeNull();
});

test.each([
  [false, ['Enter all 10 digits.']],
  [true, ['Enter all 10 digits.', 'Enter your e-mail.']],
])(
  'a form that checks every field (%s) says what to mend, and is sent once it is mended',
  (every, messages) => {
    const send = jest.fn();
    draw(<ContactForm every={every} send={send} />);
    const save = () => fireEvent.press(screen.getByText('Save'));
    save();
    expect(screen.getAllByRole('alert').map(({ props }) => props.children)).toEqual(messages);

    fireEvent.changeText(screen.getByLabelText('Phone'), '2025550143');
    expect(screen.queryByText('Enter all 10 digits.')).toBeNull();
    fireEvent.changeText(screen.getByLabelText('E-mail'), 'ada@example.com');
    expect(send).not.toHaveBeenCalled();
    save();
    expect(send).toHaveBeenCalledTimes(1);
  },
);
