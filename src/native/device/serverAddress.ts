import Constants from 'expo-constants';

/** On a phone, the local back end is on the computer that serves the app's code. */
export const serverAddress =
  process.env.EXPO_PUBLIC_SERVER ??
  `http://${Constants.expoConfig?.hostUri?.replace(/:\d+$/, '') ?? 'localhost'}:4000`;
