import { Platform } from 'react-native';

/** The version of Android's API on this phone; 0 on all other devices. */
export const getDeviceVersion = async () => (Platform.OS === 'android' ? Number(Platform.Version) : 0);
