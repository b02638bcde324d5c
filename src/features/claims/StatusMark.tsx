import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { NamedIcon } from '@/components/text/NamedIcon';
import { statusCapitalize, statusColor } from './status';
import { useNameOf } from './useNameOf';

interface StatusMarkProps {
  status: string;
  /** The status in the back end's own words, where these say more. */
  word?: string;
  /** Before the status. */
  intro?: string;
}

/** How far a claim, an appeal or an authorization has come: its icon and its word in one colour. */
export function StatusMark({ status, word = status, intro = '' }: StatusMarkProps) {
  const nameOf = useNameOf();
  const color = statusColor(status);
  return (
    <View style={styles.mark}>
      <NamedIcon name={statusCapitalize(status).replaceAll(' ', '')} size={16} color={color} />
      <AppText variant="smallBold" color={color} style={styles.word}>
        {`${intro} ${nameOf(word)}`.trim()}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  mark: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  word: { flexShrink: 1 },
});
