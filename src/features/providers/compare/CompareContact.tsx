import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { getFindCareFlags } from '@/care/selectors';
import { useWantedEvent } from '@/care/useFindCareEvent';
import { AppButton } from '@/components/buttons/AppButton';
import { useCall } from '@/components/outside/useCall';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/services/analytics';
import type { ProviderDetailsRecord } from '@/services/member/providerRecords';
import { isBookable } from '../details/isBookable';

/** Books a visit with one of the compared, or calls them. */
export function CompareContact({ provider }: { provider: ProviderDetailsRecord }) {
  const texts = useTexts('providerSearch');
  const dial = useCall();
  const flags = useSelector(getFindCareFlags);
  const tell = useWantedEvent();
  const { displayName = '', telephoneNumber } = provider;

  const book = () => {
    sendEvent('compare detail scenario', 'book an appointment', 'navigating to appointment scheduling');
    tell('Provider_Compare', 'FIND_CARE_APPT_SCHEDULING');
    NavigationService.navigate('appointmentScheduling', { address: provider });
  };
  const call = (number: string) => {
    sendEvent('compare detail scenario', 'book an appointment', 'making call');
    tell('Provider_Compare', 'Call_Button');
    dial(number);
  };
  if (isBookable(provider, flags))
    return (
      <AppButton
        kind="smallLink"
        startsLeft
        style={styles.button}
        title={texts.providerBookAppointment}
        label={`${texts.providerBookAppointment}, ${displayName}`}
        onPress={book}
      />
    );
  return telephoneNumber ? (
    <AppButton
      kind="smallLink"
      startsLeft
      style={styles.button}
      title={`${texts.call} ${telephoneNumber}`}
      onPress={() => call(telephoneNumber)}
    />
  ) : null;
}

const styles = StyleSheet.create({ button: { alignSelf: 'flex-start' } });
