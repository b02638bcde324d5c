import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { AppText } from '@/components/text/AppText';
import { Label } from '@/components/text/Label';
import { NamedIcon } from '@/components/text/NamedIcon';

interface RecordCardProps {
  /** Where there is room for one. */
  heading?: { icon: string; title: string };
  rows: readonly (readonly [title: string, value: string | null | undefined])[];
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
      {rows.map(([title, value]) =>
        value ? <Label key={title} inLine title={title} value={value} variant="bodyBold" /> : null,
      )}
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
