/*
 * Draws up to two logos for a provider as buttons, each of which explains itself in an alert. The
 * same text serves as the alert's message and as the button's label for screen readers, so the
 * image itself has an empty `alt`.
 */
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { showAlert } from '@/components/feedback/showAlert';
import { useTexts } from '@/member/texts';
import type { ProviderDetailsRecord } from '@/services/member/providerRecords';
import { isTablet, touchSize } from '@/themes/metrics';

/** The logos that a provider wears, as the back end draws them. A press tells what each means. */
export function ProviderLogos({ provider }: { provider: ProviderDetailsRecord }) {
  const texts = useTexts('providerSearch');
  const { anchorLogoCode, anchorLogoURL, virtualCareLogoURL } = provider;
  // The virtual care logo is left out on tablets, and the anchor logo needs both its code and its
  // address. On a phone, a provider with both addresses but no `anchorLogoCode` gets one logo. The
  // `flatMap` also narrows `uri` to a value that is present.
  const logos = [
    { uri: isTablet ? undefined : virtualCareLogoURL, meaning: texts.virtualIcon },
    { uri: anchorLogoCode && anchorLogoURL, meaning: texts.anchorIcon },
  ].flatMap(({ uri, meaning }) => (uri ? { uri, meaning } : []));
  if (!logos.length) return null;
  return (
    <View style={styles.logos}>
      {logos.map(({ uri, meaning }) => (
        <Pressable
          key={uri}
          role="button"
          aria-label={meaning}
          onPress={() => showAlert({ title: texts.providerSearch, message: meaning, dismissable: false })}
        >
          <Image source={{ uri }} resizeMode="contain" style={styles.logo} alt="" />
        </Pressable>
      ))}
    </View>
  );
}

/**
 * The image sets the size of the button around it, so a smaller logo would also shrink the touch
 * area.
 */
const styles = StyleSheet.create({
  logos: { flexDirection: 'row', gap: 10 },
  logo: { width: touchSize, height: touchSize },
});
