import { act, screen, waitFor } from '@testing-library/react-native';
import { holdClock } from '@/app/clockForTest';
import { press, shown, signIn } from '@/app/signedInForTest';
import { NavigationService } from '@/navigation/NavigationService';
import { memberOf } from '../../../sandbox/members/accounts';
import { isRenewed as isRenewedFor } from '../../../sandbox/members/renewal';
import { forgetAll, memoryOf } from '../../../sandbox/memory';
import { behaveWell, orderMisbehaviour } from '../../../sandbox/misbehaviour';
import { enterHome } from '../payments/paymentsForTest';

/** The position of Dina's plan that her employer pays for. */
const RETIREE = 1;
const isRenewed = () => {
  const emil = memberOf('emil');
  return emil && isRenewedFor({ member: emil, memory: memoryOf(emil) });
};

beforeEach(() => {
  forgetAll();
  behaveWell();
  // Next year's plan is offered in the autumn.
  holdClock('11-20');
});

test('a member sees what next year costs, keeps the plan, and learns when that did not arrive', async () => {
  const { asked } = await signIn('emil');
  await shown('Schedule a nurse call');
  // It is next to the premium, and not repeated among the health cards.
  await press(await shown('Your plan next year'));
  await shown('$164.90');
  await press(screen.getByLabelText('Back'));
  await press(await shown('Your plan next year'));
  await shown('$171.50');
  orderMisbehaviour({ operation: 'messageCenter', refuses: true, once: true });
  await press(await shown('Keep it for $171.50 a month'));
  await shown('Send again');
  expect(screen.queryByText(/goes on without a gap/)).toBeNull();
  orderMisbehaviour({ operation: 'messageCenter', slow: 1000, once: true });
  await press(screen.getByText('Send again'));
  expect(screen.queryByText('Thank you for staying with us')).toBeNull();
  await shown('Thank you for staying with us');
  await shown(/goes on without a gap/);
  expect(isRenewed()).toBe(true);
  const steps = asked.filter(call => call.includes('/member/prebill/'));
  expect(steps.map(call => call.split(' ')[1]?.split('/').at(-1)).sort()).toEqual([
    'events',
    'events',
    'events',
    'renewal',
    'renewal',
  ]);
  await press(screen.getByLabelText('Back'));
  expect(NavigationService.getRouteName()).toBe('home');
  expect(screen.queryByText('Your plan next year')).toBeNull();
});

test('a member who goes on before the plan has answered hears that it did not arrive', async () => {
  await signIn('emil');
  await act(() => NavigationService.navigate('prebill'));
  await shown('$171.50');
  orderMisbehaviour({ operation: 'messageCenter', status: 500, slow: 300, once: true });
  await press(await shown('Keep it for $171.50 a month'));
  await press(screen.getByLabelText('Back'));
  await press(await shown('Send again'));
  await waitFor(() => expect(isRenewed()).toBe(true));
});

test('no price is named before it is known who pays it', async () => {
  orderMisbehaviour({ operation: 'getAccountBalances', status: 500 });
  await enterHome('dina', RETIREE);
  await act(() => NavigationService.navigate('prebill'));
  await shown('We can’t show what you’d pay right now.');
  expect(screen.queryByText('$310.00')).toBeNull();
  behaveWell();
  await press(screen.getAllByText('Try again').at(-1));
  await waitFor(() => expect(screen.getAllByText('Your employer pays this premium.')).toHaveLength(2));
  expect(screen.queryByText('$310.00')).toBeNull();
});

test('plans are compared thing by thing; what one lacks is said', async () => {
  await signIn('emil');
  await act(() => NavigationService.navigate('prebillComparision'));
  await press(await shown('What you pay'));
  expect(screen.getByLabelText(/: \$2,000\. Your New \d{4} Plan: \$2,000$/)).toBeTruthy();
});

test('a comparison that fails is told once, and can be asked for again', async () => {
  await signIn('emil');
  orderMisbehaviour({ operation: 'getComparision', status: 500, once: true });
  await act(() => NavigationService.navigate('prebillComparision'));
  await shown(/^Oops! Looks like this service/);
  await press(await shown('OK'));
  await press(await shown('Try again'));
  await shown('In-Network Comparison');
});

test('who may only look at somebody’s plan reads the offer, and confirms nothing', async () => {
  await signIn('fay');
  await act(() => NavigationService.navigate('prebill'));
  await shown('Bea doesn’t have to do anything.');
  expect(screen.queryByText(/^Keep (it for|my plan)/)).toBeNull();
});
