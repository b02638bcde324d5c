import { Linking } from 'react-native';
import { useStore } from 'react-redux';
import type { Store } from 'redux';
import { useCall } from '@/components/outside/useCall';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/services/analytics';
import { completeTask } from './completeTask';
import { getFacts } from './facts';
import { openPartnerApp } from './openPartnerApp';
import { type Press, resolve } from './resolve';
import type { LinkOut, Step } from './steps';

type AskTerms = (link: LinkOut) => void;

function take(step: Step, store: Store<object>, call: (number: string) => void, askTerms?: AskTerms) {
  const { dispatch } = store;
  switch (step.does) {
    case 'open':
      return NavigationService.open(step.name, step.params);
    case 'call':
      return call(step.number);
    case 'mail':
      return void Linking.openURL(`mailto:${step.address}`).catch(() => {});
    case 'openPartnerApp':
      return void openPartnerApp(store);
    case 'askTerms':
      return askTerms?.(step);
    case 'complete':
      return void completeTask(step.task, step.status, store);
    case 'dispatch':
      return void dispatch(step.action);
    case 'count':
      return sendEvent(step.event, step.params);
  }
}

/**
 * Follows any press on the home. If a link leaves the app, `askTerms` has to ask for the member's consent,
 * and then call this with "acceptedTerms".
 */
export function useGoToPage(askTerms?: AskTerms) {
  const store = useStore<object>();
  const call = useCall();
  return (press: Press) => {
    for (const step of resolve(press, getFacts(store.getState()))) take(step, store, call, askTerms);
  };
}
