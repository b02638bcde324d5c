import { StackActions, useRoute } from '@react-navigation/native';
import { useIsHere } from '@/components/form/useIsHere';
import { NavigationService } from '@/navigation/NavigationService';
import { useModule } from '@/navigation/useModule';
import { firstScreen } from './firstScreen';

/**
 * Returns to the folders, if the member is still on the page. Pages for conversations that were sent or archived are
 * closed.
 */
export function useToFolders() {
  const { popToTop } = useModule();
  const { params = {} } = useRoute();
  const isHere = useIsHere();
  return () => {
    if (!isHere.current) return;
    if (firstScreen(params)) NavigationService.dispatch(StackActions.replace('messageCenter'));
    else popToTop();
  };
}
