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

/** Pages that were opened in passing don't lead back to what lies below them. */
const WAYS = new Map<string | undefined, Leave>([
  ['Welcome', toHome],
  ['message', toHome],
  ['prebillThankyou', () => NavigationService.openPages({ name: 'home' })],
  ['findDoctorMatch', leaveMatches],
]);

/** The way back from the page of a route: the same for its header and for the back button of the phone or browser. */
export function leavePage(store: Parameters<Leave>[0], { comingFrom }: { comingFrom?: string } = {}) {
  store.dispatch(changeProviderName(''));
  const leave = WAYS.get(comingFrom) ?? goBack;
  leave(store);
}
