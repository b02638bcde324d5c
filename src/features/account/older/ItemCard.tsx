import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { AppText } from '@/components/text/AppText';
import { RecordingMark } from '@/components/text/RecordingMark';
import { useRoomFor } from '@/components/text/useRoomFor';

interface ItemCardProps {
  title: string;
  lines: readonly (string | undefined)[];
  /** The state of the entry. */
  mark?: ReactNode;
  /** What the member can do with the entry. Omitted if they may only look. */
  action?: { title: string; disabled?: boolean; onPress: () => void };
}

/** An entry of the account, such as an address. */
export function ItemCard({ title, lines, mark, action }: ItemCardProps) {
  const room = useRoomFor(130);
  return (
    <Card style={styles.card}>
      <View style={room}>
        <AppText variant="note">{title}</AppText>
        <RecordingMark as="masked">
          {lines.filter(Boolean).map(line => (
            <AppText key={line}>{line}</AppText>
          ))}
        </RecordingMark>
        {mark}
      </View>
      {action ? (
        <AppButton kind="smallLink" {...action} label={`${action.title}: ${title}`} style={styles.action} />
      ) : null}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 10 },
  action: { alignItems: 'flex-end' },
});
