import Stethoscope from 'lucide-react-native/icons/stethoscope';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { mayEdit } from '@/care/careTeam';
import { useChoosePhysician } from '@/care/physician/useChoosePhysician';
import { AppButton } from '@/components/buttons/AppButton';
import type { ProviderDetailsRecord } from '@/services/member/providerRecords';

interface PhysicianChoiceProps {
  provider: ProviderDetailsRecord;
  /** Whose physician is chosen, when not the member's own: a number in the contract. */
  personNum?: string;
}

/** Makes a family doctor the one whom the member sees first. */
export function PhysicianChoice({ provider, personNum }: PhysicianChoiceProps) {
  const mayChoose = useSelector((root: object) => mayEdit(root, 'managePcp') || mayEdit(root, 'pcp'));
  const { choose, title, isRunning, windows } = useChoosePhysician(personNum);
  if (provider.PCPIndicator !== 'Y' || provider.isCurrentPCP || !mayChoose) return null;
  return (
    <>
      <AppButton
        kind="smallLink"
        icon={Stethoscope}
        title={title}
        busy={isRunning(provider)}
        onPress={() => choose(provider)}
        style={styles.choice}
      />
      {windows}
    </>
  );
}

const styles = StyleSheet.create({ choice: { alignSelf: 'flex-start' } });
