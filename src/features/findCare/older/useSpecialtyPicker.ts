import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { PRIMARY_CARE } from '@/care/kinds/codes';
import { useKinds } from '@/care/search/filters/useKinds';
import { myCareTeam } from '@/care/state';
import { sendEvent } from '@/services/analytics';

const { actions } = myCareTeam;

/** Chooses a kind of care and a specialty. The choice only applies once the member confirms it. */
export function useSpecialtyPicker() {
  const dispatch = useDispatch();
  const kinds = useKinds();
  const { ChangeSelectedProviderType: kind, ChangeSelectedSpecialistType: specialty } = useSelector(
    myCareTeam.read,
  );
  const [before, setBefore] = useState<{ kind: typeof kind; specialty: typeof specialty }>();
  return {
    kinds,
    isOpen: before !== undefined,
    /** The list waits for the specialty, except for primary care, where most members don't need one. */
    isWaiting: before !== undefined && kinds.kind !== PRIMARY_CARE,
    open(value: string) {
      sendEvent('find care scenario', 'submit suggestion', 'submit suggestion');
      setBefore({ kind, specialty });
      if (value !== kinds.kind) kinds.providerTypeSelected(value);
    },
    apply: () => setBefore(undefined),
    close() {
      dispatch(actions.actionChangeSelectedProviderType(before?.kind ?? null));
      dispatch(actions.actionChangeSelectedSpecialistType(before?.specialty ?? null));
      setBefore(undefined);
    },
  };
}

export type SpecialtyPicker = ReturnType<typeof useSpecialtyPicker>;
