import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { inTime } from '@/native/inTime';
import { useKeptState } from '@/navigation/useModule';
import { myCareTeam } from '../state';
import { OutOfStateDialog } from './OutOfStateDialog';
import { useStateCheck } from './useStateCheck';

const PATIENCE = 2000;

/** Nobody waits for long at a press: the results know about other states too. */
const soon = <Answer,>(answer: Promise<Answer>) =>
  inTime(answer, new Error('late'), PATIENCE).catch(() => undefined);

/**
 * Goes on to a search only where the plan's network is. Elsewhere the `notice`, which the screen draws, says what the
 * member can do. Only the last press counts, and none once the member has left the screen.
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
    // The results ask for a place where none is known yet.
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
        // Some members live there: they need to be told once.
        setAccepted(myCareTeam.read(store.getState()).ChangeSelectedLocation?.address ?? '');
        waiting.goOn();
      }}
    />
  ) : null;
  return { whenInState, notice };
}
