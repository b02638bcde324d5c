import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { ProviderFacts } from '@/care/selectors';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { bookedProvider } from './provider';
import { booking } from './state';
import { Visit } from './visit/Visit';

const { beginBooking } = booking.actions;

interface AppointmentSchedulingProps {
  address?: ProviderFacts | '';
  vendorCode?: string;
}

/** Books a visit with one provider, from the reason to the calendar entry. */
export default function AppointmentScheduling({ address, vendorCode }: AppointmentSchedulingProps) {
  if (!address || !Object.keys(address).length) return <NoProvider />;
  const code = vendorCode || address.appointmentVendorCode || address.vendorCode || '';
  return <OwnBooking record={address} vendorCode={code} />;
}

/**
 * The store holds only one booking. If another doctor's page was opened above this one, the booking starts again when
 * the member returns, so that the answers for two offices are never mixed.
 */
function OwnBooking({ record, vendorCode }: { record: ProviderFacts; vendorCode: string }) {
  const { dispatch, getState } = useStore<object>();
  const isFocused = useIsFocused();
  const [provider] = useState(() => bookedProvider(record));
  const [times, setTimes] = useState(0);
  const holdsOwn = (root: object) => booking.read(root).appointmentSchedulingProvider === provider;
  const isOwn = useSelector(holdsOwn);
  useEffect(() => {
    if (!isFocused || isOwn) return;
    dispatch(beginBooking(provider));
    setTimes(before => before + 1);
  }, [isFocused, isOwn, provider, dispatch]);
  const forget = useEffectEvent(() => {
    if (holdsOwn(getState())) dispatch(beginBooking(null));
  });
  useEffect(() => () => forget(), []);
  return isOwn ? <Visit key={times} provider={provider} vendorCode={vendorCode} /> : null;
}

function NoProvider() {
  const { appointmentScheduling: title } = useTexts('appNavigation');
  const texts = useTexts('appointmentScheduling');
  return (
    <>
      <AppHeader text={title} />
      <Screen>
        <PageState
          state="empty"
          title={texts.noProviderTitle}
          message={texts.noProviderMessage}
          action={{ title: texts.findDoctor, onPress: () => NavigationService.navigate('findCare') }}
        />
      </Screen>
    </>
  );
}
