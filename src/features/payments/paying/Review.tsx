import { AppButton } from '@/components/buttons/AppButton';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { BoldText } from '@/components/text/BoldText';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useModule } from '@/navigation/useModule';
import type { PlanDetail } from '@/services/member/payments';
import { payButton } from '../rules/review';
import { useReport } from '../useReport';
import { ReviewedRows } from './ReviewedRows';
import type { ReviewedPayment } from './ReviewPayment';
import { useDuplicateWarning } from './useDuplicateWarning';

interface ReviewProps extends ReviewedPayment {
  plan: PlanDetail;
  problem?: string;
  forgetProblem: () => void;
  isBusy: boolean;
  isPaying: boolean;
  onSubmit: () => Promise<void>;
}

export function Review(props: ReviewProps) {
  const { lines, problem, forgetProblem, isBusy, isPaying, onSubmit } = props;
  const texts = useTexts('payments');
  const language = useLanguage();
  const { pop } = useModule();
  const warning = useDuplicateWarning(props);
  const report = useReport('PAYMENT_REVIEW_PAYMENT');
  const buttonTitle = payButton(lines, texts, language);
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
              <MessageBanner level="error" title={texts.refusedTitle} onClose={forgetProblem}>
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
        <ReviewedRows {...props} />
        {isPaying ? null : <AppButton kind="link" title={texts.changeSomething} onPress={change} />}
      </Screen>
    </>
  );
}
