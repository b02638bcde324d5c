import { act } from '@testing-library/react-native';
import { BackHandler } from 'react-native';

type Listener = Parameters<typeof BackHandler.addEventListener>[1];
let listeners: Listener[] = [];

jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_event, listener) => {
  listeners = [listener, ...listeners];
  return {
    remove: () => {
      listeners = listeners.filter(other => other !== listener);
    },
  };
});

/** Presses the phone's back button: the latest listener is asked first, until one handles it. */
export const pressPhoneBack = () =>
  act(
    () =>
      void listeners.some(listener =>
        listener({ timeStamp: Date.now(), type: 'hardwareBackPress' } as never),
      ),
  );
