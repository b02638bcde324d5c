import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useFindCareEvent } from '@/care/useFindCareEvent';
import { AppButton } from '@/components/buttons/AppButton';
import { AppText } from '@/components/text/AppText';
import { getMedicareStatus } from '@/member/memberFlags';
import { useTexts } from '@/member/texts';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';

/** The plan's pages about medicines, which somebody else runs. */
export function PharmacyHelp() {
  const texts = useTexts('pharmacy');
  const hasMedicare = useSelector(getMedicareStatus);
  const { navigate } = useModule<CareScreens>();
  const report = useFindCareEvent();
  const link = hasMedicare ? texts.pharmacyResourcesLinkOrv : texts.pharmacyResourcesLink;
  const open = () => {
    sendEvent('modal_view', { modal_name: 'pharmacy resources', modal_location: 'triage pharmacy' });
    report('Pharmacy', 'PHARMACY_RESOURCES');
    navigate('Disclaimer', { link });
  };
  return link ? (
    <View style={styles.line}>
      <AppText>{texts.pharmacyResourcesText}</AppText>
      <AppButton kind="link" title={texts.pharmacyResources} onPress={open} />
    </View>
  ) : null;
}

const styles = StyleSheet.create({ line: { alignItems: 'flex-start' } });
