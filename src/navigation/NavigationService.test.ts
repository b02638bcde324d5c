import { NavigationService } from './NavigationService';

test('pages and parameters that do not exist do not compile, and before the app has started nothing opens', () => {
  const name: string = 'claims';
  NavigationService.open(name, { any: 'thing' });
  NavigationService.navigate('claims', { screen: 'submitClaim' });
  // @ts-expect-error No feature has such a page.
  NavigationService.navigate('clams');
  // @ts-expect-error The page lacks the parameter.
  NavigationService.navigate('claims', { page: 'submitClaim' });
  // @ts-expect-error So does one that is still to come.
  NavigationService.navigate('appointmentScheduling', { address: {}, code: 'a' });
  // @ts-expect-error This one needs its parameter.
  NavigationService.navigate('appointmentScheduling');
  // @ts-expect-error A name that is spelt out comes from no back end.
  NavigationService.open('claims');
  // @ts-expect-error Several pages are checked like one.
  NavigationService.openPages({ name: 'home' }, { name: 'clams' });
  expect(NavigationService.getRouteName()).toBeUndefined();
});
