/*
 * Offers one button for the next step with a provider. Booking comes first: if `useIsBookable`
 * accepts the provider, the number isn't offered, even when there is one. Without booking the
 * button calls, and without a number nothing is drawn.
 */
import CalendarCheck from 'lucide-react-native/icons/calendar-check';
import Phone from 'lucide-react-native/icons/phone';
import { useWantedEvent } from '@/care/useFindCareEvent';
import { AppButton } from '@/components/buttons/AppButton';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/services/analytics';
import type { ProviderDetailsRecord } from '@/services/member/providerRecords';
import { fill } from '@/texts/fill';
import { useIsBookable } from './useIsBookable';
import { useReach } from './useReach';

/** A button to book a visit online, if this is possible. Otherwise, a button to call. */
export function MainAction({ provider }: { provider: ProviderDetailsRecord }) {
  const texts = useTexts('providerSearch');
  const isBookable = useIsBookable();
  const tell = useWantedEvent();
  const { call } = useReach();
  const { appointmentVendorCode: vendorCode } = provider;
  // The provider's own number wins. The first address only helps out when that number is null or
  // undefined, and a missing or empty address list simply leaves no number.
  const telephoneNumber = provider.telephoneNumber ?? provider.address?.[0]?.telephoneNumber;

  // Both events are sent before the navigation starts. The whole provider record is passed on as
  // `address`, together with the vendor's code.
  const book = () => {
    sendEvent('provider detail scenario', 'book appointment', 'open book appointment');
    tell('FIND_CARE_DETAILS', 'FIND_CARE_APPT_SCHEDULING');
    NavigationService.navigate('appointmentScheduling', { address: provider, vendorCode });
  };
  if (isBookable(provider))
    return <AppButton icon={CalendarCheck} title={texts.providerBookAppointment} onPress={book} />;
  return telephoneNumber ? (
    <AppButton
      icon={Phone}
      title={fill(texts.callNumber, { number: telephoneNumber })}
      onPress={() => call(telephoneNumber)}
    />
  ) : null;
}
