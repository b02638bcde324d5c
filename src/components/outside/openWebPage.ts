import { NavigationService } from '@/navigation/NavigationService';

/** Shows another company's page inside the app. */
export const openWebPage = (responseURL?: string) => NavigationService.navigate('webView', { responseURL });
