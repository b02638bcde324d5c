import { useDispatch } from 'react-redux';
import { startStopwatch } from '@/native/device/stopwatch';
import { TIME_TO_LEAVE } from '@/native/device/timeToLeave';
import { login } from '@/session/login';
import { useIdleTimer } from '@/session/useIdleTimer';

/** In minutes without use. Somebody who is still typing may have to think. */
const REST = { typed: 5, sent: 2 };

/**
 * For pages with something that proves who somebody is, such as a code or an answer: whoever comes next could go on
 * from there. So the page is cleared soon if nobody uses it.
 */
export function useProof(proof: keyof typeof REST | null) {
  const dispatch = useDispatch();
  const clearPage = () => dispatch(login.actions.sessionIdle());
  useIdleTimer(proof && REST[proof], clearPage);
  /** Call it when the proof is sent, and `goOn` with the next step: the device may have slept meanwhile. */
  return () => {
    const passed = startStopwatch();
    return (goOn: () => void) => (passed() < TIME_TO_LEAVE ? goOn() : clearPage());
  };
}
