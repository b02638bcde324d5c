import { NavigationService } from '@/navigation/NavigationService';

/** Shows a page of the web, or a paper, inside the app. */
export const openPage = (responseURL: string) => NavigationService.navigate('WebViewPage', { responseURL });
