import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { formatCount } from '@/format/formatCount';
import { useTexts } from '@/member/texts';
import { fill } from '@/texts/fill';
import { ExportLink } from './ExportLink';
import type { RecordVariant } from './RecordVariant';

interface CountLineProps {
  variant: Pick<RecordVariant<never>, 'name' | 'file'>;
  /** The positions of the visible records, starting at 1. */
  from: number;
  to: number;
  total: number;
  /** The request for an export. */
  exported: object;
}

/** Above the records: which ones are visible, how many there are, and the link for exporting them. */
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
    // The link's touch area is higher than its text.
    marginVertical: -8,
  },
  count: { flexShrink: 1, paddingVertical: 8 },
});
