import { NavigationService } from '@/navigation/NavigationService';

/** Shows another company's page inside the app. Documents need a title, because they don't bring one. */
export const openWebPage = (responseURL?: string, title?: string) =>
  NavigationService.navigate('webView', { responseURL, title });
