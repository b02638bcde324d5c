import { act, fireEvent } from '@testing-library/react-native';
import { forgetForms } from '@/session/keptForms';
import { forgetAll } from '../../sandbox/memory';
import { enter, openApp, pageIs } from './appForTest';

/** The whole app with the sandbox behind it, and this member at home. */
export async function signIn(member: string) {
  forgetAll();
  // Nor has the device anything of an earlier test.
  await forgetForms();
  const app = openApp();
  await enter(app.store, member);
  await pageIs('home');
  return app;
}

type Element = Parameters<typeof fireEvent.press>[0];

/** Of several elements, the one that is meant may be missing. */
function pressOn(element: Element | undefined) {
  if (!element) throw new Error('Nothing is there to press.');
  return fireEvent.press(element);
}

/** Presses, and waits for what follows at once. */
export const press = (element: Element | undefined) => act(async () => pressOn(element));

/** Presses, and goes on while the app works. */
export const startPress = (element: Element | undefined) => act(async () => void pressOn(element));
