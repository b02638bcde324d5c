import { StackActions, useRoute } from '@react-navigation/native';
import { NavigationService } from '@/navigation/NavigationService';
import { useModule } from '@/navigation/useModule';
import { firstScreen } from './firstScreen';

/** Leads to the folders and leaves nothing behind that was sent or filed away. */
export function useToFolders() {
  const { popToTop } = useModule();
  const { params = {} } = useRoute();
  return () => {
    if (firstScreen(params)) NavigationService.dispatch(StackActions.replace('messageCenter'));
    else popToTop();
  };
}
