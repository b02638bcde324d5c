import { StyleSheet, View } from 'react-native';
import { InfoTip } from '@/components/feedback/InfoTip';
import { AppText } from '@/components/text/AppText';
import { BenefitValues } from './BenefitValues';
import { type Benefit, checkIt } from './records';

/** A benefit's name, with a sign that explains it where there is something to explain. */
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

/** What one kind or place of care costs, and under it what belongs to it, to any depth. */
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
