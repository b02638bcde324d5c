import PhoneIncoming from 'lucide-react-native/icons/phone-incoming';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { RowCard } from '@/components/cards/Card';
import { FactRow } from '@/components/cards/FactRow';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { AppText } from '@/components/text/AppText';
import { formatDate } from '@/format/formatDate';
import { formatPhoneNumber } from '@/format/formatPhoneNumber';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { sendScreenView } from '@/services/analytics';
import type { BookedAppointment } from '@/services/member/appointments';
import { fill } from '@/texts/fill';
import { booking } from '../state';
import { Wishes } from '../time/Wishes';
import type { OpenVisit } from '../visit/useVisit';
import { VisitPage } from '../visit/VisitPage';
import { leaveBooking } from './leaveBooking';
import { OfficeRows } from './OfficeRows';
import { OwnAnswers } from './OwnAnswers';
import { VisitRating } from './VisitRating';

/**
 * Confirms that the office has received the member's preferred times. Nothing is booked yet, and the texts must not
 * suggest that it is.
 */
export function AskedForVisit({ visit, answer }: { visit: OpenVisit; answer: BookedAppointment }) {
  const language = useLanguage();
  const texts = useTexts('appointmentScheduling');
  const { appointmentSchedulingTime: choice, appointmentSchedulingContact: reach } = useSelector(
    booking.read,
  );
  useEffect(() => sendScreenView('Landed on Appointment confirmation page'), []);
  const day = formatDate(answer.answersBy, 'weekday', { language });
  const ways = [formatPhoneNumber(reach?.mobile), reach?.email].filter(Boolean).join(' · ');
  return (
    <VisitPage
      visit={visit}
      name="asked"
      title={texts.nothingBooked}
      onBack={leaveBooking}
      bottom={<AppButton title={texts.done} onPress={leaveBooking} />}
    >
      <MessageBanner level="warning">{texts.waitingForOffice}</MessageBanner>
      <AppText>{fill(texts.officeChooses, { name: visit.provider.providerDisplayName ?? '' })}</AppText>
      <Wishes times={choice?.timeList ?? []} />
      <AppText variant="note">{texts.keepFree}</AppText>
      <SectionHeading title={texts.whatHappensNext} />
      <RowCard>
        <FactRow
          icon={PhoneIncoming}
          title={day ? fill(texts.hearBy, { day }) : texts.hearSoon}
          note={ways}
        />
      </RowCard>
      <AppText variant="bodyBold">{texts.noWord}</AppText>
      <OfficeRows visit={visit} />
      <OwnAnswers />
      <VisitRating visit={visit} />
    </VisitPage>
  );
}
