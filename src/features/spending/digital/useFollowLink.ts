import { useSelector } from 'react-redux';
import { useModule } from '@/framework/module/useModule';
import { NavigationService } from '@/navigation/NavigationService';
import { getNavigationData, getNavigationKey } from '@/session/navigationKeys';

/** Follows a link in the editors' texts: an address, or a key of the member's navigation. */
export function useFollowLink() {
  const { navigate } = useModule();
  const pages = useSelector(getNavigationData);
  return (link: string) => {
    if (link.includes('http')) return navigate('Disclaimer', { link });
    const target = getNavigationKey(pages, link);
    if (target) NavigationService.open(target.navKey, target.route ? { screen: target.route } : {});
  };
}
