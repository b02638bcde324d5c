/*
 * Draws a square for a provider from the best source at hand: a photo, else initials, else an icon
 * for a place or a person. A photo that fails to load is remembered in state, and the next render
 * falls back to the initials or icon. Both forms share one size and are hidden from screen
 * readers.
 */
import Building2 from 'lucide-react-native/icons/building-2';
import UserRound from 'lucide-react-native/icons/user-round';
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { pictureAddress } from '@/native/files/pictureAddress';
import type { ProviderEntry } from '@/services/member/providerRecords';
import { colors } from '@/themes/colors';
import { fontPoints } from '@/themes/fontUnit';
import { isTablet } from '@/themes/metrics';
import { isFacility } from '../careTeam';

type Pictured = Pick<
  ProviderEntry,
  | 'providerPhotoUrl'
  | 'providerImageURL'
  | 'providerImage'
  | 'firstName'
  | 'lastName'
  | 'lastNameOrBusinessName'
  | 'providerType'
  | 'providerDetailTypeNm'
>;

const USUAL = isTablet ? 60 : 50;
/** From this size on, there is room for large initials. */
const LARGE = 60;
/** The space that two letters need. */
const SMALLEST = 25;

/**
 * The first address that isn't empty wins. An empty string is skipped too, which ?? would not do.
 */
const addressOf = ({ providerPhotoUrl, providerImageURL, providerImage }: Pictured) =>
  providerPhotoUrl || providerImageURL || (providerImage ? pictureAddress(providerImage) : undefined);

/**
 * Missing or blank names add nothing, so " ada" and "Byron" give "AB". If all three names are
 * filled, the result has three letters.
 */
export const initialsOf = ({ firstName, lastName, lastNameOrBusinessName }: Pictured) =>
  [firstName, lastName, lastNameOrBusinessName]
    .map(name => name?.trim().charAt(0).toUpperCase() ?? '')
    .join('');

interface SSProviderImageCardProps {
  /** Whose picture it is. */
  provider: Pictured;
  size?: number;
}

/** A provider's picture. Without one, their initials, or an icon for a place. The name is always next to it. */
export function SSProviderImageCard({ provider, size = USUAL }: SSProviderImageCardProps) {
  const address = addressOf(provider);
  // Holds the address that failed rather than a flag, so that a provider with a new address gets a
  // fresh try when this component is reused.
  const [failed, setFailed] = useState<string>();
  const initials = initialsOf(provider);
  const box = { width: size, height: size };
  if (address && address !== failed)
    return (
      <Image
        source={{ uri: address }}
        onError={() => setFailed(address)}
        style={[styles.picture, styles.photo, box]}
        aria-hidden
      />
    );
  // Facilities get the building icon even if they have initials, and so do people's squares get
  // the person icon when too small for letters.
  return (
    <View style={[styles.picture, styles.sign, box]} aria-hidden>
      {initials && size >= fontPoints(SMALLEST) && !isFacility(provider) ? (
        <AppText
          variant={size > LARGE ? 'title' : 'smallBold'}
          color={colors.core3Standard}
          maxFontSizeMultiplier={1.3}
        >
          {initials}
        </AppText>
      ) : (
        <Icon
          of={isFacility(provider) ? Building2 : UserRound}
          size={size / 2}
          color={colors.core3Standard}
        />
      )}
    </View>
  );
}

/**
 * The style picture applies to both forms, so corners and background stay the same when a photo
 * gives way to initials.
 */
const styles = StyleSheet.create({
  picture: { flexShrink: 0, borderRadius: 5, backgroundColor: colors.core1Light },
  photo: { borderWidth: 3, borderColor: colors.borderPrimary },
  sign: { alignItems: 'center', justifyContent: 'center' },
});
