/*
 * Logs the prebill page once on mount and returns one function for each step the member can take.
 * The functions read the store when they are called, so a step event describes the state at that
 * moment. The constant and the counter are exported because the comparison page logs its landing
 * with them too.
 */
import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import { trackVisit } from '@/member/trackVisit';
import { NavigationService } from '@/navigation/NavigationService';
import { sendOlderEvent, sendScreenView } from '@/services/analytics';
import { stepEvent } from './state';
import { useRenewal } from './useRenewal';

export const RENEWAL = 'PREBILLRENEWPLAN';
export const count = (action: string, label: string) => sendOlderEvent('prebill scenario', action, label);

/** The member's actions for the offer, which also log each step. */
export function useSteps() {
  const store = useStore<object>();
  const { dispatch, getState } = store;
  const renew = useRenewal();
  const open = useEffectEvent(() => {
    sendScreenView('prebill');
    count('show prebill page', 'on mount of prebill page');
  });
  useEffect(() => open(), []);
  return {
    tellOpened: () => void dispatch(stepEvent(getState(), 'opened')),
    compare: () => {
      sendScreenView('prebill');
      trackVisit(store, RENEWAL);
      count('show compare page', 'on click of compare plans');
      dispatch(stepEvent(getState(), 'comparesPlans'));
      NavigationService.navigate('prebillComparision');
    },
    renew: () => {
      trackVisit(store, RENEWAL);
      count('on click renew coverage', 'clicking renew my covergae on prebill page');
      // Not awaited, so the thank-you page opens at once. useRenewal notes the signed-in member
      // before its first wait, and later looks at the current route to decide whether a failure
      // needs an alert.
      void renew();
      dispatch(stepEvent(getState(), 'renews'));
      NavigationService.navigate('prebillThankyou', { comingFrom: 'prebillThankyou' });
    },
  };
}
