import { getCurrentSelectedContract } from '@/member/plan/contracts';
import type { LinkedLayout } from '@/module/FeatureHost';
import { layouts } from './screens';

type Generation = keyof typeof layouts;

const GENERATIONS = Object.keys(layouts) as Generation[];

/** Plans on the older platform have the whole account on one page. */
export const getAccountLayout = (root: object): Generation =>
  getCurrentSelectedContract(root)?.isDigitalPlatform ? 'navreimagined' : 'frog';

/**
 * A link opens its screen in the member's generation of the app. If only another generation has the screen, it opens
 * there.
 */
export function linkedLayout(root: object, { layout, screen = '' }: LinkedLayout): LinkedLayout {
  const own = getAccountLayout(root);
  const hasScreen = (generation: Generation) => screen in layouts[generation];
  return { layout: layout ?? (hasScreen(own) ? own : (GENERATIONS.find(hasScreen) ?? own)), screen };
}
