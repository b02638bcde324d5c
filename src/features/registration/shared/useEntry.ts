import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { holdForms } from '@/session/keptForms';
import { flowEnded } from '@/slices/actions';
import { forgotUserId, registration, resetPassword, type TypedFields } from '../state';

/**
 * Requests whose answers only matter to the page that sent them. Requests that change something continue for a while,
 * and report their result.
 */
const QUESTIONS = [registration, resetPassword, forgotUserId].flatMap(({ calls, typeOf }) =>
  Object.values(calls).flatMap(call => ('writes' in call ? [] : typeOf(call.request))),
);

interface Visit {
  /** What was typed in this flow, while another one is open above it. */
  typed?: TypedFields | null;
}

/** The latest is last. There can be several, because the help pages link from one flow to another. */
const visits: Visit[] = [];

/**
 * Starts a flow for people who aren't signed in, with the values `brought` from another one. Phones may be shared, so
 * all data from the previous person is cleared first, and this person's data at the end or after half an hour without
 * input. True once the flow is open.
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
      void forgetAll();
    };
  }, [dispatch, getState, start]);
  return isOpen;
}
