import { useContactEvent } from '../useContactEvent';
import type { ContactKind, ContactPress, TellContact } from './kinds';

const RESEND = 'EDIT PHONE NUMBER VERIFICATION RESEND CODE';

/** The actions that the plan's log supports. */
const EVENTS: Readonly<Record<ContactKind, Partial<Record<ContactPress, string>>>> = {
  email: { save: 'EDIT EMAIL SAVE', resend: 'EDIT EMAIL VERIFICATION RESEND CODE' },
  mobile: {
    save: 'EDIT MOBILE CELL PHONE NUMBER SAVE',
    cancel: 'EDIT MOBILE CELL PHONE NUMBER CANCEL',
    resend: RESEND,
  },
  home: { save: 'EDIT HOME LANDLINE NUMBER SAVE', cancel: 'EDIT HOME LANDLINE NUMBER CANCEL' },
};

/** Logs presses on the account's own page. */
export function useContactLog(): TellContact {
  const tell = useContactEvent();
  return (press, kind) => {
    const event = EVENTS[kind][press];
    if (event) tell(event);
  };
}
