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
  askAndSignOut(dispatch, {
    origin,
    question: (leave, stay) =>
      showAlert({
        title,
        message,
        buttons: [
          { title: no, cancels: true, onPress: stay },
          { title: yes, onPress: leave },
        ],
        // A press beside it may be a slow second one on the same button.
        dismissable: 'byKey',
        onDismiss: stay,
      }),
  });
