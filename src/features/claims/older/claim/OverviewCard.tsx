/*
 * Shows one fact as a centred card: an icon in a tinted circle, a small title and the value in
 * bold under it. It keeps no state and takes the value as ready text, so the caller does any
 * formatting.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/cards/Card';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { colors } from '@/themes/colors';
import type { Drawing } from '@/themes/drawings';

interface OverviewCardProps {
  icon: Drawing;
  title: string;
  value: string;
}

/** A single fact about a claim. */
export function OverviewCard({ icon, title, value }: OverviewCardProps) {
  return (
    <Card style={styles.card}>
      <View style={styles.badge}>
        <Icon of={icon} size={20} color={colors.hyperlinkPrimary} />
      </View>
      <AppText variant="note" centered>
        {title}
      </AppText>
      <AppText variant="smallBold" centered>
        {value}
      </AppText>
    </Card>
  );
}

/**
 * The badge is round because its radius of 20 is half its side of 40.
 */
const styles = StyleSheet.create({
  card: { flexGrow: 1, flexBasis: 140, alignItems: 'center', gap: 4 },
  badge: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.core1Light,
  },
});
