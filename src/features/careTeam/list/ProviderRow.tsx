import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { ReachPlace } from '@/components/outside/ReachPlace';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import type { CareTeamProvider } from '@/services/member/careTeam';

interface ProviderRowProps {
  provider: CareTeamProvider;
  /** Left out for who may not remove them. */
  onRemove?: () => void;
}

/** A doctor or a place that the member keeps. */
export function ProviderRow({ provider, onRemove }: ProviderRowProps) {
  const { remove } = useTexts('careTeam');
  const { navigate } = useModule<CareScreens>();
  const { displayName = '', providerKey, providerAddressKey, primarySpecialty } = provider;
  const place = provider.address?.[0] ?? provider;
  const open = () =>
    providerKey &&
    navigate('providerDetails', { providerKey, addressKey: providerAddressKey, name: displayName });
  return (
    <View style={styles.row}>
      {providerKey ? (
        <AppButton kind="link" title={displayName} onPress={open} style={styles.name} />
      ) : (
        <AppText variant="bodyBold">{displayName}</AppText>
      )}
      {primarySpecialty ? <AppText variant="note">{primarySpecialty}</AppText> : null}
      <AppText variant="note">{[place.addressLine1, place.city].filter(Boolean).join(', ')}</AppText>
      <ReachPlace
        name={displayName}
        telephoneNumber={place.telephoneNumber || provider.telephoneNumber}
        place={place}
      >
        {onRemove ? (
          <AppButton kind="smallLink" title={remove} label={`${remove} ${displayName}`} onPress={onRemove} />
        ) : null}
      </ReachPlace>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingTop: 6, paddingBottom: 4 },
  name: { alignSelf: 'flex-start' },
});
