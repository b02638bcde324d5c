import { useEffect, useEffectEvent } from 'react';
import type { useSending } from './useSending';

/** Checks an unknown outcome once automatically. After that, the member can try again. */
export function useFirstLook({ state, look }: Pick<ReturnType<typeof useSending>, 'state' | 'look'>) {
  const lookFirst = useEffectEvent(() => void look());
  useEffect(() => {
    if (state === 'unknown') lookFirst();
  }, [state]);
}
