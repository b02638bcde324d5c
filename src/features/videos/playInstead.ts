import { StackActions } from '@react-navigation/native';
import { NavigationService } from '@/navigation/NavigationService';
import type { FilmKey } from '@/texts/videos';
import type { FilmLink } from './films';

/** Another film takes the place of this one: the way back leads past both. */
export function playInstead(screen: FilmKey, cta_location: string) {
  const link: FilmLink = { screen, cta_location, showWebView: true };
  NavigationService.dispatch(StackActions.replace('dedicatedVideoPage', link));
}
