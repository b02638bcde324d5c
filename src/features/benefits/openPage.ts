import { NavigationService } from '@/navigation/NavigationService';

/** Opens a web page or document inside the app. */
export const openPage = (responseURL: string) => NavigationService.navigate('WebViewPage', { responseURL });
