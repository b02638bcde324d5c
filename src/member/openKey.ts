import { getNavigationData, getNavigationKey } from '@/member/navigationKeys';
import { NavigationService } from '@/navigation/NavigationService';

/** Opens the page behind a key of the member's menus. A key that the back end maps to no route is one itself. */
export function openKey(root: object, key: string) {
  const target = getNavigationKey(getNavigationData(root), key);
  NavigationService.open(target?.navKey ?? key, target?.route ? { screen: target.route } : undefined);
}
