import { hasPassed } from '@/care/careTeam';
import { AppText } from '@/components/text/AppText';
import { formatDate } from '@/format/formatDate';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { fill } from '@/texts/fill';

interface AccessLineProps {
  access?: 'view' | 'edit' | null;
  /** The last day, if the member has set one. */
  until?: string;
  /** The person has been invited, and can't see anything until they accept. */
  isInvited?: boolean;
}

/** A person's access to the member's plan, and its last day, on one line. */
export function AccessLine({ access, until, isInvited = false }: AccessLineProps) {
  const texts = useTexts('myAccount');
  const date = formatDate(until, 'long', { language: useLanguage() });
  if (!access) return null;
  if (date && hasPassed(until)) return <AppText variant="note">{fill(texts.accessEnded, { date })}</AppText>;
  const isEditor = access === 'edit';
  const now = isEditor ? texts.caregiverAccessRadioSubHeader2 : texts.caregiverAccessRadioSubHeader1;
  const later = isEditor ? texts.willAct : texts.willLook;
  return (
    <AppText variant="note">
      <AppText variant="smallBold">
        {isEditor ? texts.caregiverAccessRadioHeader2 : texts.caregiverAccessRadioHeader1}
      </AppText>
      {` · ${isInvited ? later : now}`}
      {date ? ` ${fill(texts.accessUntil, { date })}` : null}
    </AppText>
  );
}
