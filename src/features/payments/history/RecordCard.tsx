/*
 * Lays out one record as a card: an optional heading with an icon, the labelled values, then a
 * small link. It knows nothing of payments or bills; callers pass texts that are ready to show.
 */
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { AppText } from '@/components/text/AppText';
import { type Fact, Facts } from '@/components/text/Facts';
import { NamedIcon } from '@/components/text/NamedIcon';

interface RecordCardProps {
  /** Shown only if there is room. */
  heading?: { icon: string; title: string };
  /**
   * Shown in the order given.
   */
  rows: readonly Fact[];
  link: { title: string; label: string; onPress: () => void };
}

/** A payment or bill, with labelled values and a link to the details. */
export function RecordCard({ heading, rows, link }: RecordCardProps) {
  // `style` follows the spread, so the link's alignment always applies.
  return (
    <Card style={styles.card}>
      {heading ? (
        <View style={styles.heading}>
          <NamedIcon name={heading.icon} size={25} />
          <AppText variant="bodyBold" style={styles.title}>
            {heading.title}
          </AppText>
        </View>
      ) : null}
      <Facts facts={rows} variant="bodyBold" />
      <AppButton kind="smallLink" {...link} style={styles.link} />
    </Card>
  );
}

/**
 * `flexGrow` lets a card fill the space its container offers, and `flex` on the title makes long
 * names wrap beside the icon.
 */
const styles = StyleSheet.create({
  card: { gap: 4, paddingBottom: 2, flexGrow: 1 },
  heading: { flexDirection: 'row', gap: 10, marginBottom: 5 },
  title: { flex: 1 },
  link: { alignSelf: 'flex-start' },
});
