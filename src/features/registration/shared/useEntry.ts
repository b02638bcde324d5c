import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { holdForms } from '@/session/keptForms';
import { flowEnded } from '@/slices/actions';
import { forgotUserId, registration, resetPassword, type TypedFields } from '../state';

/** What only the page that has asked needs. What is written goes on, and says how it ended. */
const QUESTIONS = [registration, resetPassword, forgotUserId].flatMap(({ calls, typeOf }) =>
  Object.values(calls).flatMap(call => ('writes' in call ? [] : typeOf(call.request))),
);

interface Visit {
  /** What was typed here, while another way in is open above. */
  typed?: TypedFields | null;
}

/** The newest last: the help pages lead from one way in to another. */
const visits: Visit[] = [];

/**
 * Opens a way in for people who have not signed in, with what they have `brought` from another one. Many share a phone:
 * nothing of the person before is left, nothing stays for the next one, and what nobody touches for half an hour goes
 * too. True once it is open.
 */
export function useEntry(brought?: TypedFields) {
  const { dispatch, getState } = useStore<object>();
  const [start] = useState(brought);
  const [isOpen, setOpen] = useState(false);
  useEffect(() => {
    const { clearRegistration, changeRegistrationForm } = registration.actions;
    const { forgetAll } = holdForms(getState());
    const visit: Visit = {};
    const below = visits.at(-1);
    if (below) below.typed = registration.read(getState()).registrationData;
    visits.push(visit);
    dispatch(clearRegistration());
    dispatch(changeRegistrationForm({ ...start, startIdleTimeout: true }));
    setOpen(true);
    return () => {
      const isOnTop = visits.at(-1) === visit;
      visits.splice(visits.indexOf(visit), 1);
      if (!isOnTop) return;
      for (const type of QUESTIONS) dispatch(flowEnded(type));
      dispatch(clearRegistration());
      const left = visits.at(-1)?.typed;
      if (left) dispatch(changeRegistrationForm(left));
      forgetAll();
    };
  }, [dispatch, getState, start]);
  return isOpen;
}
