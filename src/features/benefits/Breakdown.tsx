import { StyleSheet, View } from 'react-native';
import { InfoTip } from '@/components/feedback/InfoTip';
import { AppText } from '@/components/text/AppText';
import { BenefitValues } from './BenefitValues';
import { type Benefit, checkIt } from './records';

/** The name of a benefit, with an info button if it has an explanation. */
export function BenefitTitle({ benefit, variant }: { benefit: Benefit; variant: 'title' | 'bodyBold' }) {
  const { label, toolTip } = benefit;
  return (
    <View style={styles.title}>
      <AppText variant={variant} style={styles.name}>
        {label}
      </AppText>
      {toolTip.length ? <InfoTip title={label}>{toolTip.join('\n\n')}</InfoTip> : null}
    </View>
  );
}

/** The cost of a kind or place of care, followed by everything nested in it. */
export function Breakdown({ benefit }: { benefit: Benefit }) {
  if (!checkIt(benefit)) return null;
  return (
    <View style={styles.breakdown}>
      <BenefitTitle benefit={benefit} variant="bodyBold" />
      <BenefitValues benefit={benefit} />
      {benefit.childBenefit.map(child => (
        <Breakdown key={child.key} benefit={child} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  name: { flexShrink: 1 },
  breakdown: { gap: 5 },
});
