import { hasPlanEnded } from '@/member/cover';
import { getRoutes } from '@/navigation/routeTable';
import type { Load } from './Loaded';

const marked = new WeakSet<Load>();

/**
 * Marks pages whose offer is paid by the plan, such as a nurse's call or a price. Once the plan has ended, they say so
 * instead, and lead to another one.
 */
export function needsCover<Table extends Readonly<Record<string, Load>>>(pages: Table): Table {
  for (const load of Object.values(pages)) marked.add(load);
  return pages;
}

/** Whether the plan that pays for this page has ended. */
export const hasLostCover = (root: object, load: Load) => marked.has(load) && hasPlanEnded(root);

/** Menus ask it of the routes that they lead to. */
export const hasRouteLostCover = (root: object, route = '') => {
  const load: Load | undefined = Reflect.get(getRoutes().signedIn, route);
  return load !== undefined && hasLostCover(root, load);
};
