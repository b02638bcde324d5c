/*
 * Lists the pharmacies found by usePharmacySearch, each with its distance and an address that can
 * be pressed for directions. The search's state decides what appears: an empty result removes the
 * whole section, and other states go to PageState together with the retry. Each pharmacy leaves
 * out its name, address or distance if that is missing.
 */
import MapPin from 'lucide-react-native/icons/map-pin';
import { StyleSheet, View } from 'react-native';
import { handleMaps } from '@/components/outside/handleMaps';
import { PageState } from '@/components/page/PageState';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { addressLines } from '@/member/addressLines';
import { useTexts } from '@/member/texts';
import type { NearPharmacy } from '@/services/member/onboarding';
import { colors } from '@/themes/colors';
import { usePharmacySearch } from './usePharmacySearch';

/** The pharmacies closest to the member's home. Hidden if there are none. */
export function NearPharmacies() {
  const { state, pharmacies, retry } = usePharmacySearch();
  if (state === 'empty') return null;
  // The key joins name and address because branches of a chain can share a name.
  return (
    <PageState state={state} onRetry={retry}>
      {pharmacies.map(pharmacy => (
        <Pharmacy key={`${pharmacy.displayName} ${pharmacy.addressLine1}`} {...pharmacy} />
      ))}
    </PageState>
  );
}

function Pharmacy({ displayName, distance, ...place }: NearPharmacy) {
  const texts = useTexts('unBoxYourPlan');
  const { getDirections } = useTexts('providerSearch');
  // The pharmacy calls this field zipCode, but addressLines takes it as postalCode. The result is
  // both the visible address and the end of the label for screen readers, which starts with the
  // words for directions.
  const address = addressLines({ ...place, postalCode: place.zipCode });
  return (
    <View style={styles.pharmacy}>
      <View>
        <AppText variant="smallBold">{texts.closestInNetwork}</AppText>
        <AppText variant="note">{texts.inNetworkpharmacy}</AppText>
      </View>
      {displayName ? <AppText variant="bodyBold">{displayName}</AppText> : null}
      {place.addressLine1 ? (
        <AppText aria-label={`${getDirections}, ${address}`} onPress={() => handleMaps(place)}>
          {address}
        </AppText>
      ) : null}
      {distance ? (
        <View style={styles.distance}>
          <Icon of={MapPin} size={18} color={colors.iconPrimary} />
          <AppText variant="small" style={styles.words}>
            {`${distance} ${texts.distanceFromPrimaryAddress}`}
          </AppText>
        </View>
      ) : null}
    </View>
  );
}

/**
 * The words take the width left beside the pin, so a long text wraps there.
 */
const styles = StyleSheet.create({
  pharmacy: { gap: 8, paddingTop: 15, borderTopWidth: 1, borderTopColor: colors.listSeparatorPrimary },
  distance: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  words: { flex: 1 },
});
