import { Platform } from 'react-native';
import { appVersion } from '@/native/device/device';
import type { UpdateCheck } from '@/services/member/session';
import { isPellar } from '@/themes/brand';

/** Asks whether this version of the app still works. */
export const updateCheck: UpdateCheck = {
  app: isPellar ? 'pellar' : 'calveraVaska',
  platform: Platform.OS,
  appVersion,
};
