import { StyleSheet, View } from 'react-native';
import type { useChoosePhysician } from '@/care/physician/useChoosePhysician';
import { RightsMissing } from '@/care/provider/RightsMissing';
import type { SaveEnd } from '@/care/provider/useSaveProvider';
import type { ProviderFacts } from '@/care/selectors';
import type { ProviderDetailsRecord } from '@/services/member/providerRecords';
import { CareTeamChoice } from './CareTeamChoice';
import { PhysicianChoice } from './PhysicianChoice';

interface OwnTeamProps {
  provider: ProviderDetailsRecord & ProviderFacts;
  /** The price shown is from outside the network, which is no reason to save the provider. */
  isOutside: boolean;
  choice: ReturnType<typeof useChoosePhysician>;
  /** Called after the provider has been added to the care team or removed from it. */
  onSaved: (end: SaveEnd) => void;
}

/** Buttons to add the provider to the care team, and to choose them as the primary care physician. */
export function OwnTeam({ provider, isOutside, choice, onSaved }: OwnTeamProps) {
  return (
    <>
      <RightsMissing />
      <View style={styles.choices}>
        <CareTeamChoice provider={provider} disabled={isOutside} onEnd={onSaved} />
        <PhysicianChoice provider={provider} choice={choice} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  /** Equally wide, so that nothing moves when a press changes their text. */
  choices: { flexDirection: 'row', gap: 10 },
});
