import { StackActions, useRoute } from '@react-navigation/native';
import { useIsHere } from '@/components/form/useIsHere';
import { NavigationService } from '@/navigation/NavigationService';
import { useModule } from '@/navigation/useModule';
import { firstScreen } from './firstScreen';

/** Leads whoever is still on the page to the folders, and leaves nothing behind that was sent or filed away. */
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
