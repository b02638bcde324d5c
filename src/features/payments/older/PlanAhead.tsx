import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { DropDownButton } from '@/components/form/DropDownButton';
import { SwitchRow } from '@/components/form/SwitchRow';
import { AppText } from '@/components/text/AppText';
import { formatMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import type { PlanDetail } from '@/services/member/payments';
import { NoMethods } from '../methods/NoMethods';
import { buildPlanNameTitle } from '../rules/confirmation';
import { methodOptions } from '../rules/methods';
import { type AheadChoice, amountAhead, MONTHS, reachesNextYear } from '../rules/payAhead';
import { replaceDynamicValues } from '../rules/texts';
import type { layouts } from '../screens';
import { getMethods, getPaymentStop } from '../selectors';

interface PlanAheadProps {
  plan: PlanDetail;
  choice: AheadChoice;
  choosesMethod: boolean;
  onChange: (changed: AheadChoice) => void;
}

/** The options for paying one plan in advance: whether, for how many months, and with which method. */
export function PlanAhead({ plan, choice, choosesMethod, onChange }: PlanAheadProps) {
  const texts = useTexts('payments');
  const { navigate } = useModule<typeof layouts.legacy>();
  const methods = useSelector((root: object) => getMethods(root, plan.contractId));
  const stop = useSelector((root: object) => getPaymentStop(root, plan));
  const { contractId } = plan;
  const { isOn = false, months, methodId } = choice;
  const monthly = replaceDynamicValues(texts.eachMonth, { amount: formatMoney(amountAhead(plan, 1)) });
  if (stop)
    return (
      <Card style={{ gap: 4 }}>
        <AppText variant="bodyBold">{buildPlanNameTitle(plan)}</AppText>
        <AppText>{texts[stop]}</AppText>
      </Card>
    );
  return (
    <Card style={{ gap: 12, paddingVertical: 5 }}>
      <SwitchRow
        title={buildPlanNameTitle(plan)}
        note={monthly}
        isOn={isOn}
        onChange={now => onChange({ isOn: now })}
      />
      {isOn ? (
        <DropDownButton
          title={texts.howManyMonths}
          placeholder={texts.chooseMonths}
          entries={MONTHS.map(value => ({
            value,
            label: replaceDynamicValues(texts.monthsFor, {
              months: value,
              amount: formatMoney(amountAhead(plan, value)),
            }),
          }))}
          selected={months}
          onSelect={({ value }) => onChange({ months: value })}
        />
      ) : null}
      {isOn && reachesNextYear(plan, months) ? (
        <AppText variant="note">{texts.priceMayChange}</AppText>
      ) : null}
      {isOn && choosesMethod ? (
        <>
          {methods.length ? (
            <DropDownButton
              title={texts.methodQuestion}
              placeholder={texts.chooseAMethod}
              entries={methodOptions(methods, texts)}
              selected={methodId}
              onSelect={({ value }) => onChange({ methodId: value })}
            />
          ) : (
            <NoMethods />
          )}
          <AppButton
            kind="smallLink"
            title={texts.addMethod}
            onPress={() => navigate('AddPaymentMethod', { contractId })}
            style={{ alignSelf: 'flex-start' }}
          />
        </>
      ) : null}
    </Card>
  );
}
