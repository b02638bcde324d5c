import { useStore } from 'react-redux';
import { openKey } from '@/member/openKey';
import { useModule } from '@/navigation/useModule';
import type { layouts } from '../screens';

/** Follows a link in the editors' texts: an address, or a key of the member's menus. */
export function useFollowLink() {
  const { getState } = useStore<object>();
  const { navigate } = useModule<typeof layouts.digital>();
  return (link: string) =>
    link.includes('http') ? navigate('Disclaimer', { link }) : openKey(getState(), link);
}
