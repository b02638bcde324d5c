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
  /** The price on show is one from outside of the network: no reason to keep somebody. */
  isOutside: boolean;
  choice: ReturnType<typeof useChoosePhysician>;
  /** The member has put the provider on the care team, or taken them off it. */
  onSaved: (end: SaveEnd) => void;
}

/** Makes the provider one of the member's own: on the care team, and as the doctor whom they see first. */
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
  /** Equally wide: their words change with a press, and nothing moves then. */
  choices: { flexDirection: 'row', gap: 10 },
});
