import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, screen, waitFor } from '@testing-library/react-native';
import { dashboard } from '@/member/dashboard';
import { getCurrentSelectedContract } from '@/member/plan/contracts';
import { NavigationService } from '@/navigation/NavigationService';
import type { Delegation } from '@/services/member/session';
import { type InterstitialRecord, login } from '@/session/login';
import { memberOf } from '../../sandbox/members/accounts';
import { changeRight } from '../../sandbox/members/openPlan';
import { forgetAll } from '../../sandbox/memory';
import { enter, openApp, pageIs } from './appForTest';
import { RootContainer } from './RootContainer';
import { press } from './signedInForTest';

const member = (name: string) => memberOf(name) as NonNullable<ReturnType<typeof memberOf>>;
const notice = /your session rights have changed/;

test('whoever may no longer act for somebody learns it at the first refusal, and keeps nothing of that plan', async () => {
  forgetAll();
  const { store, asked, refuse } = await openApp(<RootContainer />);
  await enter(store, 'fay');
  await pageIs('home');
  // Bea has never shared this data.
  await act(() => store.dispatch(dashboard.actions.getCarouselRequest({} as never)));
  await act(async () => {});
  expect(asked.filter(call => call === 'POST /interstitial/v1/usercontract for fay').length).toBeGreaterThan(
    1,
  );
  expect(screen.queryByText(notice)).toBeNull();

  changeRight(member('fay'), member('bea'), 'none');
  // The check gets no answer, so nothing may change yet.
  const answerAgain = refuse('POST /interstitial/v1/usercontract', 503);
  await act(() => NavigationService.navigate('claims'));
  await screen.findByText('You can’t see this');
  answerAgain();
  await AsyncStorage.setItem('primary.of her plan', 'sealed');
  await act(() => NavigationService.navigate('benefits'));
  await screen.findByText(notice);
  const keptAnswers = async () => (await AsyncStorage.getAllKeys()).filter(key => key.startsWith('primary.'));
  await waitFor(async () => expect(await keptAnswers()).toEqual([]));
  expect(login.read(store.getState()).userInterstitialSuccess).toBeNull();
  expect(dashboard.read(store.getState())).toEqual(dashboard.initialState);
  await press(screen.getByText('OK'));
  await pageIs('login');
});

test('plans keep their names when their list comes anew in another order, and a session whose plan is gone ends', async () => {
  forgetAll();
  const { store } = await openApp(<RootContainer />);
  await enter(store, 'fay');
  await pageIs('home');
  const lists = login.read(store.getState()).userInterstitialSuccess as InterstitialRecord;
  const [bea] = lists.delegations;
  const tellAnew = (...delegations: Partial<Delegation>[]) =>
    act(async () => {
      const answer = { ...lists, delegations: delegations as Delegation[] };
      store.dispatch(login.actions.requestUserInterstitialSuccess(answer));
    });
  await tellAnew({ partyId: 'P2001', planId: 'PL2001' }, bea as Delegation);
  expect(getCurrentSelectedContract(store.getState())).toMatchObject({ partyId: bea?.partyId });
  expect(screen.queryByText(notice)).toBeNull();
  await tellAnew({ partyId: 'P2001', planId: 'PL2001' });
  expect(screen.getByText(notice)).toBeOnTheScreen();
});
