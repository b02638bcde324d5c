import { useSelector } from 'react-redux';
import { readPhone } from '@/components/form/person/read';
import { useForm } from '@/components/form/useForm';
import { careManagement, isAtSameTime } from '@/member/careManagement';
import type { MemberPhone, ScheduledCall } from '@/services/member/careManagement';
import { needs } from './needs';
import { ownNumbers } from './ownNumbers';

/** The option to enter a number that the plan doesn't have. */
export const OTHER = 'other';

const NEW_MATTER = { need: 'schedulerOption1M', notes: '' };

export interface CallToArrange {
  appointmentData: ScheduledCall & { memberPhoneInfo: readonly MemberPhone[] };
  /** The call that this one replaces. */
  moved?: ScheduledCall;
}

/** The form for a call: the phone number and the topic. */
export function useCallForm({ appointmentData, moved }: CallToArrange) {
  const earlier = readPhone(appointmentData.phoneNumber ?? '') ?? '';
  const onFile = ownNumbers(appointmentData.memberPhoneInfo);
  const isOnFile = onFile.some(own => own.number === earlier);
  /** Rescheduling doesn't change the topic. If the app doesn't know it, the member has to choose it again. */
  const known = useSelector(careManagement.read).callMatter;
  const matter = moved ? (isAtSameTime(moved, known) ? known : null) : NEW_MATTER;
  const start = {
    choice: isOnFile ? earlier : earlier ? OTHER : (onFile[0]?.number ?? OTHER),
    typed: isOnFile ? '' : earlier,
    notes: matter?.notes ?? '',
    need: needs.find(need => need === matter?.need),
  };
  // Doesn't depend on the time, because the member may go back and choose another one.
  const about = moved ? 'moved call' : 'new call';
  const form = useForm(start, [], { about, passing: ['choice', 'typed'] });
  const { choice, typed } = form.values;
  return {
    ...form,
    /** This call replaces one whose notes the app doesn't know. */
    isUntold: matter === null,
    onFile,
    /** The number to call, or empty if there is none yet. */
    number: choice === OTHER ? (readPhone(typed) ?? '') : choice,
  };
}

export type CallForm = ReturnType<typeof useCallForm>;
