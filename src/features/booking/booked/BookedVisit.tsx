import CalendarPlus from 'lucide-react-native/icons/calendar-plus';
import IdCard from 'lucide-react-native/icons/id-card';
import Pill from 'lucide-react-native/icons/pill';
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { DualButtons } from '@/components/buttons/DualButtons';
import { RowCard } from '@/components/cards/Card';
import { FactRow } from '@/components/cards/FactRow';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { useFeedbackOnceShown } from '@/components/feedback/useFeedbackQuestion';
import { capital } from '@/format/capital';
import { formatDate } from '@/format/formatDate';
import { zonesIn } from '@/format/zones';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useTimeThere } from '@/member/useTimeThere';
import { NavigationService } from '@/navigation/NavigationService';
import { sendScreenView } from '@/services/analytics';
import { booking } from '../state';
import { dayOfSlot } from '../time/words';
import type { OpenVisit } from '../visit/useVisit';
import { VisitPage } from '../visit/VisitPage';
import { CancellationPolicyPage } from './CancellationPolicyPage';
import { leaveBooking } from './leaveBooking';
import { OfficeRows } from './OfficeRows';
import { OwnAnswers } from './OwnAnswers';
import { saveVisit } from './saveVisit';
import { VisitRating } from './VisitRating';

/** Confirms that the visit is booked. */
export function BookedVisit({ visit }: { visit: OpenVisit }) {
  const language = useLanguage();
  const timeThere = useTimeThere(zonesIn(visit.address.state));
  const texts = useTexts('appointmentScheduling');
  const general = useTexts('general');
  const [isPolicyOpen, setPolicyOpen] = useState(false);
  const { appointmentSchedulingTime: choice } = useSelector(booking.read);
  const slot = choice?.timeSlots ?? {};
  useEffect(() => sendScreenView('Landed on Appointment confirmation page'), []);
  useFeedbackOnceShown('doctorMatchResults', true);
  if (isPolicyOpen) return <CancellationPolicyPage pressedCancel={() => setPolicyOpen(false)} />;

  const day = formatDate(dayOfSlot(slot), 'weekday', { language }) ?? '';
  const time = timeThere(slot.time ?? '', dayOfSlot(slot));
  const save = () => saveVisit(slot, time, visit.provider, texts, general);
  return (
    <VisitPage
      visit={visit}
      name="booked"
      title={`${capital(day)}\n${time}`}
      onBack={leaveBooking}
      bottom={
        <DualButtons
          left={{ icon: CalendarPlus, title: texts.addToCalendar, onPress: save }}
          right={{ title: texts.done, onPress: leaveBooking }}
        />
      }
    >
      <MessageBanner level="success" title={texts.booked}>
        {texts.keepIt}
      </MessageBanner>
      <OfficeRows visit={visit} />
      <SectionHeading title={texts.whatToBring} />
      <RowCard>
        <FactRow
          icon={IdCard}
          title={texts.yourIdCard}
          link={{ title: texts.showIt, onPress: () => NavigationService.navigate('idCard') }}
        />
        <FactRow icon={Pill} title={texts.yourMedicines} />
      </RowCard>
      <MessageBanner
        title={texts.cantComeTitle}
        link={{ title: texts.cancellationPolicy, onPress: () => setPolicyOpen(true) }}
      >
        {texts.cantCome}
      </MessageBanner>
      <OwnAnswers />
      <VisitRating visit={visit} />
    </VisitPage>
  );
}
