import { hasPlanEnded } from '@/member/plan/cover';
import type { Load } from '@/native/page/useCode';
import { getRoutes } from '@/navigation/routeTable';
import { isOfferOfPlan } from './needsCover';

/** Whether this page is no longer available because the plan that paid for it has ended. */
export const hasLostCover = (root: object, load: Load) => isOfferOfPlan(load) && hasPlanEnded(root);

/** The same for a route, for the menus that lead to it. */
export const hasRouteLostCover = (root: object, route = '') => {
  const load: Load | undefined = Reflect.get(getRoutes().signedIn, route);
  return load !== undefined && hasLostCover(root, load);
};
