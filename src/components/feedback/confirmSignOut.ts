import type { Dispatch } from 'redux';
import { askAndSignOut } from '@/session/askAndSignOut';
import { showAlert } from './showAlert';

interface Question {
  title?: string;
  message: string;
  no: string;
  yes: string;
  origin?: 'loginExpired';
}

/** Signs out if the member says yes. */
export const confirmSignOut = (dispatch: Dispatch, { title, message, no, yes, origin }: Question) =>
  showAlert({
    title,
    message,
    buttons: [
      { title: no, cancels: true },
      { title: yes, onPress: () => askAndSignOut(dispatch, { origin }) },
    ],
    // A press beside it may be a slow second one on the same button.
    dismissable: 'byKey',
  });
