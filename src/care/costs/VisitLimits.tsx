import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { Card } from '@/components/cards/Card';
import { AppText } from '@/components/text/AppText';
import { Label } from '@/components/text/Label';
import { useTexts } from '@/member/texts';
import type { VisitLimit } from '@/services/member/costs';
import { fill } from '@/texts/fill';

interface VisitLimitsProps extends PropsWithChildren {
  limits: readonly VisitLimit[];
}

/** Care that the plan covers only a limited number of times a year, and how often it has been used. */
export function VisitLimits({ limits, children }: VisitLimitsProps) {
  const texts = useTexts('providerSearch');
  return (
    <Card style={styles.card}>
      <AppText variant="bodyBold">{texts.maximimAllowedAmountsHeader2}</AppText>
      <AppText variant="small">{texts.maximimAllowedAmountsBlurb1}</AppText>
      <AppText variant="small">{texts.maximimAllowedAmountsBlurb2}</AppText>
      <AppText variant="small">{texts.maximimAllowedAmountsBlurb3}</AppText>
      {limits.map(({ service = '', used = '0', allowed = '' }) => (
        <Label
          key={service}
          inLine
          variant="bodyBold"
          title={service}
          value={fill(texts.visitsUsed, { used, allowed })}
        />
      ))}
      {children}
    </Card>
  );
}

const styles = StyleSheet.create({ card: { gap: 6 } });
