import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { holdClock } from '@/app/clockForTest';
import type { Contract } from '@/services/member/session';
import { login } from '@/session/login';
import { usePriceEnd } from './usePriceTime';

/** The deductible is partly paid, so care costs less now than it will in the next plan year. */
const lowered = { inNetworkMemberDeductible: { max: 1500, firstBar: 1125, secondBar: 375 } };

test('a lower price ends with the year of the plan, which need not begin in January', async () => {
  holdClock('11-20');
  const year = new Date().getFullYear();
  const contract: Partial<Contract> = {
    effectiveDate: `${year}-01-01`,
    planEffectiveDate: `${year - 1}-07-01`,
  };
  const root = {
    login: { ...login.initialState, userInterstitialSuccess: { mobileContracts: [contract] } },
  };
  const store = legacy_createStore(() => root);
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  const { result } = await renderHook(() => usePriceEnd(lowered), { wrapper });
  expect(result.current).toEqual(new Date(year + 1, 5, 30));
});
