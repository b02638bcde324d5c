import { useEffect, useRef } from 'react';
import { useStore } from 'react-redux';
import { booking, type Reach } from '../state';

/**
 * Members may change their address or number in their account before they book. Then the office gets the new one, unless
 * they have entered another for this visit.
 */
export function useNewReach({ email, mobile }: Reach) {
  const { dispatch, getState } = useStore<object>();
  const known = useRef({ email, mobile });
  useEffect(() => {
    const before = known.current;
    known.current = { email, mobile };
    const held = booking.read(getState()).appointmentSchedulingContact;
    if (!held || (before.email === email && before.mobile === mobile)) return;
    const now = {
      email: held.email === before.email ? email : held.email,
      mobile: held.mobile === before.mobile ? mobile : held.mobile,
    };
    dispatch(booking.actions.appointmentSchedulingUserContact(now));
  }, [email, mobile, dispatch, getState]);
}
