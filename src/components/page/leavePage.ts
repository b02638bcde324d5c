import type { Store } from '@reduxjs/toolkit';
import { getLanguageContent } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { sendOlderEvent } from '@/services/analytics';
import { changeOverlayVisible, creatorOf } from '@/slices/actions';
import { showAlert } from '../feedback/showAlert';

/** What features know of the page that the member leaves. The code of some has not loaded. */
interface Known {
  DoctorMatch?: { wizardResults?: boolean };
  appointmentScheduling?: { appointmentSchedulingSuccess?: unknown };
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

const leaveBooking: Leave = store => {
  if (store.getState().appointmentScheduling?.appointmentSchedulingSuccess) return goBack(store);
  const texts = getLanguageContent(store.getState()).appointmentScheduling;
  const giveUp = () => {
    sendOlderEvent(
      'Book Appointment',
      'Cancel Appointment Process',
      'Clicked ok Button to Cancel Appointment Process',
    );
    goBack(store);
  };
  showAlert({
    title: texts.bookAppointmentTitle,
    message: texts.bookAppointmentCancelText,
    buttons: [
      { title: texts.cancelButton, cancels: true },
      { title: texts.okButton, onPress: giveUp },
    ],
    dismissable: false,
  });
};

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
  ['appointmentScheduling', leaveBooking],
]);

/** The way back from the page of a route: the same for its header and for the back button of the phone or browser. */
export function leavePage(store: Parameters<Leave>[0], { comingFrom }: { comingFrom?: string } = {}) {
  store.dispatch(changeProviderName(''));
  const isScheduling = store.getState().payment?.navScheduleVal === 'schedule';
  const leave = WAYS.get(comingFrom) ?? (isScheduling ? leaveSchedule : goBack);
  leave(store);
}
