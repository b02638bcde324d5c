import { StyleSheet, View } from 'react-native';
import { Bubbles } from '@/components/buttons/Bubbles';
import { PageState } from '@/components/page/PageState';
import { AppText } from '@/components/text/AppText';
import { Label } from '@/components/text/Label';
import type { usePerson } from '@/features/spending/selectors';
import { accumulatorRows, amountsFor, toGo } from '@/features/spending/selectors';
import { formatMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import { benefitCalls } from '../../calls';
import { PRICED_NETWORKS } from '../../prices';
import { benefits } from '../../state';

/** As high as the costs of most plans, so that the content below doesn't move. */
const CostsWaiting = () => (
  <View>
    <AppText aria-hidden>{' \n \n '}</AppText>
    <Bubbles style={StyleSheet.absoluteFill} />
  </View>
);

/** The limits of one person or of the family, or of the whole contract if its people aren't listed. */
export function usePersonCosts(whose: ReturnType<typeof usePerson> | undefined) {
  const question = whose?.isFamily === false ? { personNum: whose.person?.personNumber } : {};
  return useAnswer(benefits, benefitCalls.getBenefitAccumulatorRequest, whose && question);
}

interface PersonCostsProps {
  reading: ReturnType<typeof usePersonCosts>;
  isFamily: boolean | undefined;
}

export function PersonCosts({ reading, isFamily }: PersonCostsProps) {
  const texts = useTexts('benefits');
  const { state, answer, retry } = reading;
  const { deductible, outOfPocket, coinsurance } = amountsFor(accumulatorRows(answer), {
    isFamily,
    networks: PRICED_NETWORKS,
  });
  const limits = [
    { name: texts.deductiblesLabel, value: formatMoney(deductible?.limit, { cents: 'never' }) },
    { name: texts.outOfNetworkLabel, value: formatMoney(outOfPocket?.limit, { cents: 'never' }) },
    { name: texts.coinsuranceLabel, value: coinsurance ? `${coinsurance.coinsurance}%` : '' },
  ].filter(({ value }) => value);
  // Plans without any limits pay from the first visit, so the deductible is shown as $0.
  if (state === 'shown' && !limits.length) limits.push({ name: texts.deductiblesLabel, value: '$0' });
  return (
    <PageState state={state} onRetry={retry} shape={<CostsWaiting />}>
      <View>
        {limits.map(({ name, value }) => (
          <Label key={name} inLine variant="bodyBold" title={name} value={value} />
        ))}
        {toGo(outOfPocket)?.amount === 0 ? <AppText variant="note">{texts.limitReached}</AppText> : null}
      </View>
    </PageState>
  );
}
