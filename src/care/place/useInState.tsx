import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { inTime } from '@/native/inTime';
import { useKeptState } from '@/navigation/useModule';
import { myCareTeam } from '../state';
import { OutOfStateDialog } from './OutOfStateDialog';
import { useStateCheck } from './useStateCheck';

const PATIENCE = 2000;

/**
 * Gives up soon, because members don't expect to wait after a press, and the results check for other states as well.
 */
const soon = <Answer,>(answer: Promise<Answer>) =>
  inTime(answer, new Error('late'), PATIENCE).catch(() => undefined);

/**
 * Continues to a search only if the place is in the plan's network area. Otherwise the `notice`, which the screen must
 * render, shows the options. Only the last press counts, and none after the member has left the screen.
 */
export function useInState({ onEstimate }: { onEstimate?: () => void } = {}) {
  const store = useStore<object>();
  const check = useStateCheck();
  const [waiting, setWaiting] = useState<{ goOn: () => void }>();
  const [accepted, setAccepted] = useKeptState('accepted place', '');
  const latest = useRef(0);
  useEffect(
    () => () => {
      latest.current = -1;
    },
    [],
  );

  const whenInState = async (goOn: () => void) => {
    latest.current += 1;
    const run = latest.current;
    const address = myCareTeam.read(store.getState()).ChangeSelectedLocation?.address;
    // If no place is known yet, the results will ask for one.
    const found = address && address !== accepted ? await soon(check(address)) : undefined;
    if (latest.current !== run) return;
    if (found?.isOutOfState) setWaiting({ goOn });
    else goOn();
  };
  const notice = waiting ? (
    <OutOfStateDialog
      onClose={() => setWaiting(undefined)}
      onEstimate={onEstimate}
      onGoOn={() => {
        // Some members live there, so they are told only once.
        setAccepted(myCareTeam.read(store.getState()).ChangeSelectedLocation?.address ?? '');
        waiting.goOn();
      }}
    />
  ) : null;
  return { whenInState, notice };
}
