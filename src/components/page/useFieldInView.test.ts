/*
 * Opens the keyboard through an emitted event and checks whether the hook asks to show the focused
 * field.
 */
import { act, renderHook } from '@testing-library/react-native';
import { DeviceEventEmitter, type HostInstance, Keyboard, TextInput, type ViewInstance } from 'react-native';
import { useFieldInView } from './useFieldInView';

afterEach(() => jest.useRealTimers());

// The keyboard's top edge is at 400, so a field must be lower than 200 to be shown: 44 is, 900
// isn't. Without a height, `measureLayout` never calls back, as for a field on another page.
test.each([
  ['a field is shown', 44, true],
  ['a long letter stays at the line that was pressed', 900, false],
  ['a page below doesn’t scroll', undefined, false],
])('when the keyboard opens, %s', async (_what, height, isShown) => {
  jest.useFakeTimers();
  const showAll = jest.fn();
  const field = {
    measureLayout: (_content: object, tell: (...place: number[]) => void) =>
      height && tell(20, 600, 335, height),
  } as unknown as HostInstance;
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(field);
  jest.spyOn(Keyboard, 'metrics').mockReturnValue({ screenX: 0, screenY: 400, width: 375, height: 267 });
  const { result } = await renderHook(() => useFieldInView(showAll));
  // No view is drawn here, and with an empty ref the hook would stop before measuring.
  result.current.current = {} as ViewInstance;

  await act(() => {
    DeviceEventEmitter.emit('keyboardDidShow', {});
    jest.runAllTimers();
  });
  expect(showAll.mock.calls).toEqual(isShown ? [[field]] : []);
});
