import type { Store } from '@reduxjs/toolkit';
import { NavigationService } from '@/navigation/NavigationService';
import { changeOverlayVisible, creatorOf } from '@/slices/actions';

/** What features know of the page that the member leaves. The code of some has not loaded. */
interface Known {
  DoctorMatch?: { wizardResults?: boolean };
  payment?: { navScheduleVal?: string | null };
}

const changeProviderName = creatorOf<string>('CHANGE_PROVIDER_NAME');
const actionWizardResults = creatorOf<boolean>('ACTION_WIZARD_RESULTS');
const clearTempScheduleFlag = creatorOf<undefined>('CLEAR_TEMP_SCHEDULE_FLAG');

type Leave = (store: Pick<Store<Known>, 'dispatch' | 'getState'>) => void;

const toHome = () => NavigationService.returnTo('home');

const goBack: Leave = ({ dispatch }) => {
  dispatch(changeOverlayVisible(false));
  NavigationService.goBack();
};

const leaveMatches: Leave = store =>
  store.getState().DoctorMatch?.wizardResults ? store.dispatch(actionWizardResults(false)) : goBack(store);

const leaveSchedule: Leave = ({ dispatch }) => {
  dispatch(clearTempScheduleFlag());
  NavigationService.openPages({ name: 'Payments' });
};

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
  const isScheduling = store.getState().payment?.navScheduleVal === 'schedule';
  const leave = WAYS.get(comingFrom) ?? (isScheduling ? leaveSchedule : goBack);
  leave(store);
}
