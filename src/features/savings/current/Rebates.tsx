import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Card, RowCard } from '@/components/cards/Card';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { fill } from '@/texts/fill';
import { showMultiYearView } from '../selectors';

/** Premium rebates, which the plan pays if it has spent too little on care. */
export function Rebates({ years }: { years: readonly { rebateYear: string }[] }) {
  const texts = useTexts('financialSummary');
  const isByYear = useSelector(showMultiYearView);
  if (!years.length) return null;
  return (
    <>
      <SectionHeading title={texts.mlrTitle} />
      {isByYear ? (
        <RowCard>
          {years.map(({ rebateYear }) => (
            <View key={rebateYear} style={styles.year}>
              <AppText variant="bodyBold">{`${texts.year} ${rebateYear}`}</AppText>
              <AppText>{texts.eligible}</AppText>
              <AppText variant="note">{texts.checkBenefit}</AppText>
            </View>
          ))}
        </RowCard>
      ) : (
        <Card>
          <AppText>
            {fill(texts.rebateFor, { years: years.map(({ rebateYear }) => rebateYear).join(', ') })}
          </AppText>
        </Card>
      )}
    </>
  );
}

const styles = StyleSheet.create({ year: { paddingVertical: 12, gap: 2 } });
