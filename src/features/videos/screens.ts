/*
 * Gives the digital layout its one screen, imported on demand.
 */
import type { Layouts } from '@/module/FeatureModule';

export const layouts = { digital: { sundaySky: () => import('./DedicatedVideo') } } satisfies Layouts;
