import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { StatusMark } from '../StatusMark';

interface RecordHeadingProps {
  status?: string;
  /** Before the status. */
  intro?: string;
  /** The care, or who gave it. */
  title?: string;
  /** The date, the patient and the number. */
  notes: readonly (string | null | undefined)[];
}

/** The heading of a claim, an appeal or an authorization, starting with its status. */
export function RecordHeading({ status, intro, title, notes }: RecordHeadingProps) {
  const { unnamedProvider } = useTexts('claims');
  return (
    <View style={styles.heading}>
      {status ? <StatusMark status={status} intro={intro} /> : null}
      <AppText variant="title">{title || unnamedProvider}</AppText>
      <AppText variant="note">{notes.filter(Boolean).join(' · ')}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({ heading: { gap: 4 } });
