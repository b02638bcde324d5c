import CalendarCheck from 'lucide-react-native/icons/calendar-check';
import { type CardAction, CardActions } from '@/care/provider/CardActions';
import { useReachActions } from '@/care/provider/useReachActions';
import { useWantedEvent } from '@/care/useFindCareEvent';
import { useCall } from '@/components/outside/useCall';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/services/analytics';
import { useIsBookable } from '../details/useIsBookable';
import { CompareRow } from './CompareRow';
import type { Column } from './useComparison';

/** Buttons to book a visit with one of the compared providers, or to call them. */
export function CompareContact({ columns }: { columns: readonly Column[] }) {
  const texts = useTexts('providerSearch');
  const dial = useCall();
  const reach = useReachActions();
  const isBookable = useIsBookable();
  const tell = useWantedEvent();

  const book = (provider: Column['details']) => {
    sendEvent('compare detail scenario', 'book an appointment', 'navigating to appointment scheduling');
    tell('Provider_Compare', 'FIND_CARE_APPT_SCHEDULING');
    NavigationService.navigate('appointmentScheduling', { address: provider });
  };
  const call = (number: string) => {
    sendEvent('compare detail scenario', 'book an appointment', 'making call');
    tell('Provider_Compare', 'Call_Button');
    dial(number);
  };
  const actionsOf = (provider: Column['details']): CardAction[] =>
    isBookable(provider)
      ? [
          {
            icon: CalendarCheck,
            title: texts.bookShort,
            label: texts.providerBookAppointment,
            onPress: () => book(provider),
          },
        ]
      : reach({ telephoneNumber: provider.telephoneNumber, onCall: call });
  return (
    <CompareRow columns={columns} isInCard={false}>
      {({ details }) => (
        <CardActions name={details.displayName ?? ''} actions={actionsOf(details)} isInCard={false} />
      )}
    </CompareRow>
  );
}
