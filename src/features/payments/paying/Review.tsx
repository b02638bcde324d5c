import { isToday } from 'date-fns/isToday';
import { AppButton } from '@/components/buttons/AppButton';
import { RowCard } from '@/components/cards/Card';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { BoldText } from '@/components/text/BoldText';
import { Label } from '@/components/text/Label';
import { formatDate } from '@/format/formatDate';
import { formatMoney } from '@/format/money';
import { readDate } from '@/format/readDate';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useModule } from '@/navigation/useModule';
import type { PlanDetail } from '@/services/member/payments';
import { buildMethodName } from '../rules/methods';
import { buildPlanNameTitle } from '../rules/receipt';
import { replaceDynamicValues } from '../rules/texts';
import { useReport } from '../useReport';
import type { ReviewedPayment } from './ReviewPayment';
import { useDuplicateWarning } from './useDuplicateWarning';

interface ReviewProps extends ReviewedPayment {
  plan: PlanDetail;
  problem?: string;
  isBusy: boolean;
  isPaying: boolean;
  onSubmit: () => Promise<void>;
}

export function Review(props: ReviewProps) {
  const { plan, amount, date, method, email, problem, isBusy, isPaying, onSubmit } = props;
  const texts = useTexts('payments');
  const language = useLanguage();
  const { pop } = useModule();
  const warning = useDuplicateWarning(props);
  const report = useReport('PAYMENT_REVIEW_PAYMENT');
  const day = readDate(date);
  const button = day && !isToday(day) ? texts.payLater : texts.payToday;
  const shownDay = formatDate(date, 'long', { language });
  const rows = [
    [texts.payFor, buildPlanNameTitle(plan)],
    [texts.payOn, shownDay],
    [texts.payFrom, buildMethodName(method, texts)],
    [texts.receiptTo, email],
  ] as const;
  const buttonTitle = replaceDynamicValues(button, { amount: formatMoney(amount), date: shownDay });
  const submit = () => {
    report('SUBMIT_PAYMENT', buttonTitle);
    return onSubmit();
  };
  const change = () => {
    report('RETURN_TO_MAKE_PAYMENT', texts.changeSomething);
    pop();
  };
  return (
    <>
      <AppHeader text={texts.reviewPayment} hideMenu />
      <Screen
        bottom={
          <>
            {problem ? (
              <MessageBanner level="error" title={texts.refusedTitle}>
                {problem}
              </MessageBanner>
            ) : warning ? (
              <MessageBanner level={warning.level}>
                <BoldText>{warning.text}</BoldText>
              </MessageBanner>
            ) : null}
            <AppButton
              title={buttonTitle}
              onPress={submit}
              busy={isBusy}
              // Autopay would take the same money again.
              disabled={warning?.level === 'error'}
            />
          </>
        }
      >
        <AppText variant="title">{texts.reviewTitle}</AppText>
        <AppText>{texts.reviewNote}</AppText>
        <RowCard>
          <Label
            title={texts.youPay}
            value={formatMoney(amount)}
            variant="amount"
            style={{ paddingVertical: 12 }}
          />
          {rows.map(([title, value]) =>
            value ? (
              <Label
                key={title}
                title={title}
                value={value}
                variant="bodyBold"
                style={{ paddingVertical: 12 }}
              />
            ) : null,
          )}
        </RowCard>
        {isPaying ? null : <AppButton kind="link" title={texts.changeSomething} onPress={change} />}
      </Screen>
    </>
  );
}
