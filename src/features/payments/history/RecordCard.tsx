import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { AppText } from '@/components/text/AppText';
import { type Fact, Facts } from '@/components/text/Facts';
import { NamedIcon } from '@/components/text/NamedIcon';

interface RecordCardProps {
  /** Where there is room for one. */
  heading?: { icon: string; title: string };
  rows: readonly Fact[];
  link: { title: string; label: string; onPress: () => void };
}

/** A payment or a bill: each value beside its name, and where to see more. */
export function RecordCard({ heading, rows, link }: RecordCardProps) {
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

const styles = StyleSheet.create({
  card: { gap: 4, paddingBottom: 2, flexGrow: 1 },
  heading: { flexDirection: 'row', gap: 10, marginBottom: 5 },
  title: { flex: 1 },
  link: { alignSelf: 'flex-start' },
});
