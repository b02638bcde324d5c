import { NavigationService } from './NavigationService';

test('pages and parameters that do not exist do not compile, and before the app has started nothing opens', () => {
  const name: string = 'claims';
  NavigationService.open(name, { any: 'thing' });
  NavigationService.navigate('claims', { screen: 'submitClaim' });
  // @ts-expect-error No feature has such a page.
  NavigationService.navigate('clams');
  // @ts-expect-error The page has no such parameter.
  NavigationService.navigate('claims', { page: 'submitClaim' });
  // @ts-expect-error Neither has a page that is still to come.
  NavigationService.navigate('appointmentScheduling', { address: {}, code: 'a' });
  // @ts-expect-error This one needs its parameter.
  NavigationService.navigate('appointmentScheduling');
  // @ts-expect-error A name written in the code doesn't come from a back end.
  NavigationService.open('claims');
  // @ts-expect-error Several pages are checked in the same way.
  NavigationService.openPages({ name: 'home' }, { name: 'clams' });
  expect(NavigationService.getRouteName()).toBeUndefined();
});
