import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { forgetForms } from '@/session/keptForms';
import { forgetAll } from '../../sandbox/memory';
import { enter, openApp, pageIs } from './appForTest';

/** The whole app with the sandbox, and this member on the home page. */
export async function signIn(member: string) {
  forgetAll();
  // Also removes what earlier tests have left on the device.
  await forgetForms();
  const app = await openApp();
  await enter(app.store, member);
  await pageIs('home');
  return app;
}

type Element = Parameters<typeof fireEvent.press>[0];

/** The caller picks one of several elements, which may not exist. */
function existing(element: Element | null | undefined) {
  if (!element) throw new Error('Nothing is there to press.');
  return element;
}

/** Presses, and waits for the immediate effects. */
export const press = (element: Element | null | undefined) =>
  act(async () => Promise.all([await fireEvent(existing(element), 'press')].flat()));

/** Presses, and returns while the app is still working. */
export const startPress = async (element: Element | null | undefined) => fireEvent.press(existing(element));

/** Waits for a text. If it doesn't appear, Jest prints the line in the test that has called `helper`. */
export function shown(text: string | RegExp, helper: (text: string) => unknown = shown) {
  const here = { stack: '' };
  Error.captureStackTrace(here, helper);
  return screen.findByText(text).catch(error => {
    throw Object.assign(error, { stack: here.stack.replace('Error', () => error.message) });
  });
}
export const isGone = (text: string | RegExp) => waitFor(() => expect(screen.queryByText(text)).toBeNull());

/** Waits for a text, and presses it. */
export const pressText = async (text: string | RegExp) => press(await shown(text, pressText));

/** Writes into the field with this label. */
export const fill = async (label: string, text: string) =>
  fireEvent.changeText(await screen.findByLabelText(label), text);
