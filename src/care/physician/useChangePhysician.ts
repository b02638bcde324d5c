import { useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useSending } from '@/components/form/useSending';
import { formatDate } from '@/format/formatDate';
import { dashboard } from '@/member/dashboard';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import type { CareTeamOutcome } from '@/services/member/careTeamRecords';
import type { StandardFailure } from '@/slices/call';
import { reasonOf } from '../calls/answers';
import { getHmoOrPpo, type ProviderFacts } from '../selectors';
import { myCareTeam } from '../state';

const { actions } = myCareTeam;
const isoDay = (date?: string | Date) => formatDate(date, 'yyyy-MM-dd') ?? undefined;

export interface Confirmation {
  physicianName?: string;
  /** The relative whose physician it is. Omitted for the member. */
  relative?: string;
  pcpSuccessConfirmationNumber?: string;
  /** The day from which the new physician is valid. Without it, that is today. */
  pcpSuccessConfirmationDate?: string;
}

interface Refusal {
  /** The back end's reason code. */
  reason: string;
  /** The reason in the member's language. */
  message?: string;
}

interface PhysicianChange {
  /** The relative whose physician it is, by their number on the contract. Omitted for the member. */
  personNum?: string;
  onChanged: (confirmation: Confirmation) => void;
  onFailed: () => void;
}

/** Changes the primary care physician. With HMO plans, the change takes effect on a day that the member chooses. */
export function useChangePhysician({ personNum, onChanged, onFailed }: PhysicianChange) {
  const dispatch = useDispatch();
  const plan = useSelector(getHmoOrPpo);
  const ownNumber = useSelector((root: object) => myCareTeam.read(root).PeoplePickerValue?.value);
  const partyId = useSelector((root: object) => dashboard.read(root).partyId);
  const language = useLanguage().toUpperCase();
  const texts = useTexts('careTeam');
  const sent = useRef<{ provider: ProviderFacts; day?: string }>(undefined);
  const [refusal, setRefusal] = useState<Refusal>();

  const lookAgain = () => {
    const isOwn = !personNum || personNum === ownNumber;
    dispatch(
      actions.actionCareTeamRequest({ partyId, plan, ...(isOwn ? undefined : { personNo: personNum }) }),
    );
  };
  const rules = {
    isWritten: false,
    words: {
      sent: texts.pcpChanged,
      refused: texts.pcpModalErrorDesc,
      unknown: texts.pcpOtherModalErrorDesc,
    },
    succeeded: (answer: CareTeamOutcome | null) => {
      // Only the member's own team is reloaded automatically.
      if (personNum && personNum !== ownNumber) lookAgain();
      onChanged({
        physicianName: sent.current?.provider.displayName,
        pcpSuccessConfirmationNumber: answer?.data?.confirmationNumber,
        pcpSuccessConfirmationDate: sent.current?.day,
      });
    },
    failed: (end: 'refused' | 'unknown', failure?: unknown) => {
      if (end === 'unknown') return;
      const { response, message } = (failure ?? {}) as Partial<StandardFailure>;
      setRefusal({ reason: String(reasonOf(response?.data) ?? ''), message });
      onFailed();
    },
  };
  const hmo = useSending(actions.actionAddHMORequest, rules);
  const ppo = useSending(actions.actionAddPPORequest, rules);

  const send = (provider: ProviderFacts, day?: string) => {
    const { firstName, middleName, lastNameOrBusinessName: lastName } = provider;
    sent.current = { provider, day };
    if (plan === 'HMO')
      return hmo.send({
        ostrelcvProviderId: provider.ostrelcProviderID,
        providerFirstName: firstName,
        providerLastName: lastName,
        requestEffectiveDate: isoDay(day),
        tarnellAssignedSuffixNumber: provider.tarnellAssignedSuffixNumber,
        language,
        personNumber: personNum ?? ownNumber,
        plan,
        partyId,
      });
    return ppo.send({
      providerId: provider.providerKey,
      firstName,
      middleName,
      lastName,
      effectiveDate: isoDay(day ?? new Date()),
      addressKey: provider.providerAddressKey,
      tarnellAssignedNumber: provider.tarnellAssignedNumber,
      nationalProviderNumber: provider.nationalProviderNumber,
      tarnellAssignedSuffixNumber: provider.tarnellAssignedSuffixNumber,
      plan,
      partyId,
    });
  };
  const { state, findOut } = plan === 'HMO' ? hmo : ppo;
  return {
    state,
    findOut,
    /** Reloads the care team, which may have changed, for members who go on without knowing. */
    lookAgain,
    refusal,
    send,
    needsDay: plan === 'HMO',
  };
}
