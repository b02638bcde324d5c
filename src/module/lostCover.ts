import { hasPlanEnded } from '@/member/plan/cover';
import type { Load } from '@/native/page/useCode';
import { getRoutes } from '@/navigation/routeTable';
import { isOfferOfPlan } from './needsCover';

/** Whether the plan that pays for this page has ended. */
export const hasLostCover = (root: object, load: Load) => isOfferOfPlan(load) && hasPlanEnded(root);

/** Menus ask it of the routes that they lead to. */
export const hasRouteLostCover = (root: object, route = '') => {
  const load: Load | undefined = Reflect.get(getRoutes().signedIn, route);
  return load !== undefined && hasLostCover(root, load);
};
