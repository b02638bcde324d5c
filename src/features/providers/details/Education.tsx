/*
 * Shows a provider's graduation year in one of two layouts: a row on tablets, or a heading with a
 * card below.
 */
import { StyleSheet } from 'react-native';
import { Card } from '@/components/cards/Card';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { AppText } from '@/components/text/AppText';
import { Label } from '@/components/text/Label';
import { useTexts } from '@/member/texts';
import type { ProviderDetailsRecord } from '@/services/member/providerRecords';
import { isTablet } from '@/themes/metrics';

/** The year in which a doctor graduated. On tablets, the line is shown even if that is unknown. */
export function Education({ provider }: { provider: ProviderDetailsRecord }) {
  const texts = useTexts('providerSearch');
  const { graduationYear, providerEntityType } = provider;
  // Facilities don't graduate, so they skip the row even on tablets. For others, a null or
  // undefined year reads as texts.notApplicable.
  if (isTablet && providerEntityType !== 'Facility')
    return (
      <Card style={styles.row}>
        <AppText variant="heading" style={styles.half}>
          {texts.education}
        </AppText>
        {graduationYear === '' ? null : (
          <Label
            title={texts.graduationYear}
            value={graduationYear ?? texts.notApplicable}
            style={styles.half}
          />
        )}
      </Card>
    );
  // Reached on phones, and on tablets for facilities. Here the heading depends on the year too, so
  // an unknown one leaves no trace.
  return graduationYear ? (
    <>
      <SectionHeading title={texts.education} />
      <Card>
        <Label title={texts.graduationYear} value={graduationYear} />
      </Card>
    </>
  ) : null;
}

/**
 * Heading and label each take half of the row, whatever the length of their texts.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 15 },
  half: { flex: 1 },
});
