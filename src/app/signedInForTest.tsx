import { act, fireEvent } from '@testing-library/react-native';
import { forgetAll } from '../../sandbox/memory';
import { enter, openApp, pageIs } from './appForTest';

/** The whole app with the sandbox behind it, and this member at home. */
export async function signIn(member: string) {
  forgetAll();
  const app = openApp();
  await enter(app.store, member);
  await pageIs('home');
  return app;
}

type Element = Parameters<typeof fireEvent.press>[0];

/** Presses, and waits for what follows at once. */
export const press = (element: Element) => act(async () => fireEvent.press(element));
