import { useSelector } from 'react-redux';
import { readPhone } from '@/components/form/person/read';
import { useForm } from '@/components/form/useForm';
import { careManagement, isAtSameTime } from '@/member/careManagement';
import type { MemberPhone, ScheduledCall } from '@/services/member/careManagement';
import { needs } from './needs';
import { ownNumbers } from './ownNumbers';

/** Chosen in place of a number that the plan knows. */
export const OTHER = 'other';

const NEW_MATTER = { need: 'schedulerOption1M', notes: '' };

export interface CallToArrange {
  appointmentData: ScheduledCall & { memberPhoneInfo: readonly MemberPhone[] };
  /** The call that this one takes the place of. */
  moved?: ScheduledCall;
}

/** What the member tells about a call: where to ring, and what it is about. */
export function useCallForm({ appointmentData, moved }: CallToArrange) {
  const earlier = readPhone(appointmentData.phoneNumber ?? '') ?? '';
  const onFile = ownNumbers(appointmentData.memberPhoneInfo);
  const isOnFile = onFile.some(own => own.number === earlier);
  /** Another time doesn't change what a call is about. Where the app doesn't know that, the member says it anew. */
  const known = useSelector(careManagement.read).callMatter;
  const matter = moved ? (isAtSameTime(moved, known) ? known : null) : NEW_MATTER;
  const start = {
    choice: isOnFile ? earlier : earlier ? OTHER : (onFile[0]?.number ?? OTHER),
    typed: isOnFile ? '' : earlier,
    notes: matter?.notes ?? '',
    need: needs.find(need => need === matter?.need),
  };
  // Whoever comes back may find another time.
  const form = useForm(start, [], { about: moved ? 'moved call' : 'new call' });
  const { choice, typed } = form.values;
  return {
    ...form,
    onFile,
    /** Where the nurse rings; empty while that isn't known. */
    number: choice === OTHER ? (readPhone(typed) ?? '') : choice,
  };
}

export type CallForm = ReturnType<typeof useCallForm>;
