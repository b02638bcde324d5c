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
 * Follows whatever the member presses on the home. Screens with links that leave the app say how they ask for the
 * member's consent; once it is given they press "acceptedTerms".
 */
export function useGoToPage(askTerms?: AskTerms) {
  const store = useStore<object>();
  const call = useCall();
  return (press: Press) => {
    for (const step of resolve(press, getFacts(store.getState()))) take(step, store, call, askTerms);
  };
}
