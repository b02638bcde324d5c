import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { formatCount } from '@/format/formatCount';
import { useTexts } from '@/member/texts';
import { fill } from '@/texts/fill';
import { ExportLink } from './ExportLink';
import type { RecordVariant } from './RecordVariant';

interface CountLineProps {
  variant: Pick<RecordVariant<never>, 'name' | 'file'>;
  /** The places of the records on show, counted from 1. */
  from: number;
  to: number;
  total: number;
  /** What an export is about. */
  exported: object;
}

/** Above the records: which of how many they are, and the way to save them. */
export function CountLine({ variant, from, to, total, exported }: CountLineProps) {
  const texts = useTexts(variant.name);
  const count = fill(texts.count, {
    from: formatCount(from),
    to: formatCount(to),
    total: formatCount(total),
  });
  return (
    <View style={styles.line}>
      <AppText variant="note" role="status" aria-live="polite" style={styles.count}>
        {total === 1 ? texts.countOfOne : count}
      </AppText>
      <ExportLink file={variant.file} question={exported} />
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    alignItems: 'center',
    columnGap: 15,
    // The link reaches further than its text.
    marginVertical: -8,
  },
  count: { flexShrink: 1, paddingVertical: 8 },
});
