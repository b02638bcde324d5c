import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { formatMoney } from '@/format/money';
import { totalOf } from '@/member/payments/whatToPay';
import { useTexts } from '@/member/texts';
import { listState } from '@/module/listState';
import { useModule } from '@/navigation/useModule';
import { BalanceCard } from '../BalanceCard';
import { buildMethodName } from '../rules/methods';
import { plansToPayAhead } from '../rules/payAhead';
import { replaceDynamicValues } from '../rules/texts';
import { getPaymentStop } from '../selectors';
import { useAskForStops } from '../useAskForStops';
import { useBalance } from '../useBalance';
import { PlanAhead } from './PlanAhead';
import { usePayAhead } from './usePayAhead';

interface PayInAdvanceProps {
  /** The plan for which a card or account was just added. */
  contractId?: string;
  chosenId?: string;
}

/** Pays several months in advance for each plan that the member selects. */
export default function PayInAdvance(added: PayInAdvanceProps) {
  const texts = useTexts('payments');
  const { cancel } = useTexts('general');
  const { pop } = useModule();
  const { state, plans: all, retry } = useBalance();
  const plans = plansToPayAhead(all);
  const isOpen = useSelector((root: object) => plans.some(plan => !getPaymentStop(root, plan)));
  useAskForStops();
  const { choices, choose, lines, forAll, chooseForEach, problem, review } = usePayAhead(plans, added);
  return (
    <>
      <AppHeader text={texts.payInAdvance} hideMenu />
      <Screen
        bottom={
          plans.length ? (
            <>
              {problem ? <MessageBanner level="error">{texts[problem]}</MessageBanner> : null}
              {isOpen ? <AppButton title={texts.reviewPayment} onPress={review} /> : null}
              <AppButton kind="outlined" title={cancel} onPress={() => pop()} />
            </>
          ) : null
        }
      >
        <AppText variant="title">{texts.payInAdvanceTitle}</AppText>
        <PageState state={listState(state, plans)} message={texts.noPaymentsDue} onRetry={retry}>
          {forAll ? (
            <MessageBanner link={{ title: texts.chooseForEach, onPress: chooseForEach }}>
              {replaceDynamicValues(texts.paysForAll, { method: buildMethodName(forAll, texts) })}
            </MessageBanner>
          ) : null}
          {plans.map(plan => (
            <PlanAhead
              key={plan.contractId}
              plan={plan}
              choice={choices[plan.contractId] ?? {}}
              choosesMethod={!forAll}
              onChange={changed => choose(plan.contractId, changed)}
            />
          ))}
          {lines.length ? (
            <BalanceCard descriptionText={texts.totalAhead} amount={formatMoney(totalOf(lines)) ?? ''} />
          ) : null}
        </PageState>
      </Screen>
    </>
  );
}
