/*
 * Gives the hub's route two lazy imports: its container and startup screen.
 */
import { withScreen } from '@/module/withScreen';

export const routes = {
  ageInHub: withScreen(
    () => import('./MedicareAgeInContainer'),
    () => import('./start/AgeInStartup'),
  ),
};
