import { NavigationService } from '@/navigation/NavigationService';

/** Shows somebody else's page inside the app. */
export const openWebPage = (responseURL?: string) => NavigationService.navigate('webView', { responseURL });
