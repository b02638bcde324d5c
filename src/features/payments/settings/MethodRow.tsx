import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import type { Changing } from '@/components/form/useChange';
import { AppText } from '@/components/text/AppText';
import { paidBy } from '@/member/payments/whatToPay';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import type { PaymentMethodRecord, PlanDetail } from '@/services/member/payments';
import { Badge } from '../Badge';
import { buildMethodName } from '../rules/methods';
import { useMethodChanges } from './useMethodChanges';

interface MethodRowProps {
  plan: PlanDetail;
  method: PaymentMethodRecord;
  changing: Changing;
}

/** A saved card or account. */
export function MethodRow({ plan, method, changing }: MethodRowProps) {
  const texts = useTexts('payments');
  const name = buildMethodName(method, texts);
  const { layout } = useModule();
  const choice = method.priority ? texts.preferNone : texts.makePreferred;
  const { prefer, remove } = useMethodChanges(plan, method, changing);
  return (
    <View style={styles.row}>
      <AppText>{buildMethodName(method, texts, { appendExpirationDate: true })}</AppText>
      {method.priority ? <Badge of="preferredMethod" /> : null}
      <View style={styles.links}>
        {/* Only the older pages can remove the preference again. */}
        {paidBy(plan) || (method.priority && layout !== 'legacy') ? null : (
          <AppButton kind="smallLink" title={choice} label={`${choice}, ${name}`} onPress={prefer} />
        )}
        <AppButton
          kind="smallLink"
          title={texts.removeMethod}
          label={`${texts.removeMethod}, ${name}`}
          onPress={remove}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingTop: 12, gap: 4 },
  links: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20 },
});
