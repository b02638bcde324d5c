import ListChecks from 'lucide-react-native/icons/list-checks';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { useTexts } from '@/member/texts';
import type { ServiceOfEstimate } from '../search/wanted';
import { SupportModal } from './SupportModal';
import { useEstimateEvent } from './useEstimateEvent';

/** Above a list of providers for one part of a treatment: a link to the whole estimate. */
export function SeeEstimate({ service }: { service: ServiceOfEstimate }) {
  const { seeEstimate } = useTexts('setsOfServicesCompare');
  const tell = useEstimateEvent('SOS_PROVIDER_SELECTION');
  const [isOpen, setOpen] = useState(false);
  const { carePathId, question } = service;
  const open = () => {
    tell('MODAL_SEE_ESTIMATE_SELECTED_PROVIDER', {
      carepathId: carePathId,
      estimateName: question.estimate,
    });
    setOpen(true);
  };
  return (
    <View style={styles.link}>
      <AppButton kind="smallLink" icon={ListChecks} title={seeEstimate} onPress={open} />
      {isOpen ? <SupportModal question={question} onClose={() => setOpen(false)} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({ link: { alignItems: 'flex-start' } });
