import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { holdForms } from '@/session/keptForms';
import { flowEnded } from '@/slices/actions';
import { forgotUserId, registration, resetPassword } from '../state';

/** What only the page that has asked needs. What is written goes on, and says how it ended. */
const QUESTIONS = [registration, resetPassword, forgotUserId].flatMap(({ calls, typeOf }) =>
  Object.values(calls).flatMap(call => ('writes' in call ? [] : typeOf(call.request))),
);

/**
 * Opens a way in for people who have not signed in. Many share a phone: nothing of the person before is left, nothing
 * stays for the next one, and what nobody touches for half an hour goes too.
 */
export function useEntry() {
  const { dispatch, getState } = useStore<object>();
  useEffect(() => {
    const { clearRegistration, changeRegistrationForm } = registration.actions;
    const { forgetAll } = holdForms(getState());
    dispatch(clearRegistration());
    dispatch(changeRegistrationForm({ startIdleTimeout: true }));
    return () => {
      for (const type of QUESTIONS) dispatch(flowEnded(type));
      dispatch(clearRegistration());
      forgetAll();
    };
  }, [dispatch, getState]);
}
