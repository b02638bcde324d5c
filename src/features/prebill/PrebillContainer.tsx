import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { formatMoney } from '@/format/money';
import { payerOf } from '@/member/payments/whatToPay';
import { mayOnlyLook } from '@/member/plan/memberInfo';
import { useTexts } from '@/member/texts';
import { fill } from '@/texts/fill';
import { CallAgent } from './CallAgent';
import { PlanPrices } from './PlanPrices';
import { getIsRenewed, Prebill } from './state';
import { useOffer } from './useOffer';
import { useOpenPremium } from './useOpenPremium';
import { useSteps } from './useSteps';

interface PrebillProps {
  /** Whether the member had already renewed the plan when the link was created. */
  renewal?: boolean;
}

/**
 * Next year's plan with its price, compared to this year's. It renews automatically, but members can confirm it to be
 * sure.
 */
export default function PrebillContainer({ renewal }: PrebillProps) {
  const texts = useTexts('prebill');
  const { plan: premium } = useOpenPremium();
  const isRenewed = useSelector(getIsRenewed) || renewal === true;
  const onlyLooks = useSelector(mayOnlyLook);
  // The member may have left the next page while the renewal was being sent.
  const isRenewing = useSelector((root: object) => Prebill.read(root).renewalFetching);
  const steps = useSteps();
  const { state, plans, content, retry } = useOffer(steps.tellOpened);
  const payer = payerOf(premium);
  const price = payer === 'member' && formatMoney(plans[1]?.premiumAmount);
  return (
    <>
      <AppHeader text={texts.offerHeader} />
      <Screen
        bottom={
          state === 'shown' && !isRenewed && !onlyLooks ? (
            <AppButton
              title={price ? fill(texts.renewFor, { amount: price }) : texts.renew}
              busy={isRenewing}
              onPress={steps.renew}
            />
          ) : null
        }
      >
        <PageState state={state} message={texts.noOffer} onRetry={retry}>
          <AppText variant="title">{isRenewed ? texts.renewedTitle : texts.offerTitle}</AppText>
          {isRenewed ? (
            <AppText>{texts.nothingToDo}</AppText>
          ) : payer === 'employer' ? null : (
            <AppText>{onlyLooks ? texts.nothingToDo : texts.renewsByItself}</AppText>
          )}
          <PlanPrices plans={plans} />
          {plans.length === 2 ? (
            <AppButton kind="outlined" title={texts.comparePlans} onPress={steps.compare} />
          ) : null}
          <CallAgent phone={content.agentPhone} />
        </PageState>
      </Screen>
    </>
  );
}
