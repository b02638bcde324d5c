import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { NamedIcon } from '@/components/text/NamedIcon';
import { statusCapitalize, statusColor } from './status';
import { useNameOf } from './useNameOf';

interface StatusMarkProps {
  status: string;
  /** Before the status. */
  intro?: string;
}

/** How far a claim, an appeal or an authorization has come: its icon and its word in one colour. */
export function StatusMark({ status, intro = '' }: StatusMarkProps) {
  const nameOf = useNameOf();
  const color = statusColor(status);
  return (
    <View style={styles.mark}>
      <NamedIcon name={statusCapitalize(status).replaceAll(' ', '')} size={16} color={color} />
      <AppText variant="smallBold" color={color} style={styles.word}>
        {`${intro} ${nameOf(status)}`.trim()}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  mark: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  word: { flexShrink: 1 },
});
