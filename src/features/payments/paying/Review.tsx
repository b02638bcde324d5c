import type { PropsWithChildren } from 'react';
import { AppButton } from '@/components/buttons/AppButton';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { AppHeader } from '@/components/page/AppHeader';
import { Inert } from '@/components/page/Inert';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { BoldText } from '@/components/text/BoldText';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { atHand } from '@/native/page/useCode';
import type { PaymentOrder } from '../rules/order';
import { payButton } from '../rules/review';
import { layouts } from '../screens';
import { usePaymentsHome } from '../usePaymentsHome';
import PaymentConfirmation from './PaymentConfirmation';
import type { usePaying } from './usePaying';
import { usePaymentWarnings } from './usePaymentWarnings';
import { usePressesOnReview } from './usePressesOnReview';

// Preloaded, so that the confirmation can be shown even if the connection is lost right after the payment.
atHand(PaymentConfirmation, layouts.digital.paymentConfirmation);

type ReviewProps = PropsWithChildren<PaymentOrder & Omit<ReturnType<typeof usePaying>, 'look'>>;

/** The details of the payment as `children`, with the button to pay. */
export function Review({ children, stage, problem, forgetProblem, submit, ...order }: ReviewProps) {
  const texts = useTexts('payments');
  const general = useTexts('general');
  const language = useLanguage();
  const toPayments = usePaymentsHome();
  const warnings = usePaymentWarnings(order);
  const { countSubmit, change, cancel } = usePressesOnReview(order.source);
  // If a scheduled payment couldn't be changed, it is still scheduled.
  const title = order.paymentScheduleId ? undefined : texts.refusedTitle;
  const buttonTitle = payButton(order.lines, texts, language);
  const isOpen = stage !== 'paying' && stage !== 'over';
  const pay = () => {
    countSubmit(buttonTitle);
    return submit();
  };
  return (
    <>
      <AppHeader text={texts.reviewPayment} hideMenu />
      <Screen
        bottom={
          <>
            {stage === 'paying' ? (
              <MessageBanner title={texts.payingTitle}>{texts.payingNote}</MessageBanner>
            ) : problem ? (
              <MessageBanner level="error" title={title} onClose={forgetProblem}>
                {problem}
              </MessageBanner>
            ) : (
              warnings?.map(({ level, text }) => (
                <MessageBanner key={text} level={level}>
                  <BoldText>{text}</BoldText>
                </MessageBanner>
              ))
            )}
            {stage === 'over' ? (
              <AppButton title={texts.backToPayments} onPress={toPayments} />
            ) : (
              <AppButton
                title={buttonTitle}
                onPress={pay}
                busy={stage !== 'open' || !warnings}
                // Autopay would take the same amount again.
                disabled={warnings?.some(({ level }) => level === 'error')}
              />
            )}
            {isOpen && cancel ? <AppButton kind="outlined" title={general.cancel} onPress={cancel} /> : null}
          </>
        }
      >
        <AppText variant="title">{texts.reviewTitle}</AppText>
        {stage === 'paying' ? null : <AppText>{texts.reviewNote}</AppText>}
        <Inert isInert={stage === 'paying'} style={{ gap: 15 }}>
          {children}
        </Inert>
        {isOpen && change ? <AppButton kind="link" title={texts.changeSomething} onPress={change} /> : null}
      </Screen>
    </>
  );
}
