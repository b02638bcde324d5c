import CloudOff from 'lucide-react-native/icons/cloud-off';
import { StyleSheet, View } from 'react-native';
import { BoldText } from '@/components/text/BoldText';
import { Icon } from '@/components/text/Icon';
import { useTexts } from '@/member/texts';

/** Tells a new member that the first steps will be here later. */
export function UBYPUnavailable() {
  const { ubypUnavailableTitle } = useTexts('unBoxYourPlan');
  return (
    <View style={styles.notice}>
      <Icon of={CloudOff} size={40} />
      <BoldText>{ubypUnavailableTitle}</BoldText>
    </View>
  );
}

const styles = StyleSheet.create({ notice: { alignItems: 'center', gap: 10 } });
