import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { AppText } from '@/components/text/AppText';
import { getOrvStatus } from '@/member/contracts';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';

interface Person {
  name?: string;
  providerKey?: string;
  providerSpecialtyDesc?: string;
}

/** Providers who belong to this one. Each name opens its own page, except on Medicare plans. */
export function People({ people }: { people: readonly Person[] }) {
  const { navigate } = useModule<CareScreens>();
  const isMedicare = useSelector(getOrvStatus);
  const open = (providerKey: string) => {
    sendEvent('provider detail scenario', 'navigating to provider detail', 'provider details page');
    navigate('providerDetails', { providerKey });
  };
  return people.map(({ name = '', providerKey, providerSpecialtyDesc }) =>
    name ? (
      <View key={`${providerKey} ${name}`}>
        {providerKey && !isMedicare ? (
          <AppButton kind="link" title={name} onPress={() => open(providerKey)} style={styles.name} />
        ) : (
          <AppText>{name}</AppText>
        )}
        {providerSpecialtyDesc && !isMedicare ? (
          <AppText variant="note">{providerSpecialtyDesc}</AppText>
        ) : null}
      </View>
    ) : null,
  );
}

const styles = StyleSheet.create({ name: { alignSelf: 'flex-start' } });
