import { Platform } from 'react-native';

/** Which generation of Android's own services this phone has; 0 on all other devices. */
export const getDeviceVersion = async () => (Platform.OS === 'android' ? Number(Platform.Version) : 0);
