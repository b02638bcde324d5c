/*
 * Draws the two kinds of pin that `usePins` hands to the map: a sign with a point below it, and a
 * framed icon over a label for the member's own place. Neither handles presses or knows its
 * coordinates; both only turn their props into views.
 */
import House from 'lucide-react-native/icons/house';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/themes/colors';
import type { Drawing } from '@/themes/drawings';
import { touchSize } from '@/themes/metrics';
import { AppText } from '../text/AppText';
import { Icon } from '../text/Icon';

interface MarkerFaceProps {
  label: string;
  /**
   * Undefined or empty leaves only the label. `usePins` omits it when a group of up to three has
   * different prices.
   */
  value?: string;
  isChosen?: boolean;
}

/** A sign that points to its place. */
export function MarkerFace({ label, value, isChosen }: MarkerFaceProps) {
  // Sign and point share this style, so they change colour together and look like one shape.
  const ground = isChosen ? styles.chosen : styles.usual;
  // The label is paler than this only beside a value on an unchosen marker.
  const color = isChosen ? colors.labelTertiary : colors.labelPrimary;
  return (
    <View style={styles.marker}>
      <View style={[styles.sign, ground, isChosen && styles.larger]}>
        <AppText variant="small" color={isChosen || !value ? color : colors.labelSecondary}>
          {label}
        </AppText>
        {value ? (
          <AppText variant="bodyBold" color={color}>
            {value}
          </AppText>
        ) : null}
      </View>
      <View style={[styles.point, ground]} />
    </View>
  );
}

interface OwnPlaceFaceProps {
  label: string;
  icon?: Drawing;
}

/** Where the member is, or where the search starts. */
export const OwnPlaceFace = ({ label, icon = House }: OwnPlaceFaceProps) => (
  <View style={styles.ownPlace}>
    <View style={styles.ownSign}>
      <Icon of={icon} size={20} color={colors.hyperlinkPrimary} />
    </View>
    <AppText variant="smallBold" color={colors.hyperlinkPrimary} style={styles.ownLabel}>
      {label}
    </AppText>
  </View>
);

/**
 * The point's centre is 2 + 5 = 7 above the marker's bottom edge. The padding is 7 too, so the
 * centre lies on the sign's lower edge, and the turned square's tip, 7.07 further down, ends at
 * the marker's bottom.
 */
const POINT = 10;

const styles = StyleSheet.create({
  marker: {
    minWidth: touchSize,
    minHeight: touchSize,
    justifyContent: 'flex-end',
    alignItems: 'center',
    paddingBottom: POINT * 0.7,
  },
  sign: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderWidth: 1,
  },
  larger: { paddingHorizontal: 12, paddingVertical: 5 },
  usual: { backgroundColor: colors.cardBackgroundPrimary, borderColor: colors.borderSecondary },
  chosen: { backgroundColor: colors.core3Dark, borderColor: colors.core3Dark },
  // The lower half of a square on its corner. The other half covers the sign's border.
  point: {
    position: 'absolute',
    bottom: POINT * 0.2,
    width: POINT,
    height: POINT,
    borderRightWidth: 1,
    borderBottomWidth: 1,
    transform: [{ rotate: '45deg' }],
  },
  ownPlace: { alignItems: 'center' },
  ownSign: {
    padding: 4,
    borderWidth: 1,
    borderColor: colors.hyperlinkPrimary,
    backgroundColor: colors.cardBackgroundPrimary,
  },
  ownLabel: { paddingHorizontal: 3, backgroundColor: colors.cardBackgroundPrimary },
});
