import { Platform } from 'react-native';

const LEAVING = 600;

/**
 * Resolves once a window of the system's own, such as its calendar, has left. An iPhone tells what the member chose
 * while that window still leaves, and any other one that should open meanwhile never comes.
 */
export const windowGone = () =>
  new Promise<void>(resolve => {
    if (Platform.OS === 'ios') setTimeout(resolve, LEAVING);
    else resolve();
  });
