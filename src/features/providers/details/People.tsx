import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { AppText } from '@/components/text/AppText';
import { getOrvStatus } from '@/member/plan/contracts';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import type { ProviderDetailsRecord } from '@/services/member/providerRecords';
import { ChoosingContext } from './choosing';

interface Person {
  name?: string;
  providerKey?: string;
  providerSpecialtyDesc?: string;
}

interface PeopleProps {
  people: readonly Person[];
  /** The provider on whose page the names appear. */
  from: ProviderDetailsRecord;
  /** These are the provider's practices, not people. */
  areGroups?: boolean;
}

/** The people who work with this provider, or their practices. Names open pages, on Medicare plans only practices do. */
export function People({ people, from: { providerAddressKey }, areGroups = false }: PeopleProps) {
  const { navigate } = useModule<CareScreens>();
  const choosing = useContext(ChoosingContext);
  const isMedicare = useSelector(getOrvStatus);
  const isLinked = Boolean(providerAddressKey) && (areGroups || !isMedicare);
  const open = (providerKey: string) => {
    sendEvent('provider detail scenario', 'navigating to provider detail', 'provider details page');
    // Their page shows this address first, because this is where they work.
    navigate('providerDetails', { ...choosing, providerKey, providerAddressKey });
  };
  return people.map(({ name = '', providerKey, providerSpecialtyDesc }) =>
    name ? (
      <View key={`${providerKey} ${name}`} style={styles.person}>
        {providerKey && isLinked ? (
          <AppButton kind="link" title={name} onPress={() => open(providerKey)} style={styles.name} />
        ) : (
          <AppText>{name}</AppText>
        )}
        {providerSpecialtyDesc && !isMedicare ? (
          <AppText variant="note" style={isLinked && styles.below}>
            {providerSpecialtyDesc}
          </AppText>
        ) : null}
      </View>
    ) : null,
  );
}

const styles = StyleSheet.create({
  person: { maxWidth: '100%' },
  name: { alignSelf: 'flex-start' },
  /** Closer to its own name than to the next one, whose touch area extends upwards. */
  below: { marginTop: -10 },
});
