import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { StatusMark } from '../StatusMark';

interface RecordHeadingProps {
  status?: string;
  /** Before the status. */
  intro?: string;
  facility?: string;
  /** When, whose, and its number. */
  notes: readonly (string | null | undefined)[];
}

/** What a claim, an appeal or an authorization is about, its state first. */
export function RecordHeading({ status, intro, facility, notes }: RecordHeadingProps) {
  const { unnamedProvider } = useTexts('claims');
  return (
    <View style={styles.heading}>
      {status ? <StatusMark status={status} intro={intro} /> : null}
      <AppText variant="title">{facility || unnamedProvider}</AppText>
      <AppText variant="note">{notes.filter(Boolean).join(' · ')}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({ heading: { gap: 4 } });
