import { StackActions } from '@react-navigation/native';
import { NavigationService } from '@/navigation/NavigationService';
import type { FilmKey } from '@/texts/videos';
import type { FilmLink } from './films';

/** Replaces the current video by another, so that the way back skips both. */
export function playInstead(screen: FilmKey, cta_location: string) {
  const link: FilmLink = { screen, cta_location, showWebView: true };
  NavigationService.dispatch(StackActions.replace('dedicatedVideoPage', link));
}
