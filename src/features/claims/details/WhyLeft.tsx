import { View } from 'react-native';
import { CollapsiblePanel } from '@/components/cards/CollapsiblePanel';
import { AppText } from '@/components/text/AppText';
import { Label } from '@/components/text/Label';
import { useTexts } from '@/member/texts';
import type { ClaimPaid } from '@/services/member/claims';
import { share } from './claimLines';

const PARTS = [
  ['deductible', 'totalDeductAmt'],
  ['copay', 'totalCopayAmt'],
  ['coinsurance', 'totalCoinsAmt'],
  ['notCovered', 'totalNotCoveredAmt'],
] as const;

/** What is left of the price for the member. Empty if the plan refused all: then the decision explains it. */
export function partsLeft(paid: ClaimPaid) {
  const parts = PARTS.flatMap(([part, sum]) => {
    const value = share(paid[sum]);
    return value ? [{ part, value }] : [];
  });
  return parts.some(({ part }) => part !== 'notCovered') ? parts : [];
}

/** Why the member has to pay something: each part, with an explanation of its name. */
export function WhyLeft({ parts }: { parts: ReturnType<typeof partsLeft> }) {
  const texts = useTexts('claims');
  return (
    <CollapsiblePanel title={texts.whyLeft}>
      {parts.map(({ part, value }) => (
        <View key={part}>
          <Label inLine title={texts[part]} value={value} />
          <AppText variant="note">{texts.meaning[part]}</AppText>
        </View>
      ))}
    </CollapsiblePanel>
  );
}
