import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { PRIMARY_CARE } from '@/care/kinds/codes';
import { useKinds } from '@/care/search/filters/useKinds';
import { myCareTeam } from '@/care/state';
import { sendEvent } from '@/services/analytics';

const { actions } = myCareTeam;

/** A kind of care and the specialty within it, which count once the member applies them. */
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
    /** The list waits for the member's choice. Of primary care, most members need nothing narrower. */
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
