/*
 * Loads the health center's landing page and PDF page through dynamic imports.
 */
import { withScreen } from '@/module/withScreen';

export const routes = {
  careLaunchpad: withScreen(
    () => import('./CareLaunchpadContainer'),
    () => import('./landing/CareLaunchpad'),
  ),
  CommonPdfPage: () => import('./CommonPdfContainer'),
};
