import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';

/** What somebody may do with the member's plan, in one line. */
export function AccessLine({ access }: { access?: 'view' | 'edit' | null }) {
  const texts = useTexts('myAccount');
  if (!access) return null;
  const isEditor = access === 'edit';
  const may = isEditor ? texts.caregiverAccessRadioSubHeader2 : texts.caregiverAccessRadioSubHeader1;
  return (
    <AppText variant="note">
      <AppText variant="smallBold">
        {isEditor ? texts.caregiverAccessRadioHeader2 : texts.caregiverAccessRadioHeader1}
      </AppText>
      {` · ${may}`}
    </AppText>
  );
}
