import { useGoToPage } from '@/links/useGoToPage';
import { useModule } from '@/navigation/useModule';
import type { layouts } from '../screens';

/** Opens a link in the editors' texts, which is either an address or a key of the member's menus. */
export function useFollowLink() {
  const goToPage = useGoToPage();
  const { navigate } = useModule<typeof layouts.digital>();
  return (link: string) =>
    link.includes('http') ? navigate('Disclaimer', { link }) : goToPage({ on: 'menu', key: link });
}
