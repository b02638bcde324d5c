import { configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ReactElement, useState } from 'react';
import { Modal } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { AlertHost } from './AlertHost';
import { AppButton } from './AppButton';
import { AppInput } from './AppInput';
import { showAlert } from './showAlert';

const metrics = {
  frame: { x: 0, y: 0, width: 375, height: 812 },
  insets: { top: 0, bottom: 0, left: 0, right: 0 },
};

const draw = (widget: ReactElement) =>
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <Provider store={configureStore({ reducer: () => ({}) })}>{widget}</Provider>
    </SafeAreaProvider>,
  );

function EmailField() {
  const [email, setEmail] = useState('');
  return <AppInput label="E-mail" type="EMAIL" value={email} onChangeText={setEmail} />;
}

test('a button can not be pressed twice while its work runs', async () => {
  let finish = () => {};
  const work = jest.fn(() => new Promise<void>(resolve => (finish = resolve)));
  draw(<AppButton title="Pay now" onPress={work} />);
  const press = () => fireEvent.press(screen.getByRole('button', { name: 'Pay now' }));

  press();
  press();
  expect(work).toHaveBeenCalledTimes(1);
  expect(screen.getByRole('button', { busy: true })).toBeOnTheScreen();

  await act(async () => finish());
  press();
  expect(work).toHaveBeenCalledTimes(2);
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
