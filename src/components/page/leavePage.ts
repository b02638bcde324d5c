import type { Store } from 'redux';
import { NavigationService } from '@/navigation/NavigationService';
import { changeOverlayVisible, creatorOf } from '@/slices/actions';
import { readFeature } from '@/slices/featureState';

const changeProviderName = creatorOf<string>('CHANGE_PROVIDER_NAME');
const actionWizardResults = creatorOf<boolean>('ACTION_WIZARD_RESULTS');

type Leave = (store: Pick<Store<object>, 'dispatch' | 'getState'>) => void;

const toHome = () => NavigationService.returnTo('home');

const goBack: Leave = ({ dispatch }) => {
  dispatch(changeOverlayVisible(false));
  NavigationService.goBack();
};

const leaveMatches: Leave = store =>
  readFeature(store.getState(), 'DoctorMatch')?.wizardResults
    ? store.dispatch(actionWizardResults(false))
    : goBack(store);

/** Pages that open in between don't lead back to what is below them. */
const WAYS = new Map<string | undefined, Leave>([
  ['Welcome', toHome],
  ['message', toHome],
  ['prebillThankyou', () => NavigationService.openPages({ name: 'home' })],
  ['findDoctorMatch', leaveMatches],
]);

/** Goes back from a route's page, both from its header and by the phone's or browser's back button. */
export function leavePage(store: Parameters<Leave>[0], { comingFrom }: { comingFrom?: string } = {}) {
  store.dispatch(changeProviderName(''));
  const leave = WAYS.get(comingFrom) ?? goBack;
  leave(store);
}
