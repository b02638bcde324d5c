import { lockAsync, unlockAsync } from 'expo-screen-orientation';
import { letPhoneTurn } from './orientation';

jest.mock('expo-screen-orientation', () => ({
  ...jest.requireActual('expo-screen-orientation'),
  lockAsync: jest.fn(async () => {}),
  unlockAsync: jest.fn(async () => {}),
}));

test('a page that turns still does after its film has left the full screen', () => {
  const closePage = letPhoneTurn();
  const leaveFullScreen = letPhoneTurn();
  expect(unlockAsync).toHaveBeenCalled();
  leaveFullScreen();
  expect(lockAsync).not.toHaveBeenCalled();
  closePage();
  expect(lockAsync).toHaveBeenCalledTimes(1);
});
