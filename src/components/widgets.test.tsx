import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { AppButton } from './buttons/AppButton';
import { draw, pressBackInWindow } from './drawForTest';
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
  await draw(<AppButton title="Pay now" onPress={work} />);
  const press = () => fireEvent.press(screen.getByRole('button', { name: 'Pay now' }));

  await press();
  await press();
  expect(work).toHaveBeenCalledTimes(1);
  expect(screen.getByRole('button', { busy: true })).toBeOnTheScreen();
  await act(() => jest.advanceTimersByTime(2000));
  expect(screen.getByText('Still waiting for an answer')).toBeOnTheScreen();

  await act(async () => finish());
  expect(screen.getByText('Pay now')).toBeOnTheScreen();
  await press();
  expect(work).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});

test('alerts wait for each other, and one that needs an answer can not be dismissed', async () => {
  await draw(<AlertHost />);
  const leave = jest.fn();
  const dismissed = jest.fn();
  await act(() => {
    showAlert({
      title: 'Leave this page?',
      buttons: [{ title: 'Leave', onPress: leave }],
      dismissable: false,
    });
    showAlert({ title: 'Saved', onDismiss: dismissed });
  });
  expect(screen.queryByText('Saved')).toBeNull();

  await pressBackInWindow();
  await fireEvent.press(screen.getByText('Leave'));
  expect(leave).toHaveBeenCalledTimes(1);

  expect(screen.getByText('Saved')).toBeOnTheScreen();
  await pressBackInWindow();
  expect(dismissed).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Saved')).toBeNull();
});

test('an alert over an open window is drawn in that window, once', async () => {
  await draw(
    <>
      <AlertHost />
      <AppModal isVisible title="Do you need help?" onDismiss={() => {}} />
    </>,
  );
  await act(() => showAlert({ title: '1-800-555-0100' }));
  expect(within(screen.getByLabelText('Do you need help?')).getAllByText('1-800-555-0100')).toHaveLength(1);
  expect(screen.getAllByText('1-800-555-0100')).toHaveLength(1);
  await fireEvent.press(screen.getByText('OK'));
});

test('a long list opens where the choice is', async () => {
  const states = ['Delaware', 'Maryland', 'Virginia'].map(label => ({ label }));
  await draw(<DropDownButton title="State" entries={states} selected="Virginia" onSelect={() => {}} />);
  await fireEvent.press(screen.getByRole('combobox'));
  const scroll = jest.spyOn(ScrollView.prototype, 'scrollTo');
  const layOut = (name: string, y: number) =>
    fireEvent(screen.getByRole('radio', { name }), 'layout', { nativeEvent: { layout: { y } } });
  await layOut('Delaware', 0);
  await layOut('Virginia', 104);
  expect(scroll.mock.calls).toEqual([[{ y: 104, animated: false }]]);
});

test('what is wrong with an amount stays while the member goes there', async () => {
  await draw(<AmountForm />);
  await fireEvent.press(screen.getByText('Send'));
  await fireEvent(screen.getByLabelText('Amount'), 'focus');
  await fireEvent(screen.getByLabelText('Amount'), 'blur');
  expect(screen.getByText('Too little')).toBeOnTheScreen();
});

test('a field is judged when it is left, and from then on while it is mended', async () => {
  await draw(<EmailField />);
  const field = screen.getByLabelText('E-mail');
  await fireEvent(field, 'focus');
  await fireEvent.changeText(field, 'ada@');
  expect(screen.queryByRole('alert')).toBeNull();

  await fireEvent(field, 'blur');
  expect(screen.getByRole('alert')).toHaveTextContent('Invalid E-mail');

  await fireEvent(field, 'focus');
  await fireEvent.changeText(field, 'ada@example.com');
  expect(screen.queryByRole('alert')).toBeNull();
});

test.each([
  [false, ['Enter all 10 digits.']],
  [true, ['Enter all 10 digits.', 'Enter your e-mail.']],
])(
  'a form that checks every field (%s) says what to mend, and is sent once it is mended',
  async (every, messages) => {
    const send = jest.fn();
    await draw(<ContactForm every={every} send={send} />);
    const save = () => fireEvent.press(screen.getByText('Save'));
    await save();
    expect(screen.getAllByRole('alert').map(({ props }) => props.children)).toEqual(messages);

    await fireEvent.changeText(screen.getByLabelText('Phone'), '2025550143');
    expect(screen.queryByText('Enter all 10 digits.')).toBeNull();
    await fireEvent.changeText(screen.getByLabelText('E-mail'), 'ada@example.com');
    expect(send).not.toHaveBeenCalled();
    await save();
    expect(send).toHaveBeenCalledTimes(1);
  },
);
