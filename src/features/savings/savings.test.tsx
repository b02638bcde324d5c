import { act, screen } from '@testing-library/react-native';
import { pressText, shown, signIn } from '@/app/signedInForTest';
import { NavigationService, navigationRef } from '@/navigation/NavigationService';
import { behaveWell, orderMisbehaviour } from '../../../sandbox/misbehaviour';
import { accountsIn, maskText, pagesIn } from './records';

beforeEach(behaveWell);

async function open(member: string, params?: object) {
  await signIn(member);
  await act(() => NavigationService.navigate('hsa', params));
}

test('a member sees the savings account, and is asked before its own page opens', async () => {
  await open('ada');
  await shown('$ 2,480.50');
  expect(screen.getByText('****1920')).toBeOnTheScreen();
  expect(screen.getByText(/get a part of it back for 20\d\d\.$/)).toBeOnTheScreen();

  await pressText('Manage your account');
  await pressText('Stay here');
  await pressText('Manage your account');
  await pressText('Continue');
  expect(navigationRef.getCurrentRoute()?.params).toEqual({
    responseURL: expect.stringMatching(/savings-account$/),
  });
});

test('a failure hides nothing that did arrive, and can be tried again', async () => {
  orderMisbehaviour({ operation: 'getHsa', status: 500 });
  orderMisbehaviour({ operation: 'getMedicalLossRatios', status: 500, once: true });
  await open('ada');
  await shown('$ 2,480.50');
  expect(screen.getByText('Available balance')).toBeOnTheScreen();
  expect(screen.queryByText('Money back from your premium')).toBeNull();
  await pressText('Try again');
  await shown('Money back from your premium');
});

test.each([
  ['carl', undefined, 'No health savings yet'],
  ['emil', undefined, 'No health savings yet'],
  ['ada', { layout: 'frog', screen: 'hsa' }, 'Current balance'],
])('%s opens savings with %j and reads "%s"', async (member, params, text) => {
  await open(member, params);
  await shown(text);
});

test.each([
  ['123456789', '****56789'],
  ['1234567890', '****67890'],
  ['7', '****7'],
  ['', ''],
])('of the account number "%s" members see "%s"', (number, masked) => expect(maskText(number)).toBe(masked));

test('missing steps lead to no accounts and no pages; the first of two account pages counts', () => {
  expect(accountsIn({})).toEqual([]);
  expect(pagesIn(undefined)).toEqual({ account: '', rebates: '' });
  const endpoints = ['a', 'b'].map(url => ({ key: 'heq', url }));
  expect(pagesIn({ endpoints: [{ key: 'other', url: 'x' }, ...endpoints] }).account).toBe('a');
});
