import { NavigationService } from '@/navigation/NavigationService';

const toHome = () => NavigationService.returnTo('home');

/** Where members go back to from a page that was opened in passing: not to what lies below it. */
const WAYS: Readonly<Record<string, () => void>> = {
  Welcome: toHome,
  message: toHome,
  prebillThankyou: () => NavigationService.openPages({ name: 'home' }),
};

export const wayBackFrom = ({ comingFrom = '' }: { comingFrom?: string }): (() => void) =>
  Object.hasOwn(WAYS, comingFrom) ? (WAYS[comingFrom] ?? toHome) : NavigationService.goBack;
